using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>The red dot on a button: lit while something waits behind it. Its table row lists the kinds of news that light it.</summary>
public sealed class Noti : Component
{
    readonly Dictionary<string, bool> notiCons = [];

    public string notiID { get; set; } = "";

    /// <summary>The hunter, say, whom the news must be about; empty for any.</summary>
    public string target { get; set; } = "";

    public NotifierIcon icon { get; private set; }

    public bool GetCondition(string kind) => notiCons.GetValueOrDefault(kind);
    public void SetTarget(string target) => this.target = target;
    public void ToggleNoti(bool isOn) => icon.showing = isOn;

    protected override void Build() => this.With(icon = Part<NotifierIcon>());

    protected override void Awake()
    {
        foreach (var kind in Tables.Noti.Get(notiID)?.kinds ?? []) notiCons.Add(kind.ToString(), false);
        CheckStatusChange();
    }

    protected override void OnEnable()
    {
        foreach (var kind in notiCons.Keys.ToArray())
        {
            NotiMan.AddListen(kind, OnNotiChanged);
            NotiMan.In.CheckNotiCondition(PrimTools.ToEnum<NotiConKind>(kind, ignoreCase: true));
        }
    }

    protected override void OnDisable()
    {
        foreach (var kind in notiCons.Keys) NotiMan.RemoveListen(kind, OnNotiChanged);
    }

    public void OnNotiChanged(NotiInfo noti)
    {
        var kind = noti.kind.ToString();
        if (!notiCons.TryGetValue(kind, out var wasOn))
        {
            Log.to.E("[Noti] 구독안한 노티가 왔어요 {0}", noti.kind);
            return;
        }
        if (wasOn == noti.isOn) return;
        var isMeant = noti.target == target || string.IsNullOrEmpty(noti.isOn ? target : noti.target);
        if (isMeant) notiCons[kind] = noti.isOn;
        CheckStatusChange();
    }

    public void CheckStatusChange() => ToggleNoti(notiCons.ContainsValue(true));
}

/// <summary>A dot with a glow that goes out from it again and again.</summary>
public sealed class NotifierIcon : Component
{
    Image icon, fx;
    bool _showing;

    public bool showing { get => _showing; set => Show(_showing = value); }

    protected override void Build() => this.With(fx = Kit.Ornament("badge_dot"), icon = Kit.Ornament("badge_dot"));

    protected override void OnEnable() => Show(_showing);

    public void Show(bool isOn)
    {
        Tweens.Kill(this);
        (icon.Enabled, fx.Enabled) = (isOn, isOn);
        if (!isOn || !IsActive) return;
        this.Sequence()
            .Interval(1)
            .Append(fx.Object.ScaleTo(1.8f, 0.8f).From(Vector3.One).Ease(Ease.OutQuart))
            .Join(fx.FadeTo(0, 0.8f).From(1).Ease(Ease.InQuart))
            .Loop().Id(this);
    }
}

public static partial class Kit
{
    /// <summary>Stands on the upper right corner of whatever it is put on, and follows the news by itself.</summary>
    public static Noti Noti(string notiID, string target = "") =>
        Part<Noti>(n => (n.notiID, n.target) = (notiID, target)).Free().At(Align.TopRight, 4, 4);
}
