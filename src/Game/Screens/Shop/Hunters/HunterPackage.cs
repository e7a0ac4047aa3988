using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIShop;

/// <summary>The hunters' tab: all faces above, and below the packages for the chosen one.</summary>
public sealed class HunterPackage : Component
{
    HunterPackageIcon icon;
    HunterPackageItem item;

    /// <summary>Tells which hunter the player chose, and whether that one has joined.</summary>
    public event Action<string, bool>? Chosen;

    protected override void Build()
    {
        this.With(icon = Part<HunterPackageIcon>().Dock(Align.Top, 96), item = Part<HunterPackageItem>().Fill(0, 96, 0, 0));
        icon.Chosen += (hunter, isHave) =>
        {
            item.Choose(hunter);
            Chosen?.Invoke(hunter, isHave);
        };
    }

    /// <summary>Chooses a hunter; null stands for the first of them.</summary>
    public void Init(string? hunterId) => icon.Choose(hunterId);
}
