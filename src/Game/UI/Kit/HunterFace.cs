using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>
/// A hunter in a list, with his level of rebirth, and a dot while a skill or a weapon of his can be raised. Whoever hasn't joined is grey,
/// with the rank that he waits for; whoever waits on the road has his stage there.
/// </summary>
public sealed class HunterFace : ItemSlot
{
    RebirthMark rebirths;
    Label joiningPlace;
    Image ground;
    HunterSlotUnlockCover cover;
    Noti noti;

    /// <summary>Off where nothing can be raised.</summary>
    public bool HasNoti { get; set; } = true;

    /// <summary>Off where faces stand too close for the stages at which hunters join.</summary>
    public bool HasPlace { get; set; } = true;

    protected override void Build()
    {
        base.Build();
        this.With(
            rebirths = Kit.RebirthMark(Theme.Small).At(Align.BottomRight, 7, 5),
            // Words on the face itself couldn't be read.
            ground = Kit.Tint(Theme.Ink.WithAlpha(0.8f)).Dock(Align.Bottom, 20, bottom: 4),
            joiningPlace = Label("", Theme.Small.Inked()).At(Align.Bottom, 0, 6),
            cover = Part<HunterSlotUnlockCover>(),
            noti = Kit.Noti("hunters").Hidden());
    }

    public void Show(string hunter, bool isChosen = false, Action? clicked = null)
    {
        (IsChosen, Touched) = (isChosen, clicked);
        var hunters = UserDataMan.data.hunters;
        var hasJoined = hunters.HasHunter(hunter);
        Show(DynamicResourceManager.GetHunterPortraitSpriteWithKey(hunter), 1);
        (Art.IsGrey, Art.Colour) = (!hasJoined, Colour.White.WithAlpha(hasJoined ? 1 : 0.45f));
        ShowNoti(hunter, hasJoined);
        joiningPlace.Text = hasJoined && HasPlace ? UnlockMan.In.GetJoiningPlace(hunter) : "";
        if (rebirths.Appear(hasJoined && joiningPlace.Text == "" && Hunters.CanCombat(hunter))) rebirths.Level = hunters.GetSamsaraLv(hunter);
        cover.Set(hunter);
        Art.Rect.Shift = new(0, ground.Appear(!hasJoined || joiningPlace.Text != "") ? 7 : 0);
    }

    /// <summary>The dot reads its state when it is switched on, so its hunter must be set before.</summary>
    void ShowNoti(string hunter, bool hasJoined)
    {
        if (noti.target != hunter) noti.Object.SetActive(false);
        noti.SetTarget(hunter);
        noti.Object.SetActive(hasJoined && HasNoti);
    }
}

/// <summary>A level of rebirth behind its mark.</summary>
public sealed class RebirthMark : Component
{
    Label label;

    /// <summary>At 0, nothing shows.</summary>
    public int Level
    {
        set
        {
            label.Text = $"{value}";
            Object.SetActive(value > 0);
        }
    }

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
