namespace LanternMarch.Tables;

// The entries that give weapons by their grade.
public sealed partial class ItemBox
{
    public abstract class RandomWeapons : Entry
    {
        /// <summary>The hunters whose weapons can be drawn; empty for all that the player owns.</summary>
        [RowOf(TableKind.Actor)] public string[] hunters = [];

        internal override void AddRefUserDatas(ISet<string> refs) => refs.UnionWith(RewardBox.GetSections(RewardBox.Kind.weapon));
    }

    /// <summary>A chance for each grade, from the first.</summary>
    public sealed class WeaponRand : RandomWeapons
    {
        /// <summary>Percent.</summary>
        public int[] rate = [];

        /// <summary>How many weapons of the grade are drawn then.</summary>
        public int[] pickMin = [], pickMax = [];

        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters)
        {
            var from = MakeTargetHunters(hunters, ownHunters);
            for (var i = 0; i < rate.Length; i++)
                if (Rands.Percent(rate[i])) PickWeapons(res, i + 1, Rands.Range(pickMin[i], pickMax[i]), from);
        }
    }

    public sealed class WeaponGrade : RandomWeapons
    {
        public int grade;

        /// <inheritdoc cref="Counted.range"/>
        public int[] range = [];

        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters) =>
            PickWeapons(res, grade, Draw(range), MakeTargetHunters(hunters, ownHunters));
    }

    // A box made for one hunter serves players who don't own that one yet. Of several, only owned ones count, if there are any.
    static IReadOnlyList<string> MakeTargetHunters(string[] pickable, IReadOnlyList<string> ownHunters)
    {
        if (pickable.Length == 1) return pickable;
        string[] owned = [.. pickable.Where(ownHunters.Contains)];
        return owned.Length > 0 ? owned : ownHunters;
    }

    // Draws so many weapons of a grade; none, if there is no such weapon for any of the hunters.
    static void PickWeapons(RewardBox res, int grade, int count, IReadOnlyList<string> hunters)
    {
        string[] armed = [.. hunters.Where(hunter => Tables.Weapon.GetWeaponsHunterWithGrade(hunter, grade).Count > 0)];
        if (armed.Length == 0)
        {
            LogEx.E(Log.Table, "No hunter to give a weapon of grade {0} for", grade);
            return;
        }
        for (; count > 0; count--)
            res.AddItem(RewardBox.Kind.weapon, Tables.Weapon.GetRandomOwns(Rands.PickOne(armed), grade)!, 1);
    }
}
