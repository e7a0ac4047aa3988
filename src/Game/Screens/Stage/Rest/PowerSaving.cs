using System.Collections.Immutable;
using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UIData.PowerSaving;

namespace LanternMarch.UIStage;

/// <summary>
/// Covers the fight while the player rests, and says how it goes. The picture wanders, so that nothing burns in, and grows dim.
/// </summary>
public sealed partial class PowerSaving : UIObject, IHearPress
{
    const int MostMarchers = 4;
    const float FigureScale = 0.8f, Apart = 116, ReachedEnd = 0.9f, SecondsOfWay = 10;

    static readonly ImmutableArray<Vector2> path = [new(160, 50), new(-140, 80), new(-200, -60), new(60, -80), new(0, 0)];

    readonly List<(Figure Body, ActorSpine.Data Moves)> marchers = [];

    Routine? saving;

    /// <summary>Seconds until the picture begins to wander, and from then on until it grows dim.</summary>
    public float _ScreenTime { get; set; } = 5;
    public float _AlphaTime { get; set; } = 5;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Gather();
        duels.Appear(UnlockMan.In.IsUnlocked(Unlock.UnlockID.pvp));
        temple.Appear(UnlockMan.In.IsUnlocked(Unlock.UnlockID.dun));
        Follow(UIData.PowerSaving.In, RefreshUI);
        StartRoutine(RunClock());
        OnTouch();
        CondiMan.BroadCastForGuideQuestUI("powerSaving", activatedOnly: true);
    }

    /// <summary>Makes figures of the lantern bearer and the player's hunters behind her, each darker than the one before.</summary>
    void Gather()
    {
        var team = UserDataMan.data.hPresets.GetPreset(UserDataMan.data.stageInfo.theme) ?? [];
        foreach (var hunter in team.Where(id => id != Hunters.bringer).Take(MostMarchers - 1).Prepend(Hunters.bringer))
        {
            var moves = ActorSpine.Get(hunter)!;
            var body = Part<Figure>(figure => figure.ShowHunter(hunter, FigureScale)).At(Align.Centre, -Apart * marchers.Count, 0);
            objMoving.With(body);
            // Above the halo and the flag, and behind the figure before.
            body.Object.SiblingIndex = 2;
            body.Render.GetSkeletonRenderer().Colour = Colour.Lerp(Colour.White, Theme.Ink, 0.2f * marchers.Count);
            marchers.Add((body, moves));
        }
    }

    void RefreshUI(Data data)
    {
        txtTheme.Text = data.themeName;
        var isNew = data.state is Data.RunType.recording or Data.RunType.losingRec;
        newGround.Object.SetActive(isNew);
        txtCurStage.Text = isNew && data.maxStage > 0 ? $"{data.curStage}(+{data.curStage - data.maxStage})" : $"{data.curStage}";
        if (data.state == Data.RunType.running) ActiveRunning();
        else if (data.state == Data.RunType.recording) ActiveRecording();
        else ActiveLosing();
        ticketPvp.Refresh();
        ticketDun.Refresh();
    }

    public void ActiveRunning() => March(static row => row.moves, hasFlag: false);

    /// <summary>Beyond the player's record, the lantern bearer carries a flag.</summary>
    public void ActiveRecording() => March(static row => row.moves, hasFlag: true);

    public void ActiveLosing() => March(static row => row.loses, hasFlag: false);

    void March(Func<ActorSpine.Data, string[]> way, bool hasFlag)
    {
        flag.Object.SetActive(hasFlag);
        foreach (var (body, moves) in marchers)
        {
            var now = way(moves).Length > 0 ? way(moves)[^1] : moves.idles[0];
            if (body.Render.GetSkeletonAnimation().State!.Animation?.Name != now) body.Render.PlayAnimation(now, true);
        }
    }

    IEnumerator<Wait> RunClock()
    {
        while (true)
        {
            var now = Time.LocalNow;
            txtDate.Text = $"{now.Year}.{now.Month}.{now.Day}";
            txtTime.Text = $"{now.Hour}:{now.Minute:00}";
            var level = Device.Current.BatteryLevel;
            if (battery.Appear(level != null)) (sliderBaterry.Value, txtBaterry.Text) = (level!.Value, $"{(int)(level * 100)}%");
            // Not until the next minute: the machine may sleep for hours meanwhile.
            yield return Wait.Seconds(1);
        }
    }

    protected override void Update() => objCharge.Object.SetActive(Device.Current.IsCharging);

    public void OnPress(Touch touch) => OnTouch();

    /// <summary>A touch makes the picture bright and lets it stand still for a while.</summary>
    public void OnTouch()
    {
        Tweens.Kill(objMoving);
        objMoving.Shift = Vector2.Zero;
        CanvasAlphaReverse();
        saving?.Stop();
        saving = StartRoutine(SaveScreen());
    }

    IEnumerator<Wait> SaveScreen()
    {
        yield return Wait.Seconds(_ScreenTime);
        PlayScreenSaver();
        yield return Wait.Seconds(_AlphaTime);
        CanvasAlpha();
    }

    public void PlayScreenSaver()
    {
        var way = objMoving.Sequence();
        foreach (var point in path) way.Append(objMoving.ShiftTo(point, SecondsOfWay / path.Length));
        way.Loop().Id(objMoving);
    }

    public void CanvasAlpha() => canvasGroup.Value = 0.5f;
    public void CanvasAlphaReverse() => canvasGroup.Value = 1;

    public void PointerUp()
    {
        if (sliderDrag.Value > ReachedEnd) Close();
        else sliderDrag.Value = 0;
    }
}
