using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.UI;

/// <summary>An amount that jumps when it changes, and lets the difference float away.</summary>
public sealed class UIAsset : Component
{
    static readonly Colour green = Colour.Hex("#00FF0D"), red = Colour.Hex("#FF3200");

    BigNum shown;

    /// <summary>Jumps.</summary>
    public bool popAni { get; set; } = true;

    /// <summary>Lets gains float away; and losses too, if they shall.</summary>
    public bool showVariation { get; set; } = true;
    public bool showDecrease { get; set; }

    public Label txt { get; set; }

    /// <summary>Where differences begin to float.</summary>
    public SceneObject trfVariation { get; set; }

    public Colour upColor { get; set; } = green;
    public Colour downColor { get; set; } = red;

    /// <summary>The first amount of a visit comes without a stir.</summary>
    public void RefreshUI(int val, bool isFirst, bool forceUpdate = false) =>
        Refresh(val, isFirst, forceUpdate, static amount => StringTools.ToStringComma((int)(double)amount));

    public void RefreshUI(BigNum val, bool isFirst, string format, bool forceUpdate = false) =>
        Refresh(val, isFirst, forceUpdate, amount => amount.ToString(format));

    void Refresh(BigNum val, bool isFirst, bool forceUpdate, Func<BigNum, string> write)
    {
        if (val == shown && !forceUpdate) return;
        var (isUp, difference) = (shown < val, val - shown);
        txt.Text = write(val);
        shown = val;
        if (isFirst) return;
        Pop(isUp);
        ShowVariation(isUp, write(difference));
    }

    public void Pop(bool isUp)
    {
        if (!popAni) return;
        var by = isUp ? 0.2f : -0.15f;
        txt.Object.Punch(new Vector3(by, by, 0), 0.3f).Ease(isUp ? Ease.OutQuart : Ease.InQuart);
    }

    public void ShowVariation(bool isUp, string value)
    {
        if (!showVariation || !isUp && !showDecrease) return;
        const string key = Constant.POOL_OBJECT.UI_ASSETTEXT;
        var pools = TimeoutPoolManager.In;
        if (!pools.IsPooled(key)) pools.PrePush(key, PoolObjectFactory.Create, null, 1);
        pools.Pop<UI_AssetText>(key, trfVariation)?.ShowText(isUp, isUp ? $"+{value}" : value, isUp ? upColor : downColor);
    }

    protected override void OnDisable()
    {
        foreach (var text in trfVariation.FindAllDown<UI_AssetText>(inactiveToo: true)) text.Recycle();
    }
}
