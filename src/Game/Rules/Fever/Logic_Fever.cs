using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>
/// The Blaze: its gauge fills as the team fights. Once full, the player can use it: the team is stronger and quicker until it is empty.
/// </summary>
public sealed partial class Logic_Fever : MonoSingleton<Logic_Fever>
{
    public enum FeverState { Charging = 0, Full = 1, Using = 2 }

    FeverState _state;
    float curFever;
    bool isRunning;

    public float MaxFever { get; private set; }

    /// <summary>While this is false, the gauge stays empty.</summary>
    public bool isFeverUnlock { get; set; }

    public bool pause { get; private set; }

    public float CurFever { get => curFever; private set => curFever = Math.Clamp(value, 0, MaxFever); }

    public FeverState state
    {
        get => _state;
        private set
        {
            _state = value;
            Broadcaster<FeverState>.SendEvent(Constant.EVENT.FEVER_STATE_CHANGE, value);
        }
    }

    static Rules.Data Rule => Rules.Db.data;

    protected override void OnEnable() => this.HearPauses(Pause);

    public void InitStage()
    {
        (MaxFever, CurFever) = (GetMaxFever(), 0);
        state = FeverState.Charging;
    }

    public static int GetMaxFever() => Math.Min(Rule.maxFever, Rule.startFever + (int)Bonus(STAT.FEVER_MAX_BONUS));

    public void StartFever() => isRunning = isFeverUnlock;
    public void StopFever() => isRunning = false;
    public void Pause(bool isOn) => pause = isOn;

    /// <summary>For when the team's bonuses changed: they can make the gauge longer.</summary>
    public void RecalculateFeverStat()
    {
        (MaxFever, CurFever) = (GetMaxFever(), curFever);
        Broadcaster.SendEvent(Constant.EVENT.FEVER_RESIZE);
    }

    /// <summary>For when a hunter was hit, which fills the gauge a little.</summary>
    public void AddFever()
    {
        if (isFeverUnlock && state != FeverState.Using) CurFever += Rule.feverChargeHit;
    }

    /// <summary>From 0 to 1.</summary>
    public float GetCurFeverAmount() => MaxFever == 0 ? 0 : curFever / MaxFever;

    public FeverState GetState() => state;

    public static float GetFeverAtk() => Factor(Rule.feverAtk + Bonus(STAT.FEVER_ATK_UP));
    public static float GetFeverMovSpd() => Factor(Rule.feverMov + Bonus(STAT.FEVER_MOV_SPD_UP));
    public static float GetFeverPerSec() => Rule.addFeverPerSec * Factor(Bonus(STAT.FEVER_GAGE_MORE));

    static float Factor(float percent) => 1 + percent * 0.01f;
    static float Bonus(STAT stat) => Logic_UserTeam.In.userTeam.teamStat[stat];

    protected override void Update()
    {
        if (!isRunning || pause) return;
        switch (state)
        {
            case FeverState.Charging:
                CurFever += GTimer.deltaTime * GetFeverPerSec();
                if (curFever >= MaxFever) state = FeverState.Full;
                break;
            case FeverState.Full when curFever < MaxFever:
                state = FeverState.Charging;
                break;
            case FeverState.Using:
                CurFever -= GTimer.deltaTime * Rule.useFeverPerSec;
                if (curFever > 0) break;
                state = FeverState.Charging;
                Logic_UserTeam.In.ChangedFeverState();
                break;
        }
    }
}
