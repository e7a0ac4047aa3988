using System.Globalization;
using LanternMarch.Tables;
using static LanternMarch.Tables.GuideQuestTemplate;

namespace LanternMarch.Content.Checks;

static class GuideRules
{
    /// <summary>An icon's name may have placeholders, of which only that of the target is filled.</summary>
    public static IEnumerable<Fault> GuideQuestsHaveAnIcon(WrittenTables t, DrawnPictures pictures) =>
        from quest in t.Rows<Quest.Data>()
        join template in t.Rows<GuideQuestTemplate.Data>() on quest.Data.templateId equals template.Key
        let icon = string.Format(CultureInfo.InvariantCulture, template.Data.icon,
            [.. template.Data.msgParams.Select(param => param == ParamKind.target ? quest.Data.target : "")])
        where !pictures.HasSprite("GuideQuestIcons", icon)
        select quest.Wrong($"the atlas GuideQuestIcons has no sprite \"{icon}\"");
}
