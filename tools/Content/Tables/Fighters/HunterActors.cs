using LanternMarch.Tables;
using static LanternMarch.UserData.Hunters;

namespace LanternMarch.Content;

/// <summary>The thirteen hunters as fighters.</summary>
static class HunterActors
{
    // Where each stands when a stage begins: strikers ahead, shooters behind, nobody in another's way. In a duel the other
    // side stands mirrored ten units ahead of these places' origin.
    static readonly (string id, float x, float y, int fromTeamRank, float skillDelay)[] places =
    [
        (bringer, -3.2f, -1.5f, 0, 0),
        (darkKnight, 0, -1.2f, 0, 10),
        (assassin, -0.9f, -1.5f, 0, 9),
        (rakshasa, -0.4f, -0.9f, 2, 10),
        (exorcist, -2.2f, -1, 0, 12),
        (voodooDoctor, -2.7f, -1.3f, 0, 12),
        (demonHunter, -1.8f, -1.4f, 2, 10),
        (witch, -2.5f, -0.9f, 3, 13),
        (gumiho, -1.9f, -1.1f, 3, 11),
        (barbarian, -0.2f, -1.45f, 4, 12),
        (inquisitor, -0.6f, -1.05f, 5, 12),
        (ronin, -1.4f, -1.3f, 6, 10),
        (fallenAngel, -2.1f, -1.2f, 8, 13),
    ];

    public static string PrefabOf(string hunter) => char.ToUpperInvariant(hunter[0]) + hunter[1..];
    public static string PortraitOf(string hunter) => "UI_" + PrefabOf(hunter);

    public static bool IsShooter(string hunter) => Balance.Hunters[hunter].Reach > 3;

    public static void Fill(TableBook book)
    {
        foreach (var (index, (id, x, y, fromTeamRank, skillDelay)) in places.Index())
        {
            var row = Make(book, id, HunterProfiles.All[id]);
            row.index = index;
            row.reqTeamRank = fromTeamRank;
            row.portraitPriority = (int)(100 + x * 10);
            (row.rail_x, row.rail_y) = (x, y);
            if (CanCombat(id)) Arm(row, skillDelay);
            book.Get<Actor.DataSet>().data.Add(id, row);
        }
    }

    static Actor.Data Make(TableBook book, string id, HunterProfile profile) => Balance.Hunters[id].Give(new()
    {
        actorID = id,
        prefabName = PrefabOf(id),
        spineID = id,
        uiPrefabName = PortraitOf(id),
        faceSpriteName = id,
        pvpPortraitName = id,
        actorType = ACTOR_TYPE.HUNTER,
        location = LOCATION.LAND,
        eThemeType = ENEMY_THEME_TYPE.none,
        eBattleType = ENEMY_BATTLE_TYPE.none,
        nameLangID = profile.Name.In(book),
        titleLangID = profile.Title.In(book),
        characteristicLandID = profile.Character.In(book),
        skillLangID = profile.Skills.In(book),
        positionLangID = profile.Place.In(book),
        storyLangID = profile.Story.In(book),
        feverChatID = profile.Blaze.In(book),
    });

    static void Arm(Actor.Data row, float skillDelay)
    {
        (row.attackType, row.attackLocation) = IsShooter(row.actorID)
            ? (ATTACK_TYPE.RANGE, LOCATION.BOTH)
            : (ATTACK_TYPE.MELEE, LOCATION.LAND);
        row.stepsInStage = row.stepsInPvp = HunterActions.StepsOf(row.actorID);
        row.activeActionID = HunterActions.ActiveOf(row.actorID);
        row.activeSkillCD = skillDelay;
    }
}
