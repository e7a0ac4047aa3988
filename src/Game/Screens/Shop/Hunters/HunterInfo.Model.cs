using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>All hunters, and whether they have joined. The bringer is left out unless she is asked for.</summary>
public sealed class HunterInfo : ProductModel<HunterInfo, HunterInfo.Data>
{
    public sealed record GetDataSet(bool needBringer);

    public sealed class Data : IUIData
    {
        public List<Slot> slots = [];
    }

    public sealed record Slot(string hunterID, bool isHave);

    public override void SetData(object? param)
    {
        var all = Hunters.CollectAllHunters(combatOnly: param is not GetDataSet { needBringer: true });
        Db.slots = [.. all.Select(id => new Slot(id, UserDataMan.data.hunters.HasHunter(id)))];
    }
}
