using System.Globalization;

namespace LanternMarch;

/// <summary>An enemy who waits on the field.</summary>
public sealed record SpawnInfo(string enemyID, ACTOR_SIZE size)
{
    public bool boss { get; init; }

    public static SpawnInfo Make(ENEMY_THEME_TYPE eTheme, ENEMY_BATTLE_TYPE battleType, ACTOR_SIZE size) =>
        Make(((int)eTheme + (int)battleType + (int)size).ToString(CultureInfo.InvariantCulture));

    /// <summary>The last digit of an enemy's id is his size.</summary>
    public static SpawnInfo Make(string enemyID) => new(enemyID, (ACTOR_SIZE)(enemyID[^1] - '0'));
}
