namespace LanternMarch;

/// <summary>The field, as far as code outside the battle may steer it. A component in the game scene implements this.</summary>
public interface IField
{
    /// <summary>The march is on: no duel, no dungeon and no rebirth.</summary>
    bool isMarching { get; }

    /// <summary>Ends the present mode, and begins another.</summary>
    void Begin(GAME_MODE mode, object? param = null);

    /// <summary>Plays how a run ends, then calls <see cref="Logic_Network.RequestSamsara"/>.</summary>
    void Samsara(SAMSARA_KIND kind, bool isReserved);

    /// <summary>Null in scenes without a field.</summary>
    static IField? In => World.Current.Scenes.Find<IField>();
}
