using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>A hunter as he introduces himself.</summary>
public sealed class HunterAppear : UIDataBase<HunterAppear, HunterAppear.Data>
{
    public sealed record GetDataSet(string hunterID);

    public sealed class Data : IUIData
    {
        public string name = "", nickName = "", story = "";

        /// <summary>The name of his skeleton.</summary>
        public string skeletonData = "";

        /// <summary>He was hired, and doesn't march before the player calls him.</summary>
        public bool isWaiting;
    }

    public override void SetData(object? param)
    {
        var (hunter, record) = (((GetDataSet)param!).hunterID, UserDataMan.data);
        var row = Actor.Get(hunter)!;
        Db.name = StringTools.ToLang(row.nameLangID);
        Db.nickName = StringTools.ToLang(row.titleLangID);
        Db.story = StringTools.ToLang(row.storyLangID);
        Db.skeletonData = ActorSpine.Get(row.spineID)!.portSkeletonDataName;
        Db.isWaiting = record.hPresets.GetPreset(record.stageInfo.theme)?.Contains(hunter) == false;
    }
}
