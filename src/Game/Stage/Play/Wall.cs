using LanternMarch.UserData;

namespace LanternMarch;

/// <summary>What would get a march on that is driven back.</summary>
public enum Help { None, Levels, Hunters, Blaze, Rebirth, Newcomer, Patience }

/// <summary>Knows when the march stands before a wall. Who goes on wins more than two stages for each that he loses.</summary>
sealed class Wall
{
    const int Defeat = 2, High = 4, Highest = 6, Seasoned = 10;

    int height;

    static UserDataCore Record => UserDataMan.data;
    static List<string> Team => Record.hPresets.GetPreset(Record.stageInfo.theme)!;

    static bool RaisesItself => UserBuffMan.In.RemainTime(UserBuff.autoLv) > 0;

    public void Lose() => height = Math.Min(height + Defeat, Highest);
    public void Win() => height = Math.Max(height - 1, 0);
    public void Fall() => height = 0;

    /// <summary>What helps most, of all that the player could do now. On the first way down he hears it after each defeat.</summary>
    public Help WhatHelps() =>
        !RaisesItself && HasNewcomer() ? Help.Newcomer
        : height < (Record.playInfo.totalSamCount == 0 ? Defeat : High) ? Help.None
        : Logic_Fever.In.state == Logic_Fever.FeverState.Full ? Help.Blaze
        : Record.stageInfo.IsSamPossibleStage(0) ? Help.Rebirth
        : Team.Exists(NotiMan.HasNews) ? Help.Hunters
        : !RaisesItself && Team.Exists(CanBeRaised) ? Help.Levels
        : Help.Patience;

    static bool CanBeRaised(string hunter)
    {
        var level = Record.hunters.GetSoulLv(hunter);
        return !Logic_GameNormalPlay.IsMaxSoulLv(level)
            && Record.stageInfo.CheckEnoughSoul(Logic_UserTeam.In.GetHunterSoulLvUpCost(hunter, level));
    }

    /// <summary>Who has just joined falls at once, among others who have come far.</summary>
    static bool HasNewcomer()
    {
        var levels = Team.FindAll(Hunters.CanCombat).ConvertAll(Record.hunters.GetSoulLv);
        return levels.Exists(level => level <= 1) && levels.Exists(level => level >= Seasoned);
    }
}
