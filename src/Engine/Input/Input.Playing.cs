using System.Numerics;

namespace LanternMarch.Engine;

public sealed partial class Input
{
    /// <summary>Presses and releases as a player would, on what shows this text. Fails if the touch would not get there.</summary>
    public void Click(string text) => Click(Find(text));

    public void Click(Component on) => Click(on.Object);

    public void Click(SceneObject on)
    {
        var place = on.Rect.Centre;
        if (!on.IsActive) throw new InvalidOperationException($"'{on.Name}' isn't shown.");
        var hit = finder.Find(place);
        if (hit == null || !hit.IsUnder(on) && !on.IsUnder(Hearer<IHearClick>(hit) ?? hit))
            throw new InvalidOperationException($"'{on.Name}' can't be touched: {(hit == null ? "nothing takes touches there" : $"'{hit.Name}' lies over it")}.");
        lastPressed = null; // A call says what it means to press, so it is never taken for a hurried second press.
        Click(ToWindow(place));
    }

    public void Click(Vector2 place)
    {
        Press(place);
        Release(place);
    }

    /// <summary>Drags from a thing's middle, by a way in reference pixels, y up.</summary>
    public void Drag(Component from, Vector2 way)
    {
        var start = from.Object.Rect.Centre;
        Press(ToWindow(start));
        Move(ToWindow(start + way / Sprite.PixelsPerUnit / 2));
        Release(ToWindow(start + way / Sprite.PixelsPerUnit));
    }

    Label Find(string text)
    {
        world.Use();
        Label? found = null;
        foreach (var root in world.Scenes.Objects)
            foreach (var label in root.FindAllDown<Label>())
                if (label.Text == text || found == null && label.Text.Contains(text)) found = label;
        return found ?? throw new InvalidOperationException($"No text '{text}' is shown.");
    }

    static Vector2 ToWindow(Vector2 place) => PixelGrid.Current.FromWorld(place);
}
