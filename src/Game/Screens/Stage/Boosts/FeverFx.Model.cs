using LanternMarch.Tables;

namespace LanternMarch.UIData;

/// <summary>The hunter who appears as the Blaze is lit, and what he says.</summary>
public sealed class FeverFx : UIDataBase<FeverFx, FeverFx.Data>
{
    public sealed record OpenData(string hunterID);

    public sealed class Data : IUIData
    {
        public string chat = "";

        /// <summary>The name of the hunter's skeleton.</summary>
        public string skeletonData = "";
    }

    public override void SetData(object? param)
    {
        var row = Actor.Get(((OpenData)param!).hunterID)!;
        (Db.chat, Db.skeletonData) = (StringTools.ToLang(row.feverChatID), ActorSpine.Get(row.spineID)!.portSkeletonDataName);
    }
}
