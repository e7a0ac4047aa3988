using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Constant.POOL_OBJECT;

namespace LanternMarch.Content;

/// <summary>Every template and skeleton by name, and who makes objects of it.</summary>
static class ResourceInfoTable
{
    /// <summary>Templates of which the pools hold objects from the start.</summary>
    static readonly string[] shared =
    [
        DROP_SOUL_COIN, ITEM_BOX, SKILL_BOX, UI_HPBAR, UI_BUFFBAR, UI_BUFF, UI_STAT_LOG, UI_DAMAGE, UI_TALKBOX, UI_SOUL_COIN,
        UI_ASSETTEXT, UI_LEVEL_UP, UI_TXT_LANG, UI_SLOT_WEAPON, UI_SLOT_SKILL, UI_SLOT_EMBLEM, UI_SLOT_ITEM, UI_SLOT_GET_ITEM,
        UI_SLOT_PVP_REWARD, UI_SLOT_PVP_RANKING, UI_SLOT_THEME, UI_SLOT_HUNTER_PENALTY, UI_SLOT_HUNTER_DropBenefit,
    ];

    static readonly string[] places =
    [
        "Background_Dosan", "Background_DosanDragon", "Background_Hanbing", "Background_Gumsu", "Background_Hwatang", "Background_Pungdo",
        "Background_PVP", "Background_DailyDungeon", "Background_Snow", "Background_RedSnow", "Background_Lightning", "BackgroundMetheo",
    ];

    /// <summary>After the tables that name templates.</summary>
    public static void Fill(TableBook book)
    {
        void Add(string path, FACTORY_KIND factory, IEnumerable<string> names)
        {
            foreach (var name in names)
                book.Get<ResourceInfo.DataSet>().data.Add(name, new() { id = name, path = path, factoryID = factory.ToString() });
        }

        Add("Prefabs/Actors", FACTORY_KIND.Actor, book.Get<Actor.DataSet>().data.Values.Select(row => row.prefabName));
        Add("Prefabs/Projectiles", FACTORY_KIND.Projectile, book.Get<Projectile.DataSet>().data.Values.Select(row => row.prefabName));
        Add("Prefabs/Zones", FACTORY_KIND.ZoneObject, book.Get<Zone.DataSet>().data.Values.Select(row => row.prefabName));
        Add("Prefabs/Shared", FACTORY_KIND.PoolObject, shared);
        Add("Prefabs/Portraits", FACTORY_KIND.PoolObject, Hunters.CollectAllHunters(combatOnly: false).Select(HunterActors.PortraitOf));
        Add("Prefabs/Places", FACTORY_KIND.None, places);
        Add("Skeletons", FACTORY_KIND.None, book.Get<ActorSpine.DataSet>().data.Values.Select(row => row.skeletonDataName));
    }
}
