using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>A hunter as he introduces himself.</summary>
public sealed class HunterAppear : UIDataBase<HunterAppear, HunterAppear.Data>
{
    public sealed record GetDataSet(string hunterID);

    public sealed class Data : IUIData
    {
        public Introduction hunter;

        /// <summary>He was hired, and doesn't march before the player calls him.</summary>
        public bool isWaiting;
    }

    public override void SetData(object? param)
    {
        var hunter = ((GetDataSet)param!).hunterID;
        (Db.hunter, Db.isWaiting) = (new(hunter), Joining.IsWaiting(UserDataMan.data, hunter));
    }
}
