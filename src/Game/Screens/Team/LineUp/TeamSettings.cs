/*
 * Defines the concrete line-up screens by what each gives to TeamSetting: a rule, the name of the
 * set, the hell or ground, and the buttons. The two march teams are stored under their hell, so
 * set serves as Hell too and brings in the weakness marks. The fight teams are stored under their
 * kind and leave Hell null. OnOpen asks FindSet first, and drawing and saving then work on its
 * result.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITeam;

/// <summary>The team that marches in the present hell.</summary>
public sealed class Popup_TeamSetting() : TeamSetting(new(Hunters.CollectIntroHunters, HasBringer: true, "teamSettingStage"))
{
    protected override string Hell => set;
    protected override TextButton[] Buttons => [PrimaryButton(Say("March with these", "이대로 행군"), OnButtonDecideTeamSetting)];

    protected override string FindSet(object? param) => UserDataMan.data.stageInfo.theme;

    void OnButtonDecideTeamSetting()
    {
        // Decide compares the hunters without regard to order and is false if they are already
        // stored, so the notice comes only when a request was sent.
        if (Decide()) UIID.Pop_NoticeAlert.Open(Say(80010));
        Close();
    }
}

/// <summary>The team for the hell that the player has chosen, and the start of the march there.</summary>
public sealed class Pop_TeamSettingTheme() : TeamSetting(new(() => Hunters.CollectInitHunters(combatOnly: false), HasBringer: true))
{
    protected override string Hell => set;
    /// <summary>
    /// The first button saves and leaves the screen open; the second saves and starts the march.
    /// </summary>
    protected override TextButton[] Buttons =>
    [
        SecondaryButton(Say("Keep this line-up", "이대로 저장"), () => Decide()),
        PrimaryButton(Say("Depart", "출발"), OnBtnDeparture),
    ];

    /// <summary>
    /// The screen must be opened with the ID of a hell, as a string.
    /// </summary>
    protected override string FindSet(object? param) => (string)param!;

    protected override void Draw()
    {
        base.Draw();
        // Set here and not in Build, because the hell is known only after opening.
        Title = Say(Themes.Get(set)!.nameLang);
    }

    void OnBtnDeparture()
    {
        // The team request goes out before the start request. The result is ignored, since an
        // unchanged team departs as well.
        Decide();
        Logic_Network.In.RequestThemeStart(set);
    }
}

/// <summary>A team that fights elsewhere than on the march.</summary>
public abstract class FightTeamSetting(HPresets.Kind team, string guideReport)
    : TeamSetting(new(() => Hunters.CollectInitHunters(combatOnly: true), HasBringer: false, guideReport))
{
    protected override TextButton[] Buttons => [PrimaryButton(Say("Fight with these", "이대로 싸우기"), OnButtonDecideTeamSetting)];

    protected override string FindSet(object? param) => team.ToString();

    void OnButtonDecideTeamSetting()
    {
        Decide();
        // Sent even if the team stayed the same.
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_SCROLLVIEW);
        Close();
    }
}

/// <summary>The team for the Sunken Temple.</summary>
public sealed class Pop_TeamSettingDun() : FightTeamSetting(HPresets.Kind.dun, "teamSettingDun")
{
    protected override string Ground => "dungeon";
}

/// <summary>The team for duels.</summary>
public sealed class Pop_TeamSettingPvp() : FightTeamSetting(HPresets.Kind.pvp, "teamSettingPvp")
{
    protected override string Ground => "duel";
}
