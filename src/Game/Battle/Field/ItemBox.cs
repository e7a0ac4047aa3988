using System.Numerics;
using LanternMarch.DirizuroCommon;
using static LanternMarch.Engine.Ease;

namespace LanternMarch.Battle;

/// <summary>
/// A box that stands on the field until the lantern bearer opens it. That is only to look at: the player has it since the stage
/// before.
/// </summary>
public sealed class ItemBox : Component, IPoolObject, IStageObject
{
    const float Size = 0.7f;

    /// <summary>How far the icon of its content rises as it opens, in units: over the head of who opens it.</summary>
    const float Rise = 2.5f;

    string _itemBoxID = "";
    SpriteGraphic _renderOpen, _getIcon;
    StripEffect _renderShiny;
    Particles sparks;
    Sorting _sortingGroup;
    Sequence? seq;

    public string PoolKey { get; set; } = "";
    public bool IsOpened { get; private set; }
    public bool IsRecycled { get; private set; }

    protected override void Build()
    {
        _sortingGroup = Object.Add<Sorting>(s => (s.Layer, s.AsOne) = (FightLook.Layer, true));
        // Its position is that of its lower edge.
        var middle = new SceneObject("Middle", Object) { LocalPosition = new Vector3(0, 0.35f, 0), LocalScale = new Vector3(Size) };
        _renderShiny = new SceneObject("Shine", middle).Add<StripEffect>(e => e.Strip = World.Current.Content.Sprites.Strip("chest_shine"));
        _renderOpen = new SceneObject("Box", middle).Add<SpriteGraphic>();
        _getIcon = new SceneObject("Icon", middle).Add<SpriteGraphic>();
        sparks = new SceneObject("Sparks", middle, active: false) { LocalScale = new Vector3(2) }.Add<Particles>(p => p.Style = Bits.Sparks("#FFD27A", 16));
    }

    public void SetBoxID(string id)
    {
        _itemBoxID = id;
        (_renderOpen.Sprite, _getIcon.Sprite) = (Tables.ItemBox.GetFieldBoxSprite(id, ""), Tables.ItemBox.GetBoxSprite(id));
    }

    public void Activate(float life_time)
    {
        (IsOpened, IsRecycled) = (false, false);
        Init();
    }

    void Init()
    {
        seq?.Kill();
        _renderShiny.SetAlpha(0.7f);
        _renderOpen.SetAlpha(1);
        _getIcon.SetAlpha(0);
        _getIcon.Object.LocalPosition = Vector3.Zero;
        sparks.Object.SetActive(false);
    }

    public void SetPosition(Vector3 pos)
    {
        Object.Position = pos;
        _sortingGroup.Order = FightLook.Front - (int)(pos.Y * 100);
    }

    /// <summary>It opens and fades, and its icon rises out of it.</summary>
    public void GetBox()
    {
        IsOpened = true;
        sparks.Object.SetActive(true);
        _renderOpen.Sprite = Tables.ItemBox.GetFieldBoxSprite(_itemBoxID, "_Open");
        seq = this.Sequence()
            .Append(_getIcon.Object.MoveLocalYTo(Rise / Size, 1.5f).Ease(OutQuart))
            .Join(_renderOpen.FadeTo(0, 0.5f).Ease(InQuart))
            .Join(_renderShiny.FadeTo(0, 0.5f).Ease(OutQuart))
            .Insert(0.2f, _getIcon.FadeTo(1, 1.5f).Ease(OutQuart))
            .Append(_getIcon.FadeTo(0, 1).Ease(OutQuart));
    }

    public void Recycle()
    {
        if (IsRecycled) return;
        IsRecycled = true;
        Init();
        TimeoutPoolManager.In.Recycle(PoolKey, Object);
    }

    public void ClearStage() => Recycle();
}
