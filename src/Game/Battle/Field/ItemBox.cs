namespace LanternMarch.Battle;

/// <summary>A box that lies on the field until the lantern bearer fetches it.</summary>
public sealed class ItemBox : Component
{
    public bool IsOpened { get; private set; }

    public void GetBox() => IsOpened = true;
}

/// <summary>The rules of the march, as far as fighters ask for them.</summary>
public sealed partial class Logic_GameNormalPlay : MonoSingleton<Logic_GameNormalPlay>
{
    public ItemBox? itemBox { get; set; }
}
