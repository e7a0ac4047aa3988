namespace LanternMarch;

/// <summary>The Blaze: it fills as the team fights, and once lit makes everybody stronger and quicker for a while.</summary>
public sealed class Logic_Fever : MonoSingleton<Logic_Fever>
{
    public enum FeverState { Charging = 0, Full = 1, Using = 2 }

    public FeverState state { get; private set; }

    /// <summary>Until then it stays empty.</summary>
    public bool isFeverUnlock { get; set; }

    public FeverState GetState() => state;

    public static float GetFeverAtk() => Factor(Tables.Rules.Db.data.feverAtk, STAT.FEVER_ATK_UP);
    public static float GetFeverMovSpd() => Factor(Tables.Rules.Db.data.feverMov, STAT.FEVER_MOV_SPD_UP);

    static float Factor(float percent, STAT bonus) => 1 + (percent + Logic_UserTeam.In.userTeam.teamStat[bonus]) * 0.01f;
}
