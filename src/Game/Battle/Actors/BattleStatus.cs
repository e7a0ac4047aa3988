namespace LanternMarch.Battle;

/// <summary>Whether an actor lives, fights and can be touched. Each placement on a field has one of its own.</summary>
public sealed class BattleStatus
{
    bool _isOnProvoked;
    ActorLink _provoker;

    public bool isDamageReduceOn { get; set; }

    /// <summary>Set for the lantern bearer, but read by no rule: isBattleObject is what protects her.</summary>
    public bool isInvincible { get; set; }

    /// <summary>The animation of his death is over, and the stage has let him go.</summary>
    public bool isClear { get; set; }

    /// <summary>Out of the fight without being dead.</summary>
    public bool isDisappear { get; set; }

    public bool isLive { get; set; } = true;
    public bool isCCImmune { get; set; }

    /// <summary>Stays at the present step of his plan.</summary>
    public bool isStepLock { get; set; }

    /// <summary>Can be hit and given buffs at all.</summary>
    public bool isBattleObject { get; set; } = true;

    public Actor? provoker { get => _provoker.Now; set => _provoker = new(value); }

    /// <summary>Must strike his provoker, for as long as that one can be struck.</summary>
    public bool isOnProvoked { get => _isOnProvoked && provoker?.battle.status.IsTargetable() == true; set => _isOnProvoked = value; }

    /// <summary>For the lantern bearer: nobody can touch her.</summary>
    public static BattleStatus Bystander => new() { isInvincible = true, isDisappear = true, isCCImmune = true, isBattleObject = false };

    public bool IsTargetable() => isLive && IsRangeAttackTargetable();

    /// <summary>Shots also go for somebody who is falling.</summary>
    public bool IsRangeAttackTargetable() => !isClear && !isDisappear && isBattleObject;

    public bool IsCCApplicable() => !isCCImmune && IsTargetable();
    public bool IsActivity() => isLive && !isClear;
}
