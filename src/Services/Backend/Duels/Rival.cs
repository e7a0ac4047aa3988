using LanternMarch.PVP;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>
/// Arms a procession against a player's: as many hunters as his, each grown like one of them, with as good a weapon and as many skills.
/// Whole teams then weigh about the same, for in a duel a few percent decide.
/// </summary>
static class Rival
{
    /// <summary>
    /// The rival's attack and health as a share of the player's: First after a duel that wasn't won, PerWin more for each win in a row, and
    /// up to Luck more or less by chance.
    /// </summary>
    const float First = 0.93f, PerWin = 0.035f, Luck = 0.03f;
    const int MostWins = 3;

    /// <summary>
    /// Taken off for each lantern rank: what skills and weapons add beside attack and health grows with it, and Weigh doesn't see that.
    /// </summary>
    const float PerRank = 0.018f;
    const int LastRank = 8;

    internal static PvpData Arm(Standing procession, PvpData player, int winStack)
    {
        var rival = new PvpData { title = procession.Who.Name, emblem = procession.Emblem, rank = procession.Rank };
        // A procession with fewer hunters than the player is filled up with others.
        var fighters = procession.Hunters.Select(hunter => hunter.Id).Union(Hunters.CollectHunters(Hunters.Attr.combat));
        foreach (var (own, id) in player.hunters.Zip(fighters)) rival.hunters.Add(Match(own, id));
        var factor = Math.Sqrt(Weigh(player) / Weigh(rival)) *
            (First + PerWin * Math.Min(winStack, MostWins) - PerRank * (Math.Min(player.rank, LastRank) - 1) + Rands.Range(-Luck, Luck));
        foreach (var hunter in rival.hunters) (hunter.stat.atk, hunter.stat.hp) = (hunter.stat.atk * factor, hunter.stat.hp * factor);
        return rival;
    }

    static BigNum Weigh(PvpData team)
    {
        BigNum attack = 0, health = 0;
        foreach (var hunter in team.hunters) (attack, health) = (attack + hunter.stat.atk, health + hunter.stat.hp);
        return attack * health;
    }

    static Hunter Match(Hunter own, string id)
    {
        var (from, to, stat) = (Actor.Db.data[own.id], Actor.Db.data[id], own.stat);
        return new()
        {
            id = id,
            equip = LikeWeapon(own.equip, id),
            skills = LikeSkills(own.skills, id),
            stat = new()
            {
                atk = stat.atk * (to.atk / from.atk),
                def = stat.def * (to.def / from.def),
                hp = stat.hp * (to.hp / from.hp),
                defPen = stat.defPen - from.def_pen + to.def_pen,
                dodge = stat.dodge - from.dod_rat + to.dod_rat,
                acc = stat.acc - from.acc_rat + to.acc_rat,
                critDmg = stat.critDmg - from.crit_dmg + to.crit_dmg,
                critRate = stat.critRate - from.crit_rat + to.crit_rat,
                atkSpd = stat.atkSpd - from.atk_spd + to.atk_spd,
                movSpd = stat.movSpd - from.mov_spd + to.mov_spd,
                atkRng = to.atk_rng,
            },
        };
    }

    static string LikeWeapon(string? own, string id)
    {
        if (string.IsNullOrEmpty(own)) return Weapons.GetInitWeapon(id);
        var (_, grade, place) = Weapons.DecomposeWeaponId(own);
        var like = Weapons.ComposeWeaponId(id, grade, place);
        return Weapon.Get(like) == null ? Weapons.ComposeWeaponId(id, grade, 0) : like;
    }

    /// <summary>The hunter's own first skills: as many as the other has, at the same levels.</summary>
    static DicInt LikeSkills(DicInt own, string id) => new(Skill.GetSkills(id)
        .Where(skill => Skill.Get(skill)!.type == SKILL_TYPE.Active)
        .Zip(own.Values, KeyValuePair.Create));
}
