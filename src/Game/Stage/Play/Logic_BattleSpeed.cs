using LanternMarch.DirizuroCommon;
using LanternMarch.Network;
using LanternMarch.Network.Packet;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>How fast the battle runs: at the best boost that the player has, unless he wants to walk.</summary>
public sealed partial class Logic_BattleSpeed : MonoSingleton<Logic_BattleSpeed>, IBattleSpeed, ILoggable
{
    /// <summary>What it runs on: nothing, the player's wish to walk, a time asset or a user buff.</summary>
    public enum SpdBufMode { none = 0, x1Force = 1, x2Ta = 2, x3Ta = 3, x3Ub = 4 }

    const string WalkSetting = "BattleWalks";

    bool isReady, isPaused;

    /// <summary>x0, which pauses the battle, until a speed is first chosen.</summary>
    public GAME_SPEED curMode { get; private set; }

    public SpdBufMode bufMode { get; private set; }

    /// <summary>Kept on the device: otherwise the next start of the game would spend the boosts that the player saves.</summary>
    static bool WantsToWalk
    {
        get => Settings.Current.GetInt(WalkSetting) != 0;
        set
        {
            Settings.Current.Set(WalkSetting, value ? 1 : 0);
            Settings.Current.Flush();
        }
    }

    public string LogPrefix() => nameof(Logic_BattleSpeed);

    public void Init()
    {
        isReady = true;
        if (WantsToWalk) bufMode = SpdBufMode.x1Force;
    }

    protected override void OnEnable()
    {
        this.Hear(Constant.EVENT.CHANGED_USERBUFF, () => SetSuitableMode(false));
        this.Hear<TAssetKind>(Constant.EVENT.CHANGED_TASSET, _ => SetSuitableMode(false));
        this.Hear<bool>(Constant.EVENT.PAUSE_GAME, PauseBattle);
        ServerMan.In.AddListener(PID.BuyStuff, OnBought);
    }

    protected override void OnDisable()
    {
        if (ServerMan.HasInstance) ServerMan.In.RemoveListener(PID.BuyStuff, OnBought);
    }

    /// <summary>Chooses anew. Whoever wants to walk goes on walking, unless forced; but only as long as he has a boost.</summary>
    public void SetSuitableMode(bool forceChange)
    {
        if (!forceChange && bufMode == SpdBufMode.x1Force)
        {
            if (!HasBoost()) (bufMode, WantsToWalk) = (SpdBufMode.none, false);
            SetBattleSpeed(GAME_SPEED.x1);
            return;
        }
        bufMode = GetSuitableBufMode();
        SetBattleSpeed(GetSuitableGameSpeed());
        ConsumeSuitableMode(isPaused ? SpdBufMode.none : bufMode);
    }

    /// <summary>Switches between the best boost and walking.</summary>
    public void ToggleForceChange()
    {
        WantsToWalk = bufMode != SpdBufMode.x1Force;
        if (WantsToWalk) bufMode = SpdBufMode.x1Force;
        SetSuitableMode(forceChange: !WantsToWalk);
    }

    /// <summary>Spends nothing until a speed is chosen anew.</summary>
    public void PauseBoost() => SetBattleSpeed(GAME_SPEED.x1);

    public void PauseBattle(bool isOn)
    {
        if (!isReady) return;
        isPaused = isOn;
        if (isOn) SetBattleSpeed(GAME_SPEED.x0);
        else SetSuitableMode(false);
    }

    public void ConsumeSuitableMode(SpdBufMode target)
    {
        TAssetMan.In.StopConsume(TAssetKind.spd2x);
        TAssetMan.In.StopConsume(TAssetKind.spd3x);
        if (target == SpdBufMode.x3Ta) TAssetMan.In.StartConsume(TAssetKind.spd3x);
        if (target == SpdBufMode.x2Ta) TAssetMan.In.StartConsume(TAssetKind.spd2x);
    }

    public void SetBattleSpeed(GAME_SPEED targetMode)
    {
        if (isPaused) targetMode = GAME_SPEED.x0;
        if (targetMode == curMode) return;
        if (targetMode <= GAME_SPEED.x1) ConsumeSuitableMode(SpdBufMode.none);
        curMode = targetMode;
        Broadcaster.SendEvent(Constant.EVENT.SPEED_CHANGE);
    }

    public SpdBufMode GetSuitableBufMode() =>
        UserBuffMan.In.RemainTime(UserBuff.spd3x) > 0 ? SpdBufMode.x3Ub
        : TAssetMan.In.GetLeftTime(TAssetKind.spd3x) > 0 ? SpdBufMode.x3Ta
        : TAssetMan.In.GetLeftTime(TAssetKind.spd2x) > 0 ? SpdBufMode.x2Ta
        : SpdBufMode.none;

    public GAME_SPEED GetSuitableGameSpeed() => !isReady ? curMode : GetSuitableBufMode() switch
    {
        SpdBufMode.x3Ub or SpdBufMode.x3Ta => GAME_SPEED.x3,
        SpdBufMode.x2Ta => GAME_SPEED.x2,
        _ => GAME_SPEED.x1,
    };

    public bool HasBoost() => GetSuitableBufMode() != SpdBufMode.none;

    public bool IsRunning(TAssetKind kind) => kind switch
    {
        TAssetKind.spd2x => bufMode == SpdBufMode.x2Ta,
        TAssetKind.spd3x => bufMode == SpdBufMode.x3Ta,
        _ => false,
    };

    public float GetRealGameSpeed() => curMode switch
    {
        GAME_SPEED.x0 => 0,
        GAME_SPEED.x2 => Rules.Db.data.realSpdx2,
        GAME_SPEED.x3 => Rules.Db.data.realSpdx3,
        _ => 1,
    };

    static void OnBought(long pn, int code, ResData? res)
    {
        if (Shop.Get(((BuyStuffRes)res!).product)?.buyKind != BuyKind.tasset) return;
        Broadcaster<TAssetKind>.SendEvent(Constant.EVENT.CHANGED_TASSET, TAssetKind.spd2x);
        Broadcaster<TAssetKind>.SendEvent(Constant.EVENT.CHANGED_TASSET, TAssetKind.spd3x);
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
    }
}
