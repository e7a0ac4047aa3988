namespace LanternMarch;

/// <summary>What a team owns of one kind.</summary>
public interface IContainer
{
    void SetDatas(IEnumerable<GD.GameData> datas);
    IReadOnlyList<GD.GameData> GetDatas();
}
