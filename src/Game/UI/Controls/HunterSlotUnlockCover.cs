using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>Says on the slot of a hunter who hasn't joined that he can be invited, or from which rank on.</summary>
public sealed class HunterSlotUnlockCover : Component
{
    Rect cover;
    Label txtUnlock, txtNeedRank;

    /// <summary>The slot's button, off below that rank. Null where hunters are only looked at.</summary>
    public Button? btnSlot { get; set; }

    protected override void Build() => this.Fill().With(cover = Area().Fill().With(
        txtUnlock = Label(Kit.Say("Invite", "부르기"), Theme.Small.In(Theme.Lantern).Inked()).At(Align.Bottom, 0, 6),
        txtNeedRank = Label("", Theme.Small.Inked()).At(Align.Bottom, 0, 6)));

    public void Set(string hunterId)
    {
        var (record, rank) = (UserDataMan.data, Actor.Get(hunterId)!.reqTeamRank);
        var isShort = record.stageInfo.GetTeamRank() < rank;
        cover.Object.SetActive(!record.hunters.HasHunter(hunterId));
        txtUnlock.Object.SetActive(!isShort);
        txtNeedRank.Object.SetActive(isShort);
        // The words of the shop, "From rank 3", don't fit into a slot.
        txtNeedRank.Text = Kit.Say(30000, rank);
        if (btnSlot != null) btnSlot.Interactable = !isShort;
    }
}
