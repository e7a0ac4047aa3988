using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A thing in the frame of its grade. Chosen, it glows.</summary>
public class ItemSlot : Button
{
    // How much of the slot a picture fills. Pictures of weapons are drawn for slots, with a margin of their own.
    const float WeaponShare = 0.95f, OtherShare = 0.72f;

    Image glow, face, cover;
    Label corner, mark;
    Action? touched;

    public Image Art { get; private set; }

    /// <summary>In the lower right corner: a level, an amount.</summary>
    public string Corner { get => corner.Text; set => corner.Text = value; }

    /// <summary>In the upper left corner: "held".</summary>
    public string Mark { get => mark.Text; set => mark.Text = value; }

    /// <summary>What a touch does. While it is null, touches go through to what lies behind.</summary>
    public Action? Touched
    {
        set
        {
            touched = value;
            Interactable = value != null;
        }
    }

    protected override void Build()
    {
        Colours = Theme.Frame;
        Object.Add<ButtonSfx>();
        this.Size(80, 80).With(
            glow = Kit.Ornament("selected_glow").Fill(-12).Hidden(),
            face = Part<Image>().Fill(),
            Art = Kit.Picture(null, 0),
            cover = Kit.Ornament("lock_cover").Fill().Hidden(),
            corner = Label("", Theme.Text.Inked()).At(Align.BottomRight, 10, 5),
            mark = Label("", Theme.Small.In(Theme.Lantern).Inked()).At(Align.TopLeft, 9, 9));
        (Face, Touched) = (face, null);
        Clicked += () => touched?.Invoke();
        ShowEmpty();
    }

    public void Show(Sprite? thing, int grade)
    {
        Look($"slot_grade_{grade}", thing);
        cover.Object.SetActive(false);
    }

    public void ShowEmpty()
    {
        Look("slot_empty", null);
        (Corner, Mark, IsChosen) = ("", "", false);
        cover.Object.SetActive(false);
    }

    public void ShowLocked()
    {
        ShowEmpty();
        cover.Object.SetActive(true);
    }

    void Look(string frame, Sprite? thing)
    {
        (face.Sprite, Art.Sprite) = (Kit.Sprite(frame), thing);
        Art.Enabled = thing != null;
        var margin = (1 - (thing?.Name.StartsWith("slot/") == true ? WeaponShare : OtherShare)) / 2;
        (Art.Rect.AnchorMin, Art.Rect.AnchorMax) = (new Vector2(margin), new Vector2(1 - margin));
    }

    protected override void StateChanged()
    {
        base.StateChanged();
        glow.Object.SetActive(IsChosen);
        face.TakesTouches = Interactable;
    }
}

public static partial class Kit
{
    public static ItemSlot ItemSlot(float size = 80) => Part<ItemSlot>().Size(size, size);
}
