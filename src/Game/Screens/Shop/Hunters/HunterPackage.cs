using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIShop;

/// <summary>The hunters' tab: all faces above, and below what there is for the chosen one.</summary>
public sealed class HunterPackage : Component
{
    HunterPackageIcon icon;
    HunterPackageItem item;

    /// <summary>Hears whom the player chose, and whether he marches along.</summary>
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

    /// <summary>Begins with a hunter, or with the first.</summary>
    public void Init(string? hunterId) => icon.Choose(hunterId);
}
