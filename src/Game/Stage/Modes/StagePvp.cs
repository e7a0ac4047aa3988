using System.Numerics;
using LanternMarch.PVP;
using LanternMarch.UIData;
using LanternMarch.UserData;

namespace LanternMarch.Battle;

/// <summary>A duel of the player's team with another's, each as strong as it was when last seen. Started with the other's data.</summary>
public sealed class StagePvp : StageFight
{
    /// <summary>Both sides stand as on the march, the right one mirrored. This is where the x of 0 lies for each.</summary>
    const float Left = 8, Right = 12;

    protected override IFight Fight => Logic_GamePvp.In;
    protected override Vector3 CameraStart => new((Left + Right) / 2, 0, -20);
    protected override UIID ScreenId => UIID.Pan_StagePvp;

    protected override UIObject? SetUp(object? param)
    {
        BackgroundGenerator.In.GenerateBackgroundPVP(StageMan.In.backgroundHolder);
        var own = new PvpData();
        own.GenPvpData(UserDataMan.data);
        // Between equal teams, the one that moves first in each frame wins. So that is decided by lot.
        var right = Rands.PercentF(50) ? Generate((PvpData)param!, ACTOR_TAG.ENEMY) : null;
        var left = Generate(own, ACTOR_TAG.ALLY);
        right ??= Generate((PvpData)param!, ACTOR_TAG.ENEMY);
        Logic_GamePvp.In.StartPvp(left, right);
        return UIID.Pop_PVPReady.Open(new PvpReady.OpenData(left.emblem, left.teamName, right.emblem, right.teamName));
    }

    static TeamPvp Generate(PvpData data, ACTOR_TAG side)
    {
        var team = new TeamPvp();
        team.SetTeamInfo(data.emblem, data.rank, data.title);
        foreach (var hunter in data.hunters)
        {
            // The other player's version may be newer, and know hunters that this one doesn't.
            if (!Tables.Actor.Db.data.TryGetValue(hunter.id, out var row)) continue;
            var place = row.GetStageStartPosition();
            place.X = side == ACTOR_TAG.ALLY ? place.X + Left : Right - place.X;
            Placing.PlaceHunter(team, GearOf(hunter, side), GAME_MODE.Pvp, side, place, new NStat.Stat_Battle_Pvp(hunter.stat))
                .CheckFlipWithDirection(side == ACTOR_TAG.ALLY ? 1 : -1);
        }
        return team;
    }

    static HunterGear GearOf(PVP.Hunter hunter, ACTOR_TAG side)
    {
        var rebirths = side == ACTOR_TAG.ALLY ? UserDataMan.data.hunters.GetSamsaraLv(hunter.id) : 0;
        return new(new(hunter.id, 0, rebirths), hunter.equip is { } weapon ? [new GD.Weapon(weapon)] : [], hunter.equip,
            hunter.skills.Select(skill => new GD.Skill(skill.Key, skill.Value)));
    }
}
