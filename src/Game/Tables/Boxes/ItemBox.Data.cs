using System.Collections.Immutable;
using System.Text.Json;

namespace LanternMarch.Tables;

public sealed partial class ItemBox
{
    public enum Keyword
    {
        NONE = 0,
        boxInfo = 1,
        box = 2,
        hunter = 3,
        weaponRand = 4,
        weaponGrade = 5,
        weapon = 6,
        sacrifice = 7,
        asset = 8,
        bigset = 9,
        ticket = 10,
        desc = 11,
        randPick = 12,
    }

    // What each keyword's list holds, in the order of their numbers.
    static readonly ImmutableArray<Type> types =
    [
        typeof(Entry), typeof(BoxInfo), typeof(Box), typeof(Hunter), typeof(WeaponRand), typeof(WeaponGrade), typeof(Weapon),
        typeof(Sacrifice), typeof(Asset), typeof(Bigset), typeof(Ticket), typeof(Desc), typeof(RandPick),
    ];

    /// <summary>Which list holds entries of this type; NONE for what is no entry, which is logged.</summary>
    public static Keyword GetKeyword(Type type)
    {
        var keyword = types.IndexOf(type);
        if (keyword > 0) return (Keyword)keyword;
        LogEx.E(Log.Table, "Cannot convert keyword from Type : " + type.Name);
        return Keyword.NONE;
    }

    /// <summary>What a keyword's list holds; null for no keyword.</summary>
    public static Type? GetType(Keyword key) => key == Keyword.NONE ? null : PrimTools.GetSafe(types, (int)key);

    /// <summary>A box's lists, in the order in which they are opened.</summary>
    public sealed class Data : Dictionary<Keyword, List<Entry>>, IReadsItself
    {
        public void Add(Entry entry)
        {
            var keyword = GetKeyword(entry.GetType());
            TryAdd(keyword, []);
            this[keyword].Add(entry);
        }

        public IReadOnlyList<Entry>? GetList(Keyword key) => this.GetValueOrDefault(key);
        public IEnumerable<T>? GetList<T>() where T : Entry => GetList(GetKeyword(typeof(T)))?.Cast<T>();

        /// <summary>The box must have such a list.</summary>
        public void ForEach<T>(Action<T> callback) where T : Entry
        {
            foreach (var entry in GetList<T>()!) callback(entry);
        }

        /// <summary>Null if the box has no such list; fails past the end of one.</summary>
        public T? GetItem<T>(int idx) where T : Entry => (T?)GetList(GetKeyword(typeof(T)))?[idx];

        public BoxInfo? GetBoxInfo() => GetItem<BoxInfo>(0);
        public RandPick? GetRandPickInfo() => GetItem<RandPick>(0);
        public Desc? GetDesc(int idx) => GetItem<Desc>(idx);
        public string GetBoxSpriteName() => GetDesc(0)?.sprite ?? "";

        // All three look into the boxes in the box as well.
        public bool HasKeyWord(Keyword keyword) => Has(box => box.ContainsKey(keyword));
        public bool HasTicket(TicketKind kind) => Has(box => box.Lists<Ticket>(kind.ToString()));
        public bool HasBigset(BigsetKind kind) => Has(box => box.Lists<Bigset>(kind.ToString()));

        /// <summary>Opens the box so many times into the bag. Weapons come for the given hunters, who must be fighters.</summary>
        public void Unpack(RewardBox res, int count, IReadOnlyList<string> ownHunters)
        {
            for (; count > 0; count--)
                foreach (var list in Values)
                    foreach (var entry in list) entry.Unpack(res, ownHunters);
        }

        void IReadsItself.Read(ref Utf8JsonReader reader, TableReader tables)
        {
            while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
            {
                var keyword = PrimTools.ToEnum(reader.GetString(), Keyword.NONE, ignoreCase: false);
                if (ItemBox.GetType(keyword) is not { } type) throw new JsonException($"A box has no list \"{reader.GetString()}\".");
                reader.Read();
                Add(keyword, []);
                tables.ReadItems(ref reader, this[keyword], type);
            }
        }

        bool Has(Predicate<Data> test) =>
            test(this) || (GetList<Box>() ?? []).Any(inner => ItemBox.Get(inner.id).Has(test));

        bool Lists<T>(string id) where T : Currency => (GetList<T>() ?? []).Any(entry => entry.id == id);
    }
}
