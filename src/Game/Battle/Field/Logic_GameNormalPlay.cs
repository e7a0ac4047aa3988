using LanternMarch.Battle;

namespace LanternMarch;

/// <summary>The rules of the march, as far as fighters ask for them.</summary>
public sealed partial class Logic_GameNormalPlay : MonoSingleton<Logic_GameNormalPlay>
{
    /// <summary>The box that stands in this stage.</summary>
    public ItemBox? itemBox { get; private set; }
}
