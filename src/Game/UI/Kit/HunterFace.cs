using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A hunter in a list, with his level of rebirth. Whoever hasn't joined is grey, with the rank that he waits for.</summary>
public sealed class HunterFace : ItemSlot
{
    RebirthMark rebirths;
    Label rank;
    Action? clicked;

    protected override void Build()
    {
        base.Build();
        Clicked += () => clicked?.Invoke();
        this.With(
            rebirths = Kit.RebirthMark(Theme.Small).At(Align.BottomRight, 7, 5),
            rank = Label("", Theme.Small.Inked()).At(Align.Bottom, 0, 6));
    }

    public void Show(string hunter, bool isChosen = false, Action? clicked = null)
    {
        (IsChosen, this.clicked) = (isChosen, clicked);
        var (record, row) = (UserDataMan.data, Actor.Get(hunter)!);
        var hasJoined = record.hunters.HasHunter(hunter);
        Show(DynamicResourceManager.GetHunterPortraitSpriteWithKey(hunter), 1);
        (Art.IsGrey, Art.Colour) = (!hasJoined, Colour.White.WithAlpha(hasJoined ? 1 : 0.45f));
        rebirths.Object.SetActive(hasJoined);
        if (hasJoined) rebirths.Level = record.hunters.GetSamsaraLv(hunter);
        rank.Object.SetActive(row.reqTeamRank > record.stageInfo.GetTeamRank());
        rank.Text = Kit.Say($"Rank {row.reqTeamRank}", $"등급 {row.reqTeamRank}");
    }
}

/// <summary>A level of rebirth behind its mark.</summary>
public sealed class RebirthMark : Component
{
    Label label;

    public int Level { set => label.Text = $"{value}"; }

    protected override void Build()
    {
        Object.Add<Row>(r => r.Gap = 4);
        this.Fit().With(Kit.Ornament("mark_rebirth").Size(18, 18), label = Label("", Theme.Text));
    }

    internal void Look(TextStyle style) => label.Style = style.In(Theme.Reborn).Inked();
}

public static partial class Kit
{
    public static HunterFace HunterFace(string hunter, float size = 80, Action? clicked = null) =>
        Part<HunterFace>(f => f.Show(hunter, clicked: clicked)).Size(size, size);

    public static RebirthMark RebirthMark(TextStyle style, int level = 0) => Part<RebirthMark>(r =>
    {
        r.Look(style);
        r.Level = level;
    });
}
