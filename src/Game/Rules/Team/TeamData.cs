namespace LanternMarch;

/// <summary>A copy of all that a player owns and that counts for his team's bonuses.</summary>
public sealed partial class TeamData
{
    public readonly Dictionary<TeamDataType, IContainer> containers = [];

    public void AddData(TeamDataType type, IContainer con, IEnumerable<GD.GameData> datas)
    {
        containers.Add(type, con);
        SetDatas(type, datas);
    }

    public void SetDatas(TeamDataType type, IEnumerable<GD.GameData> datas) => containers[type].SetDatas(datas);
    public IReadOnlyList<GD.GameData> GetDatas(TeamDataType type) => containers[type].GetDatas();
    public IReadOnlyList<T> GetDatas<T>(TeamDataType type) where T : GD.GameData => (IReadOnlyList<T>)GetDatas(type);
}
