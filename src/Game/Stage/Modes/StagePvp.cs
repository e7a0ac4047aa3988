using System.Numerics;
using LanternMarch.PVP;
using LanternMarch.UIData;
using LanternMarch.UserData;

namespace LanternMarch.Battle;

/// <summary>A duel: the player's team against another's, each as strong as it was when it was last seen. Begun with the other.</summary>
public sealed class StagePvp : StageFight
{
    /// <summary>What lies between both sides' places on the march and in the ring. They mirror each other.</summary>
    const float Left = 8, Right = 12;

    protected override IFight Fight => Logic_GamePvp.In;
    protected override Vector3 CameraStart => new((Left + Right) / 2, 0, -20);
    protected override UIID ScreenId => UIID.Pan_StagePvp;

    protected override UIObject? SetUp(object? param)
    {
        BackgroundGenerator.In.GenerateBackgroundPVP(StageMan.In.backgroundHolder);
        var own = new PvpData();
        own.GenPvpData(UserDataMan.data);
        // Between equals, the order in which a frame moves them decides. So a toss does.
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
            // A later version may know more of them.
            if (!Tables.Actor.Db.data.TryGetValue(hunter.id, out var row)) continue;
            var place = row.GetStageStartPosition();
            place.X = side == ACTOR_TAG.ALLY ? place.X + Left : Right - place.X;
            Placing.PlaceHunter(team, GearOf(hunter, side), GAME_MODE.Pvp, side, place, new NStat.Stat_Battle_Pvp(hunter.stat));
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
