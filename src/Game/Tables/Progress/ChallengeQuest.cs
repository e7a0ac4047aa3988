/*
 * Holds only how a challenge is shown, with rows keyed by id and each id naming a row of Quest,
 * where its steps, requirements and rewards are kept.
 */
namespace LanternMarch.Tables;

/// <summary>How the challenges among the quests look in their list.</summary>
public sealed class ChallengeQuest : TableBase<ChallengeQuest, ChallengeQuest.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        [RowOf(TableKind.Quest)] public string id = "";
        [TextId] public int nameLangID;

        /// <summary>Two lines.</summary>
        [TextId] public int comment_1, comment_2;
        [SpriteIn("challengeQuest")] public string iconName = "";
    }

    public static Data? Get(string id) => Find(Db.data, id);
}
