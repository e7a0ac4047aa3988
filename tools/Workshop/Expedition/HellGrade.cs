using System.Collections.Immutable;
using LanternMarch.UI;

namespace LanternMarch.UIExpedition;

/// <summary>How hard the road into a hell is, from 1 to 5, as all screens of the expedition show it.</summary>
static class HellGrade
{
    static readonly ImmutableArray<string> hells = ["dosan", "hanbing", "gumsu", "hwatang", "pungdo"];

    internal static string Name(int grade) => Kit.Say(grade * 10 + 1014070);
    internal static Sprite? Picture(int grade) => World.Current.Content.Sprites.Find($"icon/theme_{hells[grade - 1]}");

    /// <summary>The colour of texts.</summary>
    internal static Colour Colour(int grade) => grade switch
    {
        1 => new(1, 1, 1),
        2 => new(0.49f, 1, 0.39f),
        3 => new(0, 1, 0.98f),
        4 => new(1, 0.76f, 0.14f),
        5 => new(1, 0, 0.96f),
        _ => new(0, 0, 0, 0),
    };

    /// <summary>The colour of the background behind these texts.</summary>
    internal static Colour Ground(int grade) => grade switch
    {
        1 => new(0.47f, 0.31f, 0.28f, 0.5f),
        2 => new(0.17f, 0.5f, 0.21f, 0.5f),
        3 => new(0.2f, 0.37f, 0.72f, 0.5f),
        4 => new(0.84f, 0.56f, 0.01f, 0.5f),
        _ => new(0.41f, 0.3f, 0.57f, 0.5f),
    };
}
