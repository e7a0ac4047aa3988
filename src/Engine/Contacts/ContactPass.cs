namespace LanternMarch.Engine;

/// <summary>
/// Finds which bodies came into which attacks, and which left. Listeners are told after all pairs were tested, and only of contacts of
/// which neither side has been switched off meanwhile.
/// </summary>
sealed class ContactPass
{
    readonly record struct Contact(AttackVolume Attack, int AttackPeriod, Body Body, int BodyPeriod, bool Touches, float Way);

    readonly List<AttackVolume> attacks = [];
    readonly List<Body> bodies = [];
    readonly List<Contact> found = [];

    internal ContactPass(World world) => world.Each(Phase.Contacts, Meet);

    internal void Add(AttackVolume attack) => attacks.Add(attack);
    internal void Remove(AttackVolume attack) => attacks.Remove(attack);

    internal void Add(Body body) => bodies.Add(body);

    internal void Remove(Body body)
    {
        bodies.Remove(body);
        foreach (var attack in attacks) attack.Touching.Remove(body);
    }

    internal void Meet(AttackVolume attack)
    {
        if (!attack.IsActive) return;
        foreach (var body in bodies) body.Place();
        var first = found.Count;
        Collect(attack);
        Tell(first);
    }

    void Meet()
    {
        foreach (var body in bodies) body.Place();
        foreach (var attack in attacks) Collect(attack);
        Tell(0);
    }

    void Collect(AttackVolume attack)
    {
        attack.Place();
        var first = found.Count;
        foreach (var body in bodies)
        {
            var touches = attack.Meets(body, out var way);
            if (touches == attack.Touching.Contains(body)) continue;
            // What a shot meets first is told first.
            var place = found.Count;
            while (place > first && found[place - 1].Way > way) place--;
            found.Insert(place, new Contact(attack, attack.Period, body, body.Period, touches, way));
        }
        attack.Passed();
    }

    /// <summary>Tells of the contacts from here on. A listener may ask for more, which then come and go on top of them.</summary>
    void Tell(int first)
    {
        for (var i = first; i < found.Count; i++)
        {
            var (attack, attackPeriod, body, bodyPeriod, touches, _) = found[i];
            if (!attack.IsActive || attack.Period != attackPeriod || !body.IsActive || body.Period != bodyPeriod) continue;
            if (attack.Touching.Contains(body) == touches) continue;
            try { attack.Tell(body, touches); }
            catch (Exception e) { Journal.Failed(e, attack.Object); }
        }
        found.RemoveRange(first, found.Count - first);
    }
}
