using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>Says where the march is, and how far it ever came or what would get it on. Each stage types it anew.</summary>
public sealed class StageChecker : Component, IPaintScope
{
    const float TypingSeconds = 0.6f;

    Label stageNo, stageRecord;
    Image themeIcon;
    Help help;

    protected override void Build() => this.Size(380, 84).With(
        Ornament("toast_bar").Dock(Align.Top, 48),
        Row(gap: 8).At(Align.Top, 0, 8).With(themeIcon = Picture(null, 28), stageNo = Label("", Theme.Heading)),
        stageRecord = Label("", Theme.Text.In(Theme.Bone).Inked()).At(Align.Top, 0, 53));

    protected override void OnEnable()
    {
        this.Hear(Constant.EVENT.STAGE_START, Refresh);
        this.Hear<Logic_Fever.FeverState>(Constant.EVENT.FEVER_STATE_CHANGE, _ => LookAgain());
        this.Hear(Constant.EVENT.REFRESH_UI, () =>
        {
            if (help == Help.Newcomer) LookAgain();
        });
        Refresh();
    }

    /// <summary>Whoever has followed an advice needs it no more.</summary>
    void LookAgain()
    {
        if (Logic_GameNormalPlay.In.WhatHelps != help) ShowSecondInfo(UserDataMan.data.stageInfo);
    }

    /// <summary>What answers a press is written in the same place.</summary>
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
        ShowSecondInfo(info);
        Type(stageNo, $"{info.GetThemeName()}: {info.stage}").OnDone(() => themeIcon.FadeTo(1, 0.3f));
    }

    public void StopAni()
    {
        Tweens.Kill(stageNo);
        Tweens.Kill(stageRecord);
        Tweens.Kill(themeIcon);
    }

    /// <summary>How far the march ever came, or what would get it on.</summary>
    void ShowSecondInfo(StageInfo info)
    {
        help = Logic_GameNormalPlay.In.WhatHelps;
        stageRecord.Colour = help == Help.None ? Theme.Bone : Theme.Lantern;
        Tweens.Kill(stageRecord);
        Type(stageRecord, Advise(help) ?? MakeSecondInfoText(info.stage, info.GetMaxStage()));
    }

    /// <summary>Each letter in its place from the start: a line that grows from its middle trembles.</summary>
    static Tween Type(Label line, string text)
    {
        line.Text = text;
        line.Aligned(Align.Left).Width(line.Measure(0));
        return line.TypeText(text, TypingSeconds).Ease(Ease.OutQuart);
    }

    static string? Advise(Help help) => help switch
    {
        Help.Rebirth => Say("Too hard here? Be reborn: every stage counts.", "여기서 막히나요? 환생하면 온 만큼 쳐 드려요."),
        Help.Blaze => Say("Driven back. The Blaze is full: light it.", "밀려났어요. 불꽃이 가득 찼으니 피워 보세요."),
        Help.Hunters => Say("Driven back. A weapon or a skill can be raised.", "밀려났어요. 올릴 수 있는 무기나 기술이 있어요."),
        Help.Levels => Say("Driven back. Raise them: press a portrait and hold.", "밀려났어요. 초상화를 꾹 눌러 레벨을 올리세요."),
        Help.Patience => Say("Driven back. Each try brings souls, and souls make them stronger.", "밀려났어요. 부딪칠 때마다 영혼이 모이고, 그만큼 강해져요."),
        Help.Newcomer => Say("Somebody is still at level 1: press that portrait and hold.", "아직 레벨 1인 사냥꾼이 있어요. 초상화를 꾹 눌러 키워 주세요."),
        _ => null,
    };

    /// <summary>On the first way down there is no record yet.</summary>
    public string MakeSecondInfoText(int curStage, int maxStage) =>
        maxStage == 0 ? "" : maxStage < curStage ? Say(30012, curStage - maxStage) : Say(30011, maxStage);
}
