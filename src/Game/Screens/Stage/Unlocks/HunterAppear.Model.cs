using LanternMarch.Tables;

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
    }

    public override void SetData(object? param)
    {
        var row = Actor.Get(((GetDataSet)param!).hunterID)!;
        Db.name = StringTools.ToLang(row.nameLangID);
        Db.nickName = StringTools.ToLang(row.titleLangID);
        Db.story = StringTools.ToLang(row.storyLangID);
        Db.skeletonData = ActorSpine.Get(row.spineID)!.portSkeletonDataName;
    }
}
