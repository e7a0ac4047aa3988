/*
 * Compares how many placeholders a Lang text has with how many arguments the game passes for the
 * field that refers to it. EveryPlaceIsFilled looks up the text of each spot whose LeadsTo is a
 * TextIdAttribute, CountPlaces reads the text and CountFilled judges the record and field. A fault
 * arises when the text asks for more than is filled; spare arguments are accepted.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>Placeholders like {0} in a text: the code that shows it must fill them all, or players read braces.</summary>
static partial class PlaceRules
{
    public static IEnumerable<Fault> EveryPlaceIsFilled(WrittenTables t)
    {
        // Takes the first entry of each Lang row, so a row needs at least one. An id without a row
        // becomes "" below, has no places and passes here.
        var texts = t.Rows<string[]>(TableKind.Lang).ToDictionary(row => row.Key, row => row.Data[0]);
        return
            from spot in t.Spots
            where spot.LeadsTo is TextIdAttribute
            let text = texts.GetValueOrDefault(Convert.ToString(spot.Value, CultureInfo.InvariantCulture)!, "")
            where CountPlaces(text) > CountFilled(spot)
            select spot.Wrong($"\"{text}\": {CountFilled(spot)} of its places are filled here");
    }

    /// <summary>
    /// A field without an arm counts as 0 filled, so any placeholder in its text is a fault. When
    /// code begins to fill a text, add its arm here.
    /// </summary>
    static int CountFilled(Spot spot) => (spot.Record, spot.Field) switch
    {
        (Quest.Data quest, nameof(Quest.Data.nameID)) => quest.targetNameID == 0 ? 0 : 1,
        (GuideQuestTemplate.Data guide, nameof(GuideQuestTemplate.Data.msg)) => guide.msgParams.Length,
        (GuideQuestTemplate.Data guide, nameof(GuideQuestTemplate.Data.explain)) => guide.expParams.Length,
        (Unlock.Data, nameof(Unlock.Data.conditionDesc)) => 1,
        (Emblem.Data { conKind: ConditionKind.samLv or ConditionKind.stage }, nameof(Emblem.Data.getDescID)) => 2,
        (Emblem.Data { conKind: ConditionKind.sam or ConditionKind.teamRank }, nameof(Emblem.Data.getDescID)) => 1,
        (Stat.Data, nameof(Stat.Data.skillnameId)) => 1,
        (Stat.Data stat, nameof(Stat.Data.effectId)) => stat.skillStartVals.Length,
        (MsgTemplate.Data { id: "pvpRank" }, nameof(MsgTemplate.Data.contents)) => 2,
        (MsgTemplate.Data mail, nameof(MsgTemplate.Data.title)) => mail.id.StartsWith("payback", StringComparison.Ordinal) ? 1 : 0,
        _ => 0,
    };

    /// <summary>
    /// The highest index plus one, not the number of matches: "{0} of {2}" gives 3, a text without
    /// places 0.
    /// </summary>
    static int CountPlaces(string text) => Place().Matches(text)
        .Select(place => int.Parse(place.Groups[1].ValueSpan, CultureInfo.InvariantCulture) + 1).DefaultIfEmpty().Max();

    [GeneratedRegex(@"\{(\d+)")]
    private static partial Regex Place();
}
