using System.Numerics;

namespace LanternMarch.Content;

/// <summary>Where a walking foot is: standing, it goes back as fast as the figure goes ahead; lifted, it swings forward.</summary>
static class Steps
{
    /// <summary>Turn of the foot over one round, clockwise: heel first, flat, pushing off, hanging, toes up.</summary>
    static readonly (float At, float Turn)[] Roll = [(0, -16), (.14f, 0), (.66f, 0), (1, 26), (1.3f, 44), (1.75f, 4), (2, -16)];

    /// <summary>Moves a foot by X and Y and turns it by Z; phase 0 is the moment it touches down.</summary>
    public static Vector3 Foot(Walk walk, float phase)
    {
        phase -= MathF.Floor(phase);
        var reach = walk.Stride * walk.Ground / 2;
        if (phase < walk.Ground) return new(reach - walk.Stride * phase, 0, Turn(phase / walk.Ground));
        var t = (phase - walk.Ground) / (1 - walk.Ground);
        var slope = -walk.Stride * (1 - walk.Ground);
        var (t2, t3) = (t * t, t * t * t);
        var x = -reach * (2 * t3 - 3 * t2 + 1) + reach * (3 * t2 - 2 * t3) + slope * (2 * t3 - 3 * t2 + t);
        return new(x, walk.Lift * MathF.Sin(MathF.PI * MathF.Pow(t, .8f)), Turn(1 + t));
    }

    static float Turn(float at)
    {
        var i = 1;
        while (Roll[i].At < at) i++;
        var t = (at - Roll[i - 1].At) / (Roll[i].At - Roll[i - 1].At);
        return Roll[i - 1].Turn + (Roll[i].Turn - Roll[i - 1].Turn) * (t * t * (3 - 2 * t));
    }

    /// <summary>The body falls onto each standing leg and flies between two; a negative bounce vaults over it, as in a slow walk.</summary>
    public static float Bounce(Walk walk, float loop) => -walk.Bounce * MathF.Cos(MathF.Tau * 2 * (loop - walk.Ground / 2));

    /// <summary>Far legs half a round after near ones; forelegs against hind legs, and the middle ones of six against the others.</summary>
    public static float PhaseOf(string limb) =>
        (limb.Contains("back") ? .5f : 0) + (limb.StartsWith("fore") || limb.EndsWith("_2") ? .5f : 0);
}
