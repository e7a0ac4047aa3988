/*
 * Gives rewards by repeated weighted draws over parallel lists. Unpack draws an index, and Give
 * routes the id at that place by its kind: a grade key goes on to PickWeapons, another known id
 * straight into the bag. GetKind settles what an id means for drawing, name, picture and content
 * check alike, so a new id has to be entered there.
 */
namespace LanternMarch.Tables;

public sealed partial class ItemBox
{
    /// <summary>Draws some of many things by their weights.</summary>
    public sealed class RandPick : Entry, IHasReferences
    {
        /// <summary>
        /// Place i belongs with ids[i] and counts[i], so the three lists must keep the same length
        /// and order.
        /// </summary>
        public int[] rates = [];

        /// <summary>Currencies, or w1 to w6 for any weapon of that grade.</summary>
        public string[] ids = [];
        public int[] counts = [];

        /// <summary>How many are drawn.</summary>
        public int pickCount;

        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters)
        {
            // Each draw uses the full weights again, so one entry can come up twice; a negative
            // index gives nothing for that turn.
            for (var n = 0; n < pickCount; n++)
                if (Rands.WeightedRandomIdx(rates) is >= 0 and var i) Give(res, ids[i], counts[i], ownHunters);
        }

        internal override void AddRefUserDatas(ISet<string> refs)
        {
            // Names all four kinds that GetKind can return, whatever this row's ids are; a further
            // kind there must be added here.
            foreach (var kind in new[] { RewardBox.Kind.weapon, RewardBox.Kind.asset, RewardBox.Kind.bigset, RewardBox.Kind.ticket })
                refs.UnionWith(RewardBox.GetSections(kind));
        }

        internal static string GetName(string id) => GetKind(id) switch
        {
            RewardBox.Kind.weapon => Tables.WeaponGrade.Get(GetGrade(id)) is { } grade ? StringTools.ToLang(grade.nameLangID) : "",
            null => "",
            _ => Assets.Get(id) is { } asset ? StringTools.ToLang(asset.nameLangID) : "",
        };

        /// <summary>A weapon's is the frame of its grade.</summary>
        internal static Sprite? GetPicture(string id) => GetKind(id) switch
        {
            RewardBox.Kind.weapon => DynamicResourceManager.GetWeaponSlotSprite(Tables.WeaponGrade.Get(GetGrade(id))!.caseSpriteName),
            null => null,
            _ => Assets.GetSprite(id),
        };

        static void Give(RewardBox res, string id, int count, IReadOnlyList<string> ownHunters)
        {
            switch (GetKind(id))
            {
                case null: LogEx.E(Log.to, "Wrong Key {0}", id); break;
                case RewardBox.Kind.weapon: PickWeapons(res, GetGrade(id), count, ownHunters); break;
                case { } kind: res.AddItem(kind, id, count); break;
            }
        }

        static RewardBox.Kind? GetKind(string id) => id switch
        {
            "w1" or "w2" or "w3" or "w4" or "w5" or "w6" => RewardBox.Kind.weapon,
            "jewel" or "samReserve" or "sam5x" or "skullCoin" => RewardBox.Kind.asset,
            "stone" or "stoneCw" or "teamCoin" or "hellCoin" => RewardBox.Kind.bigset,
            "pvp" or "dun" or "dundrop" or "expedit" => RewardBox.Kind.ticket,
            _ => null,
        };

        /// <summary>
        /// Takes the digit after the w: "w3" gives '3' - '0' = 3. Holds only for ids that GetKind
        /// calls weapons.
        /// </summary>
        static int GetGrade(string id) => id[1] - '0';

        /// <summary>
        /// Grade keys are left out, being no rows of Assets; an id of unknown kind stays in and is
        /// looked for there.
        /// </summary>
        IEnumerable<(string field, ReferenceAttribute leadsTo, string id)> IHasReferences.References =>
            ids.Where(id => GetKind(id) != RewardBox.Kind.weapon)
                .Select(id => (nameof(ids), (ReferenceAttribute)new RowOfAttribute(TableKind.Assets), id));
    }
}
