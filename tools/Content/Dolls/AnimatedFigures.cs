namespace LanternMarch.Content;

/// <summary>What the animation files say of each figure, without making skeletons of them.</summary>
static class AnimatedFigures
{
    static readonly Lazy<Dictionary<string, AnimationScript>> scripts = new(() =>
        SkeletonBuilder.Figures(Sources.Folder).ToDictionary(figure => figure.Name, figure => figure.ReadScript()));

    /// <summary>Null for a figure that nobody has animated yet.</summary>
    public static AnimationScript? Find(string skeleton) => scripts.Value.GetValueOrDefault(skeleton);

    /// <summary>The parts of its drawing, by name.</summary>
    public static IEnumerable<string> PartsOf(string skeleton) =>
        Doll.Read(SkeletonBuilder.Figures(Sources.Folder).First(figure => figure.Name == skeleton).Doll).Parts.Select(part => part.Id);

    /// <summary>Whether an event is an effect or a sound; the fighter's code answers all others.</summary>
    public static bool IsShownOrPlayed(string eventName) =>
        eventName.StartsWith("fx", StringComparison.Ordinal) || eventName.StartsWith("sf", StringComparison.Ordinal);

    public static bool IsBlow(string eventName) => !IsShownOrPlayed(eventName) && eventName.Contains("_hit_");

    /// <summary>The names of an animation's events, each once; those of all animations if none is named.</summary>
    public static IEnumerable<string> EventsOf(AnimationScript script, string? animation = null) => script.Animations.Values
        .Where(one => animation == null || one.Name == animation)
        .SelectMany(one => one.Whole(script).Events).Select(one => one.Name).Distinct();
}
