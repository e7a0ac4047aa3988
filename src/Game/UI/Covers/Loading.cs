using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch;

/// <summary>Counts things that are being made, and lets a bar follow step by step. Whoever opens the panel says how many there are.</summary>
public sealed class Loading : MonoSingleton<Loading>
{
    public const float LOADING_INTERVAL = 0.05f, LOADING_MAX_STEP = 0.1f;

    public enum LOADING_TYPE { NONE, STATIC, DYNAMIC_GAUGE }

    LOADING_TYPE _loading_type;
    int _delay_index = -1;

    public Pan_Loading? _pan_loading { get; set; }
    public float _current_progress { get; private set; }

    /// <summary>How many are ready.</summary>
    public int CurCount { get; set; }
    public int MaxCount { get; set; }
    public Action? WhenLoadingEnd { get; set; }

    public void StartLoading(LOADING_TYPE type)
    {
        (_loading_type, _current_progress, CurCount, WhenLoadingEnd) = (type, 0, 0, EndLoading);
        if (type == LOADING_TYPE.DYNAMIC_GAUGE) _pan_loading?.Show("", 0);
        Wait();
    }

    public void EndLoading()
    {
        DelayCallbackManager.CancelDelayCallback(_delay_index);
        WhenLoadingEnd = null;
        _pan_loading?.Show(Say(10010), 1);
        _pan_loading?.Close();
    }

    void Wait() => _delay_index = DelayCallbackManager.DelayCallback(LOADING_INTERVAL, _CheckLoading);

    void _CheckLoading()
    {
        var left = CurCount / (float)MaxCount - _current_progress;
        // A little less than a whole step, since the sum of many floats is never exact.
        if (left > 0) _current_progress = Math.Min(1, _current_progress + (left > LOADING_MAX_STEP - 0.001f ? LOADING_MAX_STEP : 0.05f));
        _pan_loading?.Show(_loading_type == LOADING_TYPE.DYNAMIC_GAUGE ? Say(10000, (int)(_current_progress * 100)) : null, _current_progress);
        if (_current_progress < 1) Wait();
        else WhenLoadingEnd?.Invoke();
    }
}

/// <summary>The panel of <see cref="Loading"/>, opened with the kind of loading.</summary>
public sealed class Pan_Loading : UIObject
{
    Label label;
    Bar gage;

    protected override void Build() => this.With(
        label = Label("", Theme.Number.Inked()).At(Align.Bottom, 0, 60),
        gage = Bar("fever", 0, width: 440, thin: false).At(Align.Bottom, 0, 30));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Loading.In._pan_loading = this;
        Loading.In.StartLoading((Loading.LOADING_TYPE)param!);
    }

    /// <summary>Null leaves the words as they are.</summary>
    internal void Show(string? text, float progress) => (label.Text, gage.Value) = (text ?? label.Text, progress);
}
