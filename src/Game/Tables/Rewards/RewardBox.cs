using System.Text.Json.Serialization;

namespace LanternMarch;

/// <summary>The bag in which a claim, a purchase or an opened box hands everything to the player at once.</summary>
[JsonConverter(typeof(RewardBoxJson))]
public sealed partial class RewardBox
{
    /// <summary>The part an item goes to; tables write it as text.</summary>
    public enum Kind { asset = 0, bigset = 1, box = 2, hunter = 3, sacrifice = 4, ticket = 5, userbuff = 6, weapon = 7 }

    public readonly List<string> hunters;

    /// <summary>By altar.</summary>
    public readonly DicInt sacrifices;

    public readonly DicInt weapons;
    public readonly DicInt assets;
    public readonly DicBig bigsets;
    public readonly DicInt tickets;

    /// <summary>Unopened ones.</summary>
    public readonly DicInt boxes;

    /// <summary>The products that grant them.</summary>
    public readonly List<string> userbuff;

    public RewardBox()
    {
        hunters = [];
        sacrifices = [];
        weapons = [];
        assets = [];
        bigsets = [];
        tickets = [];
        boxes = [];
        userbuff = [];
    }

    public RewardBox(RewardBox other) : this() => Add(other);

    public bool HasContent() =>
        hunters.Count + sacrifices.Count + weapons.Count + assets.Count
        + bigsets.Count + tickets.Count + boxes.Count + userbuff.Count > 0;

    public void Clear()
    {
        hunters.Clear();
        sacrifices.Clear();
        weapons.Clear();
        assets.Clear();
        bigsets.Clear();
        tickets.Clear();
        boxes.Clear();
        userbuff.Clear();
    }

    public RewardBox Add(RewardBox other)
    {
        hunters.AddRange(other.hunters);
        sacrifices.AddVals(other.sacrifices);
        weapons.AddVals(other.weapons);
        assets.AddVals(other.assets);
        bigsets.AddVals(other.bigsets);
        tickets.AddVals(other.tickets);
        boxes.AddVals(other.boxes);
        userbuff.AddRange(other.userbuff);
        return this;
    }

    /// <summary>Hunters come once and user buffs singly, whatever the count.</summary>
    public RewardBox AddItem(Kind kind, string id, int count)
    {
        switch (kind)
        {
            case Kind.asset: assets.AddVal(id, count); break;
            case Kind.bigset: bigsets.AddVal(id, count); break;
            case Kind.box: boxes.AddVal(id, count); break;
            case Kind.hunter: hunters.AddOnce(id); break;
            case Kind.sacrifice: sacrifices.AddVal(id, count); break;
            case Kind.ticket: tickets.AddVal(id, count); break;
            case Kind.userbuff: userbuff.Add(id); break;
            case Kind.weapon: weapons.AddVal(id, count); break;
        }
        return this;
    }
}
