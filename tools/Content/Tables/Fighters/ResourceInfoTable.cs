using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Content;

/// <summary>Every template and skeleton by name, and who makes objects of it.</summary>
static class ResourceInfoTable
{
    /// <summary>Stand ready in the pools from the start.</summary>
    static readonly string[] shared =
    [
        "Drop_Soul_Coin", "UI_Soul_Coin", "ItemBox", "UI_txt_lang", "UI_Slot_Weapon", "UI_Slot_Skill", "UI_Slot_Emblem", "UI_Slot_Item",
        "UI_Slot_GetItem", "UI_Slot_PvpReward", "UI_Slot_PvpRanking", "UI_Slot_Theme", "UI_Slot_Hunter_Penalty", "UI_Slot_Hunter_DropBenefit",
        "UI_Level_Up", "UI_Damage", "UI_HPBar", "UI_Stat_Log", "UI_BuffBar", "UI_Buff", "UI_TalkBox", "UI_AssetText", "SkillBox",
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
