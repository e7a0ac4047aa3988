using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.UI.Kit;

namespace LanternMarch;

/// <summary>On the first way down, a march that falls back tells what helps: once for each stage that was too much.</summary>
sealed class Setback
{
    int lastStage;

    public void Tell(int stage)
    {
        if (UserDataMan.data.playInfo.totalSamCount > 0 || stage == lastStage) return;
        lastStage = stage;
        UIID.Pop_NoticeSlideBar.Open(WhatHelps());
    }

    static string WhatHelps() =>
        Logic_Fever.In.state == Logic_Fever.FeverState.Full ? Say("Driven back a stage. The Blaze is full: light it.", "한 스테이지 밀려났어요. 불꽃이 가득 찼으니 켜 보세요.")
        : UnlockMan.In.IsUnlocked(Unlock.UnlockID.samsara) ? Say("Driven back a stage. The gate of rebirth is open.", "한 스테이지 밀려났어요. 환생문이 열려 있습니다.")
        : Say("Driven back a stage. Levels help, and sharper weapons.", "한 스테이지 밀려났어요. 레벨을 올리고 무기를 갈아 보세요.");
}
