/*
 * Presents the lantern bearer and the team bonuses that help her lantern. Her texts belong to one
 * fixed actor, so Build writes them once; only the bonus table changes, and RefreshUI fills it
 * again.
 */
using LanternMarch.NStat;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>Who the lantern bearer is, and the bonuses that weapons, emblems and rebirths give to her lantern.</summary>
public sealed class Tab_Bringer_Info : Component
{
    readonly Stat_UI bonuses = new Stat_UI_TeamBonus(UserDataMan.data, Logic_UserTeam.In.userTeam);

    Column helps;

    protected override void Build()
    {
        var her = Actor.Get(Hunters.bringer)!;
        this.With(Table(708, gap: 8).With(
            Label($"“{Say(her.characteristicLandID)}”", Theme.Name),
            Area().Height(4),
            Heading(Say("What she does", "하는 일")), Label(Say(her.skillLangID), Theme.Speech),
            Area().Height(4),
            Heading(Say("What helps her lantern", "등불에 보탬이 되는 것"), Say("from weapons, emblems, rebirths", "무기·문장·환생")), helps = Table(708),
            Area().Height(4),
            Heading(Say("The story", "사연")), Label(Say(her.storyLangID), Theme.Speech)));
    }

    public void RefreshUI()
    {
        bonuses.CalculateStat();
        // Only these three stats get through, in the order in which Write gives them. Another
        // lantern bonus would have to be added to this pattern to be seen.
        helps.ShowFigures([.. bonuses.Write().Where(figure => figure.stat is STAT.B_MORE_SOUL or STAT.B_GET_TIME_DOWN or STAT.B_LV_COST_DOWN)]);
    }
}
