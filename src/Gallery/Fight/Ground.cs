/*
 * Strikes the field at set times for a skill. The constructor picks the number of blows and the
 * seconds between them by the zone's id; Pass counts time and calls Happen for each blow that is
 * due. Happen finds the foes through Bout and damages them, or drops a Shot.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;

namespace LanternMarch.Gallery;

/// <summary>What a skill leaves on the field: it strikes a few times, in seconds of its own.</summary>
sealed class Ground
{
    const float Line = -1.5f;

    readonly Bout bout;
    readonly Fighter by;
    readonly ActorAction.Data action;
    readonly Zone.Data row;
    readonly double damage;
    readonly float x, term;
    readonly int times;
    readonly PoolobjectParticle? circle;
    float age;
    /// <summary>
    /// Blows already done; it also sets when the next is due.
    /// </summary>
    int done;

    internal Ground(Bout bout, Fighter by, ActorAction.Data action, double damage, float x)
    {
        (this.bout, this.by, this.action, this.damage, this.x, row) = (bout, by, action, damage, x, Zone.Db.data[action.zoneID]);
        (times, term) = row.id switch
        {
            "lightning" or "deadBomb" => (3, 1f),
            "thunder" => (5, 0.5f),
            "jadeBomb" => (10, 0.5f),
            "purification" => (8, 0.5f),
            _ => (1, 5),
        };
        // These two have a circle that stays until the end; the others get none here.
        if (row.id is not ("purification" or "exorcism")) return;
        // Far below the fighters' orders: 870 at this line, less 1500, gives -630.
        circle = Bout.Pop(row.effectID, FightLook.OrderAt(Line) - 1500, 1);
        circle.SetPosition(new Vector3(x, Line, 0));
    }

    /// <summary>True once it is over.</summary>
    internal bool Pass(float seconds)
    {
        age += seconds;
        // The first blow falls at once, and a long frame catches up on several. Lightning strikes
        // at 0, 1 and 2 seconds and is over at 3.
        for (; done < times && age >= done * term; done++) Happen();
        if (age < times * term) return false;
        circle?.Recycle();
        return true;
    }

    void Happen()
    {
        // With x at 10 and a range of 4, somewhere from 8 to 12.
        var place = x + Looks.Chance.Range(-action.range / 2, action.range / 2);
        switch (row.id)
        {
            case "lightning": Strike(x, Line, bout.Within(by, x, action.range)); break;
            case "deadBomb": Strike(place, Line, bout.Within(by, place, 2)); break;
            // With nobody in range this blow is lost, but still counted.
            case "thunder" when bout.Within(by, x, action.range) is { Count: > 0 } foes:
                var struck = foes[Looks.Chance.Range(0, foes.Count)];
                Strike(struck.Feet.X, struck.Feet.Y, [struck]);
                break;
            case "jadeBomb":
                var ground = new Vector3(place, Looks.Chance.Range(-3.5f, -1.9f), 0);
                // Falls straight down from height 15, without a target.
                bout.Send(new Shot(bout, by, Projectile.Db.data[row.projectileID], action, null, ground, damage, ground with { Y = 15 }));
                break;
            case "purification":
                foreach (var burnt in bout.Within(by, x, action.range)) burnt.Take(damage, by, DAMAGE_TYPE.Magic_Fire);
                break;
        }
    }

    void Strike(float x, float y, List<Fighter> foes)
    {
        Bout.Pop(row.effectID, FightLook.OrderAt(y) + 10, by.Side).SetPosition(new Vector3(x, y + 0.8f, 0));
        bout.View.Shake();
        foreach (var foe in foes) foe.Take(damage, by, DAMAGE_TYPE.Magic_Lightning);
    }
}
