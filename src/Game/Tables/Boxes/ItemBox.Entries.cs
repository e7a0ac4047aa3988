using System.Text.Json.Serialization;

namespace LanternMarch.Tables;

public sealed partial class ItemBox
{
    /// <summary>One line of a box's recipe. The list is for those who write the table.</summary>
    [JsonDerivedType(typeof(BoxInfo))]
    [JsonDerivedType(typeof(Box))]
    [JsonDerivedType(typeof(Hunter))]
    [JsonDerivedType(typeof(WeaponRand))]
    [JsonDerivedType(typeof(WeaponGrade))]
    [JsonDerivedType(typeof(Weapon))]
    [JsonDerivedType(typeof(Sacrifice))]
    [JsonDerivedType(typeof(Asset))]
    [JsonDerivedType(typeof(Bigset))]
    [JsonDerivedType(typeof(Ticket))]
    [JsonDerivedType(typeof(Desc))]
    [JsonDerivedType(typeof(RandPick))]
    public abstract class Entry
    {
        internal virtual void Unpack(RewardBox res, IReadOnlyList<string> ownHunters)
        {
        }

        internal virtual void AddRefUserDatas(ISet<string> refs)
        {
        }
    }

    public sealed class BoxInfo : Entry
    {
        /// <summary>Two characters each: 00 is a stage box, and 01 among those the usual weapon box of its grade.</summary>
        public string kind = "", type = "";
        public string grade = "";

        /// <summary>The lowest stands first in lists.</summary>
        public int order;
    }

    /// <summary>How the box looks and, in a second entry, what its content does.</summary>
    public sealed class Desc : Entry
    {
        [TextId] public int nameID;
        [SpriteIn("Items")] public string sprite = "";
        public int[] count = [];
    }

    public sealed class Box : Entry
    {
        [RowOf(TableKind.ItemBox)] public string id = "";

        /// <summary>How often it is opened too; below zero, how many are given unopened.</summary>
        public int count;

        /// <summary>Whether the preview can look into it.</summary>
        public bool detail;

        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters)
        {
            if (count < 0) res.AddItem(RewardBox.Kind.box, id, -count);
            else Get(id).Unpack(res, count, ownHunters);
        }

        internal override void AddRefUserDatas(ISet<string> refs) => GetRefUserDatas(refs, id, fromBoxes: true);
    }

    public sealed class Hunter : Entry
    {
        [RowOf(TableKind.Actor)] public string id = "";

        internal override void Unpack(RewardBox res, IReadOnlyList<string> ownHunters) => res.hunters.Add(id);
        internal override void AddRefUserDatas(ISet<string> refs) => refs.UnionWith(RewardBox.GetSections(RewardBox.Kind.hunter));
    }
}
