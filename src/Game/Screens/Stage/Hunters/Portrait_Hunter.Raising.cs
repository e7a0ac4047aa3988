using LanternMarch.UI;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

// How a hunter's level is raised: by the player, or by itself while that boost (autoLv) runs.
public sealed partial class Portrait_Hunter
{
    const int MostSounds = 3;

    /// <summary>Automatic levels come dozens of times a second, so they are announced together.</summary>
    const float SecondsBetweenNews = 0.6f;

    Routine? autoLvCo, refreshing;
    UI_Level_Up? announcement;
    float _autoLvDelay;
    int gain;
    double toldAt;

    public void OnClickSoulLevelUp() => OnPressingButtonLvUp(btn_repeater.continuousPressCount);
    public void OnPressingButtonLvUp(int pressCount) => InputLevelUp(pressCount < 10 ? 1 : pressCount < 20 ? 10 : 100);

    /// <summary>
    /// Buys so many levels, or as many as the souls are enough for; none while a reply is awaited that may count the same souls.
    /// </summary>
    public void InputLevelUp(int upCount)
    {
        if (!WebLoading.activated) gain += Logic_GameNormalPlay.In.HunterSoulLvUp(GetHunterID(), upCount);
    }

    public void StopAutoLv(bool pause)
    {
        if (pause) autoLvCo?.Stop();
    }

    void _ChangedUserBuff()
    {
        var left = UserBuffMan.In.RemainTime(UserBuff.autoLv);
        autoLvCo?.Stop();
        refreshing?.Stop();
        ShowBoon(left > 0);
        if (left <= 0) return;
        refreshing = StartRoutine(RefreshAfter(left + 1));
        autoLvCo = StartRoutine(RaiseRepeatedly());
    }

    IEnumerator<Wait> RefreshAfter(int seconds)
    {
        yield return Wait.Seconds(seconds);
        _ChangedUserBuff();
    }

    IEnumerator<Wait> RaiseRepeatedly()
    {
        yield return Wait.Seconds(_autoLvDelay);
        while (true)
        {
            InputLevelUp(10);
            yield return Wait.Seconds(_autoLvDelay + 0.025f);
        }
    }

    void TellGain()
    {
        if (gain == 0 || autoLvCo is { IsRunning: true } && Time.Now < toldAt + SecondsBetweenNews) return;
        _Effect_LevelUp(gain);
        (gain, toldAt) = (0, Time.Now);
    }

    void _Effect_LevelUp(int count)
    {
        announcement?.RecycleFor(this);
        announcement = PoolObjectFactory.Pop<UI_Level_Up>(Constant.POOL_OBJECT.UI_LEVEL_UP, Battle.StageMan.In.uiFxHolder!);
        announcement.Owner = this;
        announcement.SetText(Say(40010, count));
        announcement.SetPosition(Object.Position);
        SoundMan.In.PlaySfx(SoundId.LevelUp, MostSounds, doLoop: false);
        Frame.ShineOnce();
        var isByHand = autoLvCo is not { IsRunning: true };
        if (isByHand && Logic_UserTeam.In.userTeam.inBattles.GetValueOrDefault(GetHunterID()) is Battle.Actor hunter) hunter.stage.PlayFxRaised();
    }
}
