/*
 * Decides which reward items this game can hand out, and strips the others from a copy of a bag.
 * IsKnown looks an id up in the data of its kind; assets and bigsets must match an enum name
 * exactly, case included, and a kind outside the enum is unknown. TakeKnown runs all eight parts
 * through its local Refuse, which tests an id and also records it for the error.
 */
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class RewardBox
{
    /// <summary>Whether such an item exists in this game.</summary>
    public static bool IsKnown(Kind kind, string id) => kind switch
    {
        Kind.hunter => Hunters.GetAttr(id) != Hunters.Attr.None,
        Kind.sacrifice => Altar.Db.data.ContainsKey(id),
        Kind.weapon => Weapon.Db.data.ContainsKey(id),
        Kind.asset => PrimTools.ToEnum(id, AssetKind.NONE, ignoreCase: false) != AssetKind.NONE,
        Kind.bigset => PrimTools.ToEnum(id, BigsetKind.NONE, ignoreCase: false) != BigsetKind.NONE,
        Kind.ticket => Tables.Tickets.Get(id) != null,
        Kind.box => ItemBox.Db.data.ContainsKey(id),
        Kind.userbuff => Tables.Shop.Db.data.ContainsKey(id),
        _ => false,
    };

    /// <summary>A copy without items that this game doesn't know, from a newer game or a damaged mail. One error names them all.</summary>
    RewardBox TakeKnown()
    {
        var known = new RewardBox(this);
        var unknown = new List<string>();
        known.hunters.RemoveAll(id => Refuse(Kind.hunter, id));
        known.userbuff.RemoveAll(id => Refuse(Kind.userbuff, id));
        // The ids come from this bag and not from the copy, so no dictionary loses entries while
        // its own keys are being walked.
        known.sacrifices.Removes(sacrifices.Keys.Where(id => Refuse(Kind.sacrifice, id)));
        known.weapons.Removes(weapons.Keys.Where(id => Refuse(Kind.weapon, id)));
        known.assets.Removes(assets.Keys.Where(id => Refuse(Kind.asset, id)));
        known.bigsets.Removes(bigsets.Keys.Where(id => Refuse(Kind.bigset, id)));
        known.tickets.Removes(tickets.Keys.Where(id => Refuse(Kind.ticket, id)));
        known.boxes.Removes(boxes.Keys.Where(id => Refuse(Kind.box, id)));
        if (unknown.Count > 0)
            Log.UD.E("A reward brought what is unknown: {0}", string.Join(", ", unknown));
        return known;

        bool Refuse(Kind kind, string id)
        {
            if (IsKnown(kind, id))
                return false;
            // Runs for each refusal, so an id that stands twice among the hunters is named twice.
            unknown.Add($"{kind} {id}");
            return true;
        }
    }
}
