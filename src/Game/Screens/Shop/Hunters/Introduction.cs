using LanternMarch.Tables;

namespace LanternMarch.UIData;

/// <summary>Who a hunter is, as he would put it.</summary>
public sealed class Introduction(string hunterID)
{
    readonly Actor.Data row = Actor.Get(hunterID)!;

    public string name => StringTools.ToLang(row.nameLangID);
    public string nickName => StringTools.ToLang(row.titleLangID);
    public string story => StringTools.ToLang(row.storyLangID);
    public Sprite? portrait => Actor.GetHunterpackPortrait(hunterID);

    /// <summary>The name of his skeleton.</summary>
    public string skeletonData => ActorSpine.Get(row.spineID)!.portSkeletonDataName;
}
