/*
 * Offers one hunter for jewels and passes his id on to the confirmation. RefreshUI has to run
 * before a press, because it stores the id that the press hands over.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>A hunter who hasn't joined yet: his price, and the rank from which he can be bought.</summary>
public sealed class Pop_HunterBuy : Component
{
    string _hunterId = "";

    Label title;
    DealButton btnBuy;

    protected override void Build() => this.With(
        title = Label("", Theme.Number.In(Theme.Bone).Inked()).At(Align.TopLeft, 8, 46),
        btnBuy = WideDealButton("", "jewel", clicked: OnButtonBuy).Dock(Align.Bottom, 64));

    public void RefreshUI(string hunterId)
    {
        var row = Actor.Get(_hunterId = hunterId)!;
        var wouldCome = UserDataMan.data.stageInfo.GetTeamRank() >= row.reqTeamRank;
        title.Text = Say(row.titleLangID);
        // Reaching reqTeamRank exactly is enough; below it the button names the rank instead.
        // Without a jewel pack GetPrice gives null, which is written as an empty price.
        btnBuy.Offer(wouldCome ? Say("Invite", "부르기") : Say(1011660, row.reqTeamRank), $"{NextToJoin.GetPrice(hunterId):N0}", wouldCome);
    }

    void OnButtonBuy() => UIID.Pop_HunterBuyConfirm.Open(new UIData.HunterBuyConfirm.GetDataSet(_hunterId));
}
