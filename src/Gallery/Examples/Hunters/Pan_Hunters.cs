/*
 * Shows one hunter at a time, with name, rebirths and base stats, above a roster to choose from.
 * OnOpen picks the remembered hunter and calls Select, which redraws the page; each face in the
 * roster calls Select again. The choice lives in hunter while the page is open and goes back to
 * the model in OnClose.
 */
using LanternMarch.NStat;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

/// <summary>A page that fills the window: who marches along, and what each is worth by nature. It opens where the player left it.</summary>
sealed partial class Pan_Hunters : UIObject
{
    readonly Stat_UI_HunterBase stats = new();
    string hunter = "";

    UI.Models.Hunters Model => GetModel<UI.Models.Hunters>()!;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        jewels.Show(UserDataMan.data.asset.jewel);
        essence.Show(UserDataMan.data.bigset.essence);
        Select(Model.selectedHunter == "" ? "darkKnight" : Model.selectedHunter);
    }

    public override void OnClose()
    {
        Model.selectedHunter = hunter;
        base.OnClose();
    }

    /// <summary>
    /// The id must be in the actor table. hunter is set first because the roster compares each face
    /// with it.
    /// </summary>
    void Select(string id)
    {
        hunter = id;
        figure.Show(id, scale: 1.9f);
        name.Text = StringTools.ToLang(Actor.Get(id)!.nameLangID);
        rebirths.Level = UserDataMan.data.hunters.GetSamsaraLv(id);
        // Has to come before the facts are shown, since their rows read stats.stats.
        stats.CalculateStat(id);
        facts.Show(UIStat.GetDatasWithType(UISTAT.HunterBaseStat), (Fact fact, UIStat.Data row) =>
            fact.Show(StringTools.ToLang(row.nameLangID), UIStat.MakeStatDataWithUnit(stats.stats[row.statID], row.id)));
        roster.Show(Hunters.CollectAllHunters(combatOnly: false), (HunterFace face, string one) =>
            face.Show(one, isChosen: one == hunter, () => Select(one)));
    }

    void Strike() => figure.Render.PlayAnimation("attack_01", false, figure.StandAtEase);
}
