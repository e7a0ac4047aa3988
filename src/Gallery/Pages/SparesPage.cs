/*
 * Shows a notice box, a letter and a quest popup side by side on one canvas, filled by hand for a
 * player who owns everything.
 */
using LanternMarch.UI;
using LanternMarch.UIQuest;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Gallery;

/// <summary>Parts that wait for a screen.</summary>
static class SparesPage
{
    [Page("spares")]
    internal static void Build()
    {
        Players.OwnerOfEverything();
        ReceptionElement letter;
        QuestClearPop quest;
        new SceneObject("Canvas").Add<Canvas>().With(Row(gap: 40).At(Align.Centre).With(
            Column(gap: 40).With(Part<NoticeBox>().Size(520, 160), letter = Part<ReceptionElement>()),
            quest = Part<QuestClearPop>().Size(570, 300)));
        // The first slot is read after this call, and needs the letters that OwnerOfEverything
        // wrote.
        UIData.MailBox.In.SetData(null);
        letter.SetData(UIData.MailBox.Db.slots[0]);
        (quest.imgItem.Sprite, quest.tmpCount.Text) = (Kit.Sprite("icon_jewel"), "x 10");
    }
}
