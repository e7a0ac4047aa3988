using LanternMarch.Gift;
using LanternMarch.Tables;
using static LanternMarch.Tables.ItemBox;
using WeaponGrade = LanternMarch.Tables.WeaponGrade;

namespace LanternMarch.Content.Checks;

/// <summary>Boxes, what they hold, and where they come from.</summary>
static class BoxRules
{
    public static IEnumerable<Fault> EveryBoxHasAKindAndALook(WrittenTables t) => t.Rows<ItemBox.Data>()
        .Where(row => row.Data.GetList(Keyword.boxInfo) == null || row.Data.GetList(Keyword.desc) == null)
        .Select(row => row.Wrong("needs a boxInfo and a desc"));

    public static IEnumerable<Fault> SpecialBoxesHaveASecondLine(WrittenTables t) => t.Rows<ItemBox.Data>()
        .Where(row => row.Data.GetBoxInfo() is { kind: "00", type: not "01" } or { kind: "06" } && row.Data.GetList(Keyword.desc)?.Count < 2)
        .Select(row => row.Wrong("needs a second desc: a stage box's tag, or what a sacrifice box gives"));

    public static IEnumerable<Fault> EveryGradeOfStageBoxesHasItsNormalBox(WrittenTables t) => t.Demand(TableKind.ItemBox,
        t.Rows<ItemBox.Data>().Select(row => row.Data.GetBoxInfo()).Where(info => info?.kind == "00")
            .Select(info => "0001" + info!.grade).Distinct());

    public static IEnumerable<Fault> StageBoxesCanBeDrawnOpen(WrittenTables t, DrawnPictures pictures) => t.Rows<ItemBox.Data>()
        .Where(row => row.Data.GetBoxInfo() is { kind: "00", type: "01" } && !pictures.HasSprite("Items", row.Data.GetBoxSpriteName() + "_Open"))
        .Select(row => row.Wrong($"the atlas Items has no sprite \"{row.Data.GetBoxSpriteName()}_Open\""));

    public static IEnumerable<Fault> NoBoxHoldsItself(WrittenTables t)
    {
        var inner = t.Rows<ItemBox.Data>().ToDictionary(row => row.Key, row => Entries<ItemBox.Box>(row.Data).Select(box => box.id).ToList());
        bool Leads(string from, string to, HashSet<string> seen) => seen.Add(from)
            && inner.GetValueOrDefault(from, []).Exists(id => id == to || Leads(id, to, seen));
        return t.Rows<ItemBox.Data>().Where(row => Leads(row.Key, row.Key, []))
            .Select(row => row.Wrong("holds itself, so it can't be opened"));
    }

    public static IEnumerable<Fault> DrawsHaveAWeightAndACountForEachThing(WrittenTables t) =>
        from row in t.Rows<ItemBox.Data>()
        from pick in Entries<RandPick>(row.Data)
        where pick.rates.Sum() != 1000 || pick.rates.Length != pick.ids.Length || pick.counts.Length != pick.ids.Length || pick.pickCount < 1
        select row.Wrong($"randPick: {pick.ids.Length} ids need as many counts and rates, and the rates make 1000 (now {pick.rates.Sum()})");

    public static IEnumerable<Fault> WeaponDrawsAreOfOneLength(WrittenTables t) =>
        from row in t.Rows<ItemBox.Data>()
        from rand in Entries<WeaponRand>(row.Data)
        where rand.rate.Length > WeaponGrade.MAX_GRADE || rand.pickMin.Length != rand.rate.Length || rand.pickMax.Length != rand.rate.Length
        select row.Wrong("weaponRand: rate, pickMin and pickMax have one number for each grade from the first");

    public static IEnumerable<Fault> RangesAreOneNumberOrTwo(WrittenTables t) =>
        from row in t.Rows<ItemBox.Data>()
        from range in Entries<Counted>(row.Data).Select(entry => entry.range)
            .Concat(Entries<ItemBox.WeaponGrade>(row.Data).Select(entry => entry.range))
        where range is not ([> 0] or [var _, var _]) || range[0] > range[^1]
        select row.Wrong($"range [{string.Join(", ", range)}]: a number, or the least and the most");

    public static IEnumerable<Fault> GiftsAreBoxes(WrittenTables t) => t.Demand(TableKind.ItemBox,
    [
        MsgTemplate.FIRST_LOGIN, MsgTemplate.FIRST_SAM,
        .. StepsOf(Kind.dailyLogin, t.Rules.giftDailyLoginStep),
        .. StepsOf(Kind.present, t.Rules.giftPresentTime.Length),
        .. StepsOf(Kind.hourlyLogin, t.Rules.giftHourlyLoginStart.Length),
        .. t.Rules.giftPaybackAmount.Select(MsgTemplate.GetPaybackMailId),
    ]);

    public static IEnumerable<Fault> AttendanceBoxesHoldThreeThingsOrMore(WrittenTables t) => t.Rows<ItemBox.Data>()
        .Where(row => row.Key.StartsWith(nameof(Kind.dailyLogin), StringComparison.Ordinal) && CountThings(row.Data) < 3)
        .Select(row => row.Wrong($"holds {CountThings(row.Data)}: the attendance book shows 3 things or more"));

    public static IEnumerable<Fault> DropBandsFitTheirInterval(WrittenTables t)
    {
        foreach (var row in t.Rows<ItemBoxDrop.Data[]>(TableKind.ItemBoxDrop))
        {
            var interval = row.Data[0].start;
            foreach (var band in row.Data)
                if (band.start % interval != 0 || band.end % interval != 0 || band.end < band.start)
                    yield return row.Wrong($"the band {band.start} to {band.end}: both are multiples of the first start {interval}");
            foreach (var (band, next) in row.Data.Pairs())
                if (next.start != band.end + interval)
                    yield return row.Wrong($"the band from {next.start}: {band.end + interval} follows the one before");
        }
    }

    public static IEnumerable<Fault> DropsHaveAWeightForEachBoxOfTheirHells(WrittenTables t) =>
        from row in t.Rows<ItemBoxDrop.Data[]>(TableKind.ItemBoxDrop)
        from theme in t.Rows<Themes.Data>()
        where theme.Data.elite == (row.Key == "elite")
        from band in row.Data
        where band.rates.Length != theme.Data.boxIds.Length
        select row.Wrong($"{band.rates.Length} rates from stage {band.start} on: {theme.Key} has {theme.Data.boxIds.Length} boxIds");

    internal static IEnumerable<string> StepsOf(Kind gift, int count) => Enumerable.Range(0, count).Select(i => DataCount.MakeRewardId(gift, i));

    internal static int CountThings(ItemBox.Data box) =>
        box.Where(list => list.Key is not (Keyword.boxInfo or Keyword.desc)).Sum(list => list.Value.Count);

    static IEnumerable<T> Entries<T>(ItemBox.Data box) where T : Entry => box.Values.SelectMany(list => list).OfType<T>();
}
