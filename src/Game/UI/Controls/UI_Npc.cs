namespace LanternMarch;

public enum NPCKind { dun, shop, pvp, events }

/// <summary>
/// Animates a character on a screen: he reacts to each touch, and after ten touches plays an annoyed idle for a while. It stands on the
/// object of his figure.
/// </summary>
public class UI_Npc : Component, IHearClick
{
    const string anim_idle = "idle_01", anim_idle2 = "idle_02", anim_event_01 = "event_01", anim_touch = "touch_01";
    const int TouchesToAnnoy = 10;
    const float SecondsAnnoyed = 10;

    SpineRender render;

    /// <summary>The name under which quests count his touches; null if none does.</summary>
    public NPCKind? npcKind { get; set; }
    public int clickCount { get; private set; }
    public bool isFullTouched { get; private set; }

    /// <summary>Called after each touch has been counted.</summary>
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

    /// <summary>To be called when the player pressed a button that he reacts to.</summary>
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
        if (++clickCount < TouchesToAnnoy || isFullTouched) return;
        isFullTouched = true;
        StartRoutine(CalmDown());
    }

    IEnumerator<Wait> CalmDown()
    {
        yield return Wait.Seconds(SecondsAnnoyed);
        TouchInit();
    }
}

/// <summary>A character who may lack the annoyed idle. Then touches don't count, and he reacts by himself now and then.</summary>
public sealed class UI_NPCCustom : UI_Npc
{
    const float SecondsBetween = 15;

    /// <summary>Whether his figure has an annoyed idle.</summary>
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
