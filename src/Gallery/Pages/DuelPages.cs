/*
 * Sets up a player, camera, canvas and battle pools, then has the stage manager begin a pvp fight
 * against a rival made from the player's own data.
 */
using LanternMarch.Battle;
using LanternMarch.PVP;
using LanternMarch.UserData;

namespace LanternMarch.Gallery;

/// <summary>A duel with its screen: first the popup that presents both sides, then the fight.</summary>
static class DuelPages
{
    [Page("duel_fight")]
    internal static void Fight()
    {
        Players.Fighting(stage: 60);
        // The gallery's camera makes way for the one that CameraController runs.
        Camera.Main!.Object.Destroy();
        new SceneObject("Eye").Add<CameraController>();
        UICanvas.Make();
        BattlePools.Open();
        StageMan.In.GameInit();
        var (pvp, rival) = (HPresets.Kind.pvp, new PvpData());
        // The rival is generated from the player's data, so his team stands in the pvp preset
        // until then. The player's own team replaces it afterwards; swapped, both sides would
        // change places.
        UserDataMan.data.hPresets.SetPreset(pvp, ["barbarian", "inquisitor", "ronin", "fallenAngel", "demonHunter", "rakshasa"]);
        rival.GenPvpData(UserDataMan.data);
        (rival.title, rival.emblem) = ("달빛을따라걷는사람들의밤", "012");
        UserDataMan.data.hPresets.SetPreset(pvp, ["darkKnight", "assassin", "exorcist", "voodooDoctor", "witch", "gumiho"]);
        StageMan.In.Begin(GAME_MODE.Pvp, rival);
    }
}
