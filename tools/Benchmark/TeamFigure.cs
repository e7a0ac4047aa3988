using System.Diagnostics;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Benchmark;

/// <summary>What it costs to sum a full collection anew: every weapon, skill, altar, purchase and emblem of the tables.</summary>
static class TeamFigure
{
    const int Rounds = 2000;

    internal static (double Microseconds, double AllocatedBytes) Measure()
    {
        TableMan.Load(RefKind.Client);
        using var world = new World();
        var team = new TeamStage(TeamData.FromRecord(OwnAll(), Emblem.Db.data.Keys));
        Sum(team);
        var (watch, bytes) = (Stopwatch.StartNew(), GC.GetAllocatedBytesForCurrentThread());
        Sum(team);
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        return (watch.Elapsed.TotalMicroseconds / Rounds, (double)bytes / Rounds);
    }

    static UserDataCore OwnAll()
    {
        var record = new UserDataCore();
        foreach (var hunter in Hunters.CollectAllHunters(combatOnly: false)) record.hunters.AddHunter(hunter);
        foreach (var weapon in Weapon.Db.data.Keys)
        {
            record.weapons.AddWeapon(weapon, 1);
            record.hunters.SetWeaponEquip(Weapons.ExtractHunter(weapon), weapon);
        }
        foreach (var skill in Skill.Db.data.Keys) record.skills.AddSkillLv(skill, 30);
        foreach (var altar in Altar.Db.data.Keys) record.altars.AddSacrifice(altar, 1);
        foreach (var pack in PassivePack.Db.data.Keys) record.hellBuff.AddLv(pack, 1);
        return record;
    }

    static void Sum(TeamStage team)
    {
        for (var i = 0; i < Rounds; i++)
        {
            _ = team.teamData; // code that reads it may change it, so the sums are made anew
            team.CalcTeamStats();
        }
    }
}
