using System.Globalization;

namespace LanternMarch.Tables;

/// <summary>The texts of guide quests, with places {0}, {1} and so on that each quest fills.</summary>
public sealed class GuideQuestTemplate : TableBase<GuideQuestTemplate, GuideQuestTemplate.DataSet>
{
    /// <summary>What fills a place: the target's name, the number asked for, the second target, the weapon's or the skill's name.</summary>
    public enum ParamKind { target = 0, req = 1, sub = 2, weaponN = 3, skillN = 4 }

    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        public string id = "";
        [TextId] public int title;

        /// <summary>A text, and what fills its places {0}, {1} and so on.</summary>
        [TextId] public int msg;
        public ParamKind[] msgParams = [];

        /// <summary>A sprite's name with the places of msg, where only the target's id is filled in.</summary>
        public string icon = "";

        [TextId] public int explain;
        public ParamKind[] expParams = [];
    }

    public static Data? Get(string id) => Find(Db.data, id, "Wrong ID {0}");

    public static string GetMsgWithParam(Quest.Data quest, int step) =>
        Get(quest.templateId) is { } row ? Fill(row.msg, quest, step, row.msgParams) : "";

    public static string GetExplainWithParam(Quest.Data quest, int step) =>
        Get(quest.templateId) is { } row ? Fill(row.explain, quest, step, row.expParams) : "";

    public static string MakeIconName(Quest.Data quest)
    {
        if (Get(quest.templateId) is not { } row) return "";
        if (row.msgParams.Length == 0) return row.icon;
        object[] ids = [.. row.msgParams.Select(param => param == ParamKind.target ? quest.target : "")];
        return string.Format(CultureInfo.InvariantCulture, row.icon, ids);
    }

    /// <summary>A text for each place.</summary>
    public static string[] MakeStringWithParam(Quest.Data quest, int step, ParamKind[] @params) =>
        [.. @params.Select(param => MakeString(quest, step, param))];

    static string Fill(int text, Quest.Data quest, int step, ParamKind[] @params) => @params.Length == 0
        ? StringTools.ToLang(text)
        : StringTools.ToLangForm(text, MakeStringWithParam(quest, step, @params));

    static string MakeString(Quest.Data quest, int step, ParamKind param) => param switch
    {
        ParamKind.target => $"<color=yellow>{StringTools.ToLang(quest.targetNameID)}</color>",
        ParamKind.req => $"<color=#F37708>{quest.GetRequire(step)}</color>",
        ParamKind.sub => StringTools.ToLang(quest.subtargetNameId),
        ParamKind.weaponN => Weapon.Get(quest.target) is { } weapon ? StringTools.ToLang(weapon.nameLangID) : "",
        ParamKind.skillN => Skill.GetSkillName(quest.target),
        _ => "",
    };
}
