/*
 * Lets the player look through the emblems and ask to wear one. The popup's own state is
 * selectedEmblem, the one looked at; Team.curEmblem is the one worn, which this popup changes only
 * by the request in OnButtonDecide. Opening, a press on a slot and the CHANGE_EMBLEM event all
 * lead to Draw, which fills the whole view from these two.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.UITeam;

/// <summary>All emblems, and which one the procession wears. Each one earned helps, worn or not.</summary>
public sealed partial class Popup_TeamEmblem : UIObject
{
    string selectedEmblem = "";

    static TeamInfo Team => UserDataMan.data.teamInfo;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // Must come before Draw, which takes its row from this ID. The popup so opens on the worn
        // emblem.
        selectedEmblem = Team.curEmblem;
        Hear(Constant.EVENT.CHANGE_EMBLEM, Draw);
        Draw();
    }

    void Draw()
    {
        grid.Show(Emblem.Db.data.Values, (Emblem_Slot slot, Emblem.Data emblem) =>
            slot.Show(emblem, emblem.id == selectedEmblem, () => Select(emblem.id)));
        var row = Emblem.Get(selectedEmblem)!;
        (img_emblem.Sprite, txt_name.Text) = (Emblem.GetLargeIcon(row.id), Kit.Say(row.nameLangID));
        txt_own_effect.Text = row.statID == STAT.NONE ? "" : Stat.MakeStatEffectString(row.statID, row.statValue);
        txt_how_to_get.Text = Emblem.GetDescHowToGet(row.id);
        ShowProgress(row);
        var isWorn = row.id == Team.curEmblem;
        btn_decide.Text = isWorn ? Kit.Say("Worn", "달고 있음") : Kit.Say("Wear it", "달기");
        btn_decide.Interactable = !isWorn && EmblemMan.In.HasEmblem(row.id);
    }

    void ShowProgress(Emblem.Data row)
    {
        var (all, earned) = (Emblem.Db.data.Count, Emblem.Db.data.Keys.Count(EmblemMan.In.HasEmblem));
        txt_earned.Text = Kit.Say(
            $"{earned} of {all} earned.\nEach one helps; wearing one is for show.", $"{all}개 중 {earned}개를 얻었어요.\n달지 않아도 힘이 되고, 다는 건 멋이에요.");
        // Appear passes on the state it is given, so for an earned emblem the bar is hidden and
        // nothing below is worked out.
        if (!progress.Appear(!EmblemMan.In.HasEmblem(row.id))) return;
        // The cast in the next step keeps the fraction: 30 of 120 fills the bar to 0.25, where
        // whole numbers would give 0.
        var reached = CondiMan.GetCurValueFromUserData(UserDataMan.data, row.conKind, row.eventNo, row.target);
        (progress.Value, txt_progress.Text) = (reached / (float)row.require, $"{reached} / {row.require}");
    }

    void Select(string emblem)
    {
        selectedEmblem = emblem;
        Draw();
        // Remove is false if the emblem was not marked as new, so only the first look at a new one
        // goes on to update the notifications.
        if (!LocalData.data.gameCache.notiEmblems.Remove(emblem)) return;
        NotiMan.In.ChangeCondition(NotiConKind.emblem, emblem, hasNew: false);
        NotiMan.In.CheckNotiCondition(NotiConKind.emblem);
    }

    void OnButtonDecide()
    {
        Logic_Network.In.RequestEmblemChange(selectedEmblem);
        Close();
    }
}
