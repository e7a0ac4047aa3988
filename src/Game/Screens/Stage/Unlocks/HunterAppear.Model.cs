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

        /// <summary>Where he is, if he doesn't march yet.</summary>
        public string whereabouts = "";

        /// <summary>The name of his skeleton.</summary>
        public string skeletonData = "";
    }

    public override void SetData(object? param)
    {
        var (hunter, record) = (((GetDataSet)param!).hunterID, UserDataMan.data);
        var row = Actor.Get(hunter)!;
        Db.name = StringTools.ToLang(row.nameLangID);
        Db.nickName = StringTools.ToLang(row.titleLangID);
        Db.story = StringTools.ToLang(row.storyLangID);
        Db.whereabouts = record.hPresets.GetPreset(record.stageInfo.theme)?.Contains(hunter) == false
            ? UI.Kit.Say("Waits in the line-up, under Prepare, until you call.", "채비의 편성에서 부르기를 기다려요.")
            : "";
        Db.skeletonData = ActorSpine.Get(row.spineID)!.portSkeletonDataName;
    }
}
