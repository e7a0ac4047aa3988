using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>A place on an actor over which something of the interface hangs.</summary>
public abstract class HUD : Component
{
    protected static T Pop<T>(string template, SceneObject layer) where T : Component, new() =>
        TimeoutPoolManager.In.Pop<T>(template, layer)!;
}

public sealed class HUD_HP_Bar : HUD
{
    UI_HPBar? _UIHPBar;

    public void CreateHpBar(bool forAlly)
    {
        DeleteHPBar();
        _UIHPBar = Pop<UI_HPBar>(Constant.POOL_OBJECT.UI_HPBAR, StageMan.In.uiBattleFxHolder);
        _UIHPBar.SetFollowTarget(Object);
        _UIHPBar.SetHpOwner(forAlly);
        _UIHPBar.SetValue(1);
    }

    /// <summary>The share of health that is left after a blow.</summary>
    public void TakeDamage(float value) => _UIHPBar?.TakeDamage(value);
    public void UpdateHPBar(float value) => _UIHPBar?.SetValue(value);

    public void DeleteHPBar()
    {
        _UIHPBar?.Recycle();
        _UIHPBar = null;
    }
}

public sealed class HUD_DamageText : HUD
{
    UI_Damage? last;
    BigNum sum;
    Colour colour;

    internal Actor Owner { get; set; }
    internal bool IsFoe => Owner.battle.actorTag == ACTOR_TAG.ENEMY;

    /// <summary>Where his numbers begin to rise. Those of hunters do so behind their backs, out of the others' way.</summary>
    internal Vector2 NumberStart => new(Object.Position.X + (IsFoe ? 0.1f : -0.3f), Object.Position.Y);

    public void ShowDamage(string text) => ShowDamage(text, Colour.White);

    public void ShowDamage(string text, Colour col) => PopNumber().SetText(text, col);

    /// <summary>Blows in quick succession add up to one number: one for each would bury the fight.</summary>
    internal void ShowDamage(BigNum damage, Colour col)
    {
        var before = last is { Grows: true } && last.Owner == this ? last : null;
        (sum, colour) = before == null ? (damage, col) : (sum + damage, colour == FightLook.Critical ? colour : col);
        last = PopNumber();
        last.SetText(sum.CutDecimalRound().ToString("0.#"), colour, before);
    }

    UI_Damage PopNumber()
    {
        var number = Pop<UI_Damage>(Constant.POOL_OBJECT.UI_DAMAGE, StageMan.In.uiBattleFxHolder);
        number.SetTarget(this);
        return number;
    }
}

public sealed class HUD_TalkBox : HUD
{
    UI_TalkBox? _uiTalkBox;

    protected override void OnEnable() => this.Hear(Constant.EVENT.CLEAR_DIALOG, RemoveTalkBox);

    public void CreateTalkBox(string hunterID, string comment, float duration, float typingDelay)
    {
        RemoveTalkBox();
        _uiTalkBox = Pop<UI_TalkBox>(Constant.POOL_OBJECT.UI_TALKBOX, StageMan.In.uiDialogHolder);
        _uiTalkBox.SetFollowTarget(Object);
        _uiTalkBox.SetData(hunterID, comment, duration, typingDelay);
    }

    /// <summary>One that has ended by itself may hang over somebody else by now.</summary>
    public void RemoveTalkBox()
    {
        if (_uiTalkBox?.Target == Object) _uiTalkBox.Recycle();
        _uiTalkBox = null;
    }
}

public sealed class HUD_BuffBar : HUD
{
    UI_BuffBar? buffBar;

    public void GenerateBuffBar(Actor actor)
    {
        RecycleBuffBar();
        buffBar = Pop<UI_BuffBar>(Constant.POOL_OBJECT.UI_BUFFBAR, StageMan.In.uiBattleFxHolder);
        buffBar.InitBuffBar(Object, actor);
    }

    public void RecycleBuffBar()
    {
        buffBar?.Recycle();
        buffBar = null;
    }
}
