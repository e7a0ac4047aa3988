/*
 * Plays the return of a team in two stages, with a blind that takes a click to skip them. OnOpen
 * fills the portraits and the rewards, then starts the portraits' animation and passes PlayItems
 * on as its follow-up. CloseBlind is handed to both stages and is also the first step of a skip.
 */
using LanternMarch.UI;
using LanternMarch.UIDun;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using static LanternMarch.UIData.SoulExpeditionResult;

namespace LanternMarch.UIExpedition;

/// <summary>A team is back: first those who went appear, then what they bring.</summary>
public sealed class SoulExpeditionResult : UIObject
{
    HunterPortrait hunterPortrait;
    Row root;
    Button objBlind;

    protected override void Build()
    {
        this.With(Veil(),
            PopupFrame(Say("They are back", "돌아왔습니다"), "dungeon", Close).Size(880, 540).At(Align.Centre).With(Area().Fill().Free().With(
                hunterPortrait = Part<HunterPortrait>().At(Align.Top, 0, 104),
                root = Row(gap: 20).At(Align.Top, 0, 292))),
            objBlind = Part<Button>(static b => b.Sink = 0).Also<Button, TouchArea>().Fill());
        objBlind.Clicked += OnClickSkip;
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // CloseBlind switches it off, so each opening must switch it on again.
        objBlind.Object.SetActive(true);
        hunterPortrait.Setting(new Sprite?[3], CloseBlind);
        root.Show(Enumerable.Range(0, 5).Select(static i => new Reward { count = i }), (ItemAnim item, Reward reward) =>
            item.SetData(reward.icon, reward.count, CloseBlind));
        hunterPortrait.StartAnim(0.15f, PlayItems);
    }

    /// <summary>
    /// Searched for at each use, since the items come from root.Show and not from Build.
    /// </summary>
    List<ItemAnim> Items => root.Object.FindAllDown<ItemAnim>();

    /// <summary>
    /// Staggers the items by 0.2 seconds: five of them get 0, 0.2, 0.4, 0.6 and 0.8. Only the last
    /// one gets true.
    /// </summary>
    void PlayItems()
    {
        var items = Items;
        for (var i = 0; i < items.Count; i++) items[i].PlayAnim(i * 0.2f, i == items.Count - 1);
    }

    void CloseBlind() => objBlind.Object.SetActive(false);

    void OnClickSkip()
    {
        CloseBlind();
        hunterPortrait.StopAnim();
        foreach (var item in Items) item.StopAnim();
    }
}
