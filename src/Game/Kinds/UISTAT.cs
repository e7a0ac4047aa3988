/*
 * Numbers the stat panels from 0 without gaps; an unset value reads as HunterBaseStat.
 */
namespace LanternMarch;

/// <summary>The panels that list stats.</summary>
public enum UISTAT
{
    HunterBaseStat = 0,
    HunterStatAdd = 1,
    TeamStatMine = 2,
    ContentStatMine = 3,
    PortraitStat = 4,
    NextSamStat = 5,
    PlayInfo = 6,
    TeamBonus = 7,
    TeamStatBonus = 8,
}
