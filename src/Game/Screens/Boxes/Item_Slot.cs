using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIBoxes;

/// <summary>A kind of box, and how many there are. A tag tells whom it is for, or where it comes from.</summary>
public sealed class Item_Slot : ItemSlot
{
    float count;
    Image img_tag;

    /// <summary>Null for an empty place.</summary>
    public string? itemBoxID { get; private set; }

    float Count
    {
        get => count;
        set
        {
            count = value;
            Corner = $"X {value:0}";
        }
    }

    protected override void Build()
    {
        base.Build();
        this.With(img_tag = Picture(null, 30).At(Align.TopLeft, 6, 6));
    }

    public void SetData(string? boxID, Action pressed)
    {
        (itemBoxID, Touched) = (boxID, boxID == null ? null : pressed);
        img_tag.Sprite = boxID == null ? null : GetTag(boxID);
        img_tag.Object.SetActive(img_tag.Sprite != null);
        if (boxID == null) ShowEmpty();
        else
        {
            Show(ItemBox.GetBoxSprite(boxID), ItemBox.GetGrade(boxID));
            Count = UserDataMan.data.boxes[boxID];
        }
    }

    static Sprite? GetTag(string boxID) =>
        ItemBox.GetHunter(boxID) is { } hunter ? Actor.GetSpriteFace(hunter) : ItemBox.GetBoxHunterPositionTagSprite(boxID);

    /// <summary>Counts down by the number of opened boxes; null stands for all.</summary>
    public void CountDownAniCo(int? opened, float seconds) =>
        this.Animate(static s => s.Count, static (s, v) => s.Count = v, Count - (opened ?? Count), seconds);
}
