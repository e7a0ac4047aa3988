using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class RewardBox
{
    /// <summary>
    /// Gives everything to the player, but for what no table knows, which the log names. Hunters who are owned already are
    /// skipped too; their ids come back.
    /// </summary>
    public List<string> ToUserData(UserDataCore record, long now)
    {
        var known = TakeKnown();
        var owned = known.hunters.FindAll(id => !record.hunters.AddHunterProcess(id, record.skills, record.weapons));
        if (owned.Count > 0)
            Log.UD.W("A reward brought hunters who are owned already: {0}", string.Join(", ", owned));

        known.sacrifices.ForEach(record.altars.AddSacrifice);
        known.weapons.ForEach(record.weapons.AddWeapon);
        record.asset.AddVals(known.assets);
        record.bigset.AddVals(known.bigsets);
        known.tickets.ForEach((kind, count) => record.tickets[kind].AddTicket(count, now));
        record.boxes.AddVals(known.boxes);
        known.userbuff.ForEach(product => record.shopInfo.RecordBought(product, now));
        return owned;
    }

    /// <summary>Names the sections of the record that the bag changes.</summary>
    public void MakeHints(ISet<string> hints)
    {
        Add(Kind.hunter, hunters.Count);
        Add(Kind.sacrifice, sacrifices.Count);
        Add(Kind.weapon, weapons.Count);
        Add(Kind.asset, assets.Count);
        Add(Kind.bigset, bigsets.Count);
        Add(Kind.ticket, tickets.Count);
        Add(Kind.box, boxes.Count);
        Add(Kind.userbuff, userbuff.Count);

        void Add(Kind kind, int count)
        {
            if (count > 0) hints.UnionWith(GetSections(kind));
        }
    }

    /// <summary>The sections that an item of this kind changes.</summary>
    public static string[] GetSections(Kind kind) => kind switch
    {
        Kind.hunter => [nameof(UserDataCore.hunters), nameof(UserDataCore.weapons), nameof(UserDataCore.skills)],
        Kind.sacrifice => [nameof(UserDataCore.altars)],
        Kind.weapon => [nameof(UserDataCore.weapons), nameof(UserDataCore.hunters)],
        Kind.asset => [nameof(UserDataCore.asset)],
        Kind.bigset => [nameof(UserDataCore.bigset)],
        Kind.ticket => [nameof(UserDataCore.tickets)],
        Kind.box => [nameof(UserDataCore.boxes)],
        Kind.userbuff => [nameof(UserDataCore.shopInfo)],
        _ => [],
    };
}
