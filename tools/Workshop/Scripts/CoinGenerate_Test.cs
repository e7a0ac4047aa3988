using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Workshop;

/// <summary>The key A lets a soul coin drop. All templates are there since the game's start.</summary>
sealed class CoinGenerate_Test : Component
{
    const string Coin = Constant.POOL_OBJECT.DROP_SOUL_COIN;

    protected override void Start()
    {
        if (!TimeoutPoolManager.In.IsPooled(Coin)) TimeoutPoolManager.In.PrePush(Coin, PoolObjectFactory.Create, null, 1, lifetime: 5);
    }

    protected override void OnEnable() => Keys.Pressed += Drop;
    protected override void OnDisable() => Keys.Pressed -= Drop;

    void Drop(char key)
    {
        if (key == 'A') TimeoutPoolManager.In.Pop<Drop_Soul_Coin>(Coin, Object)!.SetPosition(Object.Position);
    }
}
