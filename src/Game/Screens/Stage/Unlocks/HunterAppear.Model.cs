/*
 * Turns the hunter ID from the opening parameter, which must be a GetDataSet, into the
 * Introduction that the popup draws.
 */
namespace LanternMarch.UIData;

/// <summary>A hunter as he introduces himself.</summary>
public sealed class HunterAppear : UIDataBase<HunterAppear, HunterAppear.Data>
{
    public sealed record GetDataSet(string hunterID);

    public sealed class Data : IUIData
    {
        public Introduction hunter;
    }

    public override void SetData(object? param) => Db.hunter = new(((GetDataSet)param!).hunterID);
}
