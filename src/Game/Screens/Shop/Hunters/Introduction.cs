using LanternMarch.Tables;

namespace LanternMarch.UIData;

/// <summary>A hunter's name, title, story and pictures, for the screens that sell him.</summary>
public sealed class Introduction(string hunterID)
{
    readonly Actor.Data row = Actor.Get(hunterID)!;

    public string name => StringTools.ToLang(row.nameLangID);
    public string nickName => StringTools.ToLang(row.titleLangID);
    public string story => StringTools.ToLang(row.storyLangID);
    public Sprite? portrait => Actor.GetHunterpackPortrait(hunterID);

    /// <summary>The name of the hunter's skeleton.</summary>
    public string skeletonData => ActorSpine.Get(row.spineID)!.portSkeletonDataName;
}
