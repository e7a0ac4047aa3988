using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>Says where the march is, and how far it ever came. Each stage types it anew.</summary>
public sealed class StageChecker : Component, IPaintScope
{
    const float TypingSeconds = 0.6f;

    Label stageNo, stageRecord;
    Image themeIcon;

    protected override void Build() => this.Size(380, 84).With(
        Ornament("toast_bar").Dock(Align.Top, 48),
        Row(gap: 8).At(Align.Top, 0, 8).With(themeIcon = Picture(null, 28), stageNo = Label("", Theme.Heading)),
        stageRecord = Label("", Theme.Text.In(Theme.Bone).Inked()).At(Align.Top, 0, 53));

    protected override void OnEnable()
    {
        this.Hear(Constant.EVENT.STAGE_START, Refresh);
        Refresh();
    }

    /// <summary>Hidden while the answer to a press shows in the same place.</summary>
    public void Enter(Painter painter)
    {
        if (ShortMsg.activated || Turn.IsTakenBy(Importance.Answer)) painter.State.Alpha = 0;
    }

    public void Refresh()
    {
        StopAni();
        var info = UserDataMan.data.stageInfo;
        themeIcon.Sprite = info.GetThemeIcon();
        themeIcon.SetAlpha(0);
        Type(stageRecord, MakeSecondInfoText(info.stage, info.GetMaxStage()));
        Type(stageNo, $"{info.GetThemeName()}: {info.stage}").OnDone(() => themeIcon.FadeTo(1, 0.3f));
    }

    public void StopAni()
    {
        Tweens.Kill(stageNo);
        Tweens.Kill(stageRecord);
        Tweens.Kill(themeIcon);
    }

    /// <summary>Each letter in its place from the start: a line that grows from its middle trembles.</summary>
    static Tween Type(Label line, string text)
    {
        line.Text = text;
        line.Aligned(Align.Left).Width(line.Measure(0));
        return line.TypeText(text, TypingSeconds).Ease(Ease.OutQuart);
    }

    public string MakeSecondInfoText(int curStage, int maxStage) =>
        maxStage < curStage ? Say(30012, curStage - maxStage) : Say(30011, maxStage);
}
