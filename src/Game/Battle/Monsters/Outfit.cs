using System.Collections.Frozen;
using System.Collections.Immutable;

namespace LanternMarch.Battle;

/// <summary>Gives a figure random clothes each time it is placed.</summary>
public sealed class Outfit : Component, IRandomAttachable
{
    /// <summary>The pieces for one slot, or for several that go together: one place in all lists is drawn. "" is an empty slot.</summary>
    readonly record struct Choice(params ImmutableArray<(string Slot, ImmutableArray<string> Pieces)> Slots);

    static readonly FrozenDictionary<string, ImmutableArray<Choice>> outfits = new Dictionary<string, ImmutableArray<Choice>>
    {
        ["skeleton"] = [new(("shield_01", ["", "shield_01"])), new(("hat_m_01", ["", "hat_m_01"]), ("hat_m_02", ["", "hat_m_02"]))],
        ["abomination"] = [new(("belt_m_01_01", ["belt_m_01_01", "belt_m_01_02"]))],
        ["ghoul"] = [new(("hair_01", ["", "hair_01", "hair_02", "hair_03"]))],
        ["voodooSkeleton"] = [Any("mask_m_01"), Any("skirt_m_01"), Any("weapon_m_01")],
    }.ToFrozenDictionary();

    /// <summary>One of the slot's three own pieces, which count on from its name.</summary>
    static Choice Any(string slot) => new((slot, [slot, slot[..^1] + "2", slot[..^1] + "3"]));

    ImmutableArray<Choice> choices;
    SpineRender render;

    /// <summary>Adds the component to a figure that has more than one outfit; only a few have.</summary>
    internal static void Give(Actor actor, string skeleton)
    {
        if (outfits.TryGetValue(skeleton, out var choices)) actor.Object.Add<Outfit>(o => (o.choices, o.render) = (choices, actor.render));
    }

    public void SetRandomAttachment()
    {
        foreach (var choice in choices)
        {
            var drawn = Visuals.Chance.Range(0, choice.Slots[0].Pieces.Length);
            foreach (var (slot, pieces) in choice.Slots) render.ChangeAttatchment(slot, pieces[drawn]);
        }
    }
}
