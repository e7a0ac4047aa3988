namespace LanternMarch;

public enum NPCKind { dun, shop, pvp, events }

/// <summary>
/// Gives somebody on a screen a little life: he minds being touched, and after ten times, for a while, shows it. It stands on the object of
/// his figure.
/// </summary>
public class UI_Npc : Component, IHearClick
{
    const string anim_idle = "idle_01", anim_idle2 = "idle_02", anim_event_01 = "event_01", anim_touch = "touch_01";
    const int Patience = 10;
    const float SecondsOfGrudge = 10;

    SpineRender render;

    /// <summary>Null for one whom no quest knows.</summary>
    public NPCKind? npcKind { get; set; }
    public int clickCount { get; private set; }
    public bool isFullTouched { get; private set; }

    /// <summary>Hears each touch once it is counted.</summary>
    public event Action? Touched;

    protected virtual bool CountsTouches => true;

    protected override void Awake() => render = Object.GetAdd<SpineRender>();
    protected override void OnEnable() => TouchInit();

    public void OnClick(Touch touch) => OnTouch();

    public void OnTouch()
    {
        if (CountsTouches) Count();
        render.PlayAnimation(anim_touch, false, DoIdle);
        Touched?.Invoke();
    }

    /// <summary>The player did something that he comments on.</summary>
    public void OnBtn() => render.PlayAnimation(anim_event_01, false, DoIdle);

    public void DoIdle() => render.PlayAnimation(isFullTouched ? anim_idle2 : anim_idle, true);

    public void TouchInit()
    {
        (clickCount, isFullTouched) = (0, false);
        DoIdle();
    }

    void Count()
    {
        if (npcKind is { } kind) CondiMan.BroadCast(ConditionKind.npcTouch, 1, kind.ToString(), CondiInfo.ValueType.add, 1);
        if (++clickCount < Patience || isFullTouched) return;
        isFullTouched = true;
        StartRoutine(Forgive());
    }

    IEnumerator<Wait> Forgive()
    {
        yield return Wait.Seconds(SecondsOfGrudge);
        TouchInit();
    }
}

/// <summary>One who may have no grudge to show. Then he does something by himself now and again.</summary>
public sealed class UI_NPCCustom : UI_Npc
{
    const float SecondsBetween = 15;

    /// <summary>His figure has an animation for the grudge.</summary>
    public bool isIdle2 { get; set; }

    protected override bool CountsTouches => isIdle2;

    protected override void OnEnable()
    {
        base.OnEnable();
        if (!isIdle2) StartRoutine(Stir());
    }

    IEnumerator<Wait> Stir()
    {
        while (true)
        {
            yield return Wait.Seconds(SecondsBetween);
            OnBtn();
        }
    }
}
