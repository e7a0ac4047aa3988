using LanternMarch.UserData;

namespace LanternMarch;

public sealed partial class RewardBox
{
    /// <summary>
    /// Gives everything to the player. Hunters who are owned already are skipped; their ids come back, and the log names
    /// them.
    /// </summary>
    public List<string> ToUserData(UserDataCore record, long now)
    {
        var owned = hunters.FindAll(id => !record.hunters.AddHunterProcess(id, record.skills, record.weapons));
        if (owned.Count > 0)
            Log.UD.W("A reward brought hunters who are owned already: {0}", string.Join(", ", owned));

        sacrifices.ForEach(record.altars.AddSacrifice);
        weapons.ForEach(record.weapons.AddWeapon);
        record.asset.AddVals(assets);
        record.bigset.AddVals(bigsets);
        tickets.ForEach((kind, count) => record.tickets[kind].AddTicket(count, now));
        record.boxes.AddVals(boxes);
        userbuff.ForEach(product => record.shopInfo.RecordBought(product, now));
        return owned;
    }
}
