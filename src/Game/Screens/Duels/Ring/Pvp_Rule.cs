/*
 * Explains the ring in five short rules, each with a picture, a heading and a text in English and
 * Korean. The length of a fight, the points for a win and the hour of the reading come from the
 * game's tables and constants, so those follow a change there; the other figures are written into
 * the sentences and must be kept in step by hand.
 */
using LanternMarch.Tables;
using LanternMarch.UIStage;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIPvp;

/// <summary>The rules of the ring, as the tiger reads them out.</summary>
public sealed class Pvp_Rule : PanelPage
{
    protected override void Build()
    {
        base.Build();
        // The table must have a row for a win, because its points are quoted below.
        var (seconds, win) = (Rules.Db.data.pvpBattleTime, PvpSingleReward.Get(nameof(PvpResultType.win))!);
        // The hour is fixed in UTC and converted to the player's own clock. Only hours and minutes
        // are printed, so it does not matter whether today's reading is already over.
        var reading = Time.UtcNow.Date.AddHours(TimeTools.UTC_MIDNIGHT_KR).ToLocalTime();
        Explain("duel", Say("The tiger's rules", "호랑이의 규칙"),
            Rule(Sprite("icon_duel"), Say("Fighting", "싸움"), Say(
                $"Whoever still has somebody standing has won. If both do after {seconds} seconds, it is a draw. I dislike draws.",
                $"한 명이라도 서 있는 쪽이 이깁니다. {seconds}초가 지나도 양쪽 다 서 있으면 비긴 겁니다. 저는 비기는 게 싫습니다.")),
            Rule(Sprite("icon_bolt"), Say("Skills", "기술"), Say(
                "The gauge fills with time and with every blow you take. A third of it pays for one skill. Press a card that glows.",
                "게이지는 가만히 있어도 차고 맞아도 찹니다. 한 칸이 찰 때마다 기술을 한 번 쓸 수 있습니다. 빛나는 카드를 누르십시오.")),
            Rule(Sprite("icon_ranking"), Say("Points", "점수"), Say(
                $"A win brings {win.point}, and more if you won before. Draws and losses bring a little. I am not a monster.",
                $"이기면 {win.point}점, 연달아 이기면 더 드립니다. 비기거나 져도 조금은 드립니다. 저도 매정하진 않습니다.")),
            Rule(Sprite("icon_quest"), Say("The list", "순위"), Say(
                $"Every day at {reading:HH:mm} I read out the list, and every place is paid by letter. For ten minutes before, the ring is closed.",
                $"매일 {reading:HH:mm}에 순위를 부르고 상은 편지로 보냅니다. 그 전 10분 동안은 결투장을 닫습니다.")),
            Rule(Sprite("icon_team"), Say("The week", "한 주"), Say(
                "On Sunday all start anew, among processions of their own lantern rank.",
                "일요일마다 모두 처음부터 시작합니다. 상대는 등불 등급이 비슷한 행렬들입니다.")));
    }
}
