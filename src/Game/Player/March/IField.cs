namespace LanternMarch;

/// <summary>The field, for what leads onto it. Whoever keeps its modes stands in the scene.</summary>
public interface IField
{
    /// <summary>Nothing else is fought now, and no run is ending.</summary>
    bool isMarching { get; }

    /// <summary>Leaves what is fought now, and begins another mode.</summary>
    void Begin(GAME_MODE mode, object? param = null);

    /// <summary>Plays how a run ends, then calls <see cref="Logic_Network.RequestSamsara"/>.</summary>
    void Samsara(SAMSARA_KIND kind, bool isReserved);

    /// <summary>Null while there is none.</summary>
    static IField? In => World.Current.Scenes.Find<IField>();
}
