using LanternMarch.UserData;
using static LanternMarch.UI.Kit;

namespace LanternMarch;

/// <summary>
/// Tells what helps a march that falls back: on the first way down at each stage that was too much, later only when it falls on and on.
/// </summary>
sealed class Setback
{
    const int OnAndOn = 3;

    int lastStage, defeats;

    static UserDataCore Record => UserDataMan.data;

    public void End() => defeats = 0;

    public void Tell(int stage)
    {
        defeats++;
        if (Record.playInfo.totalSamCount > 0 ? defeats != OnAndOn : stage == lastStage) return;
        lastStage = stage;
        UIID.Pop_NoticeSlideBar.Open(WhatHelps());
    }

    static string WhatHelps() =>
        Record.stageInfo.IsSamPossibleStage(0) ? Say("Driven back. Be reborn: what they reached counts.", "밀려났어요. 환생하면 온 만큼 쳐 드립니다.")
        : Logic_Fever.In.state == Logic_Fever.FeverState.Full ? Say("Driven back. The Blaze is full: light it.", "밀려났어요. 불꽃이 가득 찼으니 켜 보세요.")
        : Say("Driven back. Levels help, and sharper weapons.", "밀려났어요. 레벨을 올리고 무기를 갈아 보세요.");
}
