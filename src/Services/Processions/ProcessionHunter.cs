using System.Collections.Immutable;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>A hunter of a procession, with a weapon's id.</summary>
sealed record ProcessionHunter(string Id, int Level, string Weapon)
{
    /// <summary>The best stage from which most carry a weapon of the next grade.</summary>
    static readonly ImmutableArray<int> grades = [60, 180, 400, 750, 1100];

    const double LevelsPerStage = 1.8;
    const int WeaponsPerGrade = 4;

    /// <summary>
    /// The hunters of a procession at this stage: those who join on the way, and those whom its lantern rank lets it buy.
    /// </summary>
    internal static IEnumerable<string> WhoJoinedBy(int stage) => Hunters.CollectHunters(Hunters.Attr.combat).Where(id =>
        Hunters.GetAttr(id).HasFlag(Hunters.Attr.init)
            ? id == Hunters.darkKnight || stage > Unlock.GetRequire(id)
            : stage / StageInfo.StagesPerRank >= Actor.Get(id)!.reqTeamRank);

    internal static ProcessionHunter Of(string id, int stage, SeededChance owner)
    {
        var luck = owner.For(Hunters.ToHunterCode(id)[0] * 256 + Hunters.ToHunterCode(id)[1]);
        var grade = 1 + grades.Count(from => stage * luck.Between(0.8, 1.2) >= from);
        return new(id, Math.Max(1, (int)(stage * LevelsPerStage)), Weapons.ComposeWeaponId(id, grade, luck.For(grade).Below(WeaponsPerGrade)));
    }
}
