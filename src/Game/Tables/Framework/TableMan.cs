/*
 * Builds a TableInfo for each table and keeps it under the table's class name. The private
 * constructor fills the registry when In is first set up, and nothing is added later. Load then
 * picks the tables of a side and reads them in parallel under a lock. Until that has happened Get
 * returns null for a registered table, while an unregistered name throws at any time.
 */
namespace LanternMarch.Tables;

// Below the namespace, where it wins over the class Client of the namespace around it.
using static RefKind;

/// <summary>The registry of all tables, in the order in which they load.</summary>
public sealed class TableMan
{
    /// <summary>
    /// Also serves as the lock object of Load.
    /// </summary>
    readonly Dictionary<string, TableInfo> tables = [];

    TableMan()
    {
        Register(Client, new Lang());
        Register(Client, new SysLang());
        Register(Client, new Assets());
        Register(Client, new ActorSpine());
        Register(Client, new EnemySpawn());
        Register(Client, new EnemySpecialSpawn());
        Register(Client, new Weapon());
        Register(Both, new WeaponUpgrade());
        Register(Both, new WeaponCwCost());
        Register(Client, new WeaponGrade());
        Register(Client, new Skill());
        Register(Both, new EssenceCost());
        Register(Client, new Stat());
        Register(Client, new UIStat());
        Register(Client, new Emblem());
        Register(Both, new ItemBox());
        Register(Both, new ItemBoxDrop());
        Register(Client, new SoulLvUpCost());
        Register(Client, new BringerLvUpCost());
        Register(Client, new BringerSoul());
        Register(Client, new Projectile());
        Register(Client, new Sound());
        Register(Both, new Tickets());
        Register(Client, new Buff());
        Register(Client, new Effect());
        Register(Client, new ResourceInfo());
        Register(Client, new Zone());
        Register(Both, new Rules());
        Register(Both, new Themes());
        Register(Client, new Dialog());
        Register(Both, new PvpReward());
        Register(Both, new PvpSingleReward());
        Register(Both, new PvpLeagueInfo());
        Register(Client, new Actor());
        Register(Client, new ActorAction());
        Register(Both, new OfflineMode());
        Register(Client, new Unlock());
        Register(Client, new Altar());
        Register(Both, new Shop());
        Register(Client, new PassivePack());
        Register(Client, new Quest());
        Register(Client, new ChallengeQuest());
        Register(Both, new Dun());
        Register(Client, new DunEnemyStat());
        Register(Client, new MsgTemplate());
        Register(Client, new Noti());
        Register(Client, new SlangDB());
        Register(Client, new GuideQuestTemplate());
    }

    /// <summary>One for the process: every game in it reads the same tables.</summary>
    public static TableMan In { get; } = new();

    public IReadOnlyCollection<TableInfo> All => tables.Values;

    /// <summary>Reads the tables of a side. What is loaded stays, unless a reload is forced.</summary>
    public static void Load(RefKind refKind, bool forceReload = false, ContentFolder? from = null)
    {
        // Held for the whole load: a second caller waits, then finds the instances set and skips
        // them. Without it two threads could run Init on the same table object at once.
        lock (In.tables)
            try
            {
                // A table is taken if it shares a bit with the asked side: for Server (2), Both
                // passes (3 & 2 = 2) and Client doesn't (1 & 2 = 0). The tables load side by side,
                // so the Init of one can't count on another being loaded already.
                Parallel.ForEach(In.All.Where(t => (t.refKind & refKind) != 0), t => t.Load(from ?? ContentFolder.Nearest, forceReload));
            }
            catch (AggregateException faults)
            {
                // Several tables can fail in one run, and each failure gets its own line. The list
                // may be incomplete, since the loop starts no new work once it has noticed a
                // fault.
                throw new InvalidDataException(string.Join('\n', faults.InnerExceptions.Select(e => e.Message)), faults);
            }
    }

    public ITable? Get(string tableKind) => GetInfo(tableKind).instance;
    public ITable? Get(TableKind tableKind) => Get(tableKind.ToString());
    public TableInfo GetInfo(TableKind tableKind) => GetInfo(tableKind.ToString());

    public TableInfo GetInfo(string tableKind) => tables.TryGetValue(tableKind, out var info)
        ? info
        : throw new KeyNotFoundException($"No table '{tableKind}' is registered in TableMan.");

    void Register(RefKind refKind, ITable table)
    {
        var info = new TableInfo(ResKind.Resources, refKind, table);
        // Add throws on a second table with the same class name, which would make the setup of In
        // fail.
        tables.Add(info.GetAssetName(), info);
    }
}
