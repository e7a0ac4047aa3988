using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.UIHunters;

/// <summary>
/// Who joins next, and on what terms: first the player's own hunters, who join at certain stages, then those whom he can buy.
/// </summary>
static class NextToJoin
{
    static UserDataCore Record => UserDataMan.data;

    /// <summary>Empty once all are there.</summary>
    internal static string Tell()
    {
        var all = Hunters.CollectAllHunters(combatOnly: true);
        var next = all.Find(hunter => UnlockMan.In.GetJoiningPlace(hunter) != "") ?? all.Find(hunter => !Record.hunters.HasHunter(hunter));
        if (next == null) return "";
        var name = StringTools.AddColorTag(Kit.Say(Actor.Get(next)!.nameLangID), "yellow");
        return Kit.Say($"Next to join: {name}, {TellTerms(next)}", $"다음에 올 사냥꾼: {name}, {TellTerms(next)}");
    }

    static string TellTerms(string hunter)
    {
        if (Record.hunters.HasHunter(hunter)) return Kit.Say($"at stage {Unlock.GetRequire(hunter)}", $"{Unlock.GetRequire(hunter)}스테이지");
        var (rank, price) = (Actor.Get(hunter)!.reqTeamRank, $"{GetPrice(hunter):N0}");
        return Record.stageInfo.GetTeamRank() < rank
            ? Kit.Say($"from rank {rank} on, for {price} jewels", $"등급 {rank}부터 보석 {price}개")
            : Kit.Say($"for {price} jewels", $"보석 {price}개");
    }

    internal static int? GetPrice(string hunter) =>
        Tables.Shop.GetHunters(hunter, isOwn: false).Find(pack => pack.payKind == PayKind.jewel)?.price;
}
