namespace LanternMarch.Engine;

/// <summary>The colours that texts may call by name.</summary>
static class Colours
{
    internal static bool TryRead(ReadOnlySpan<char> text, out Colour colour)
    {
        var hex = text is ['#', ..] ? text : text switch
        {
            "white" => "#FFFFFF",
            "black" => "#000000",
            "red" => "#FF0000",
            "green" => "#4FB28A",
            "lime" => "#00FF00",
            "blue" => "#0000FF",
            "yellow" => "#FFD27A",
            "orange" => "#FFA500",
            "purple" => "#800080",
            "cyan" or "aqua" => "#00FFFF",
            "magenta" or "fuchsia" => "#FF00FF",
            "brown" => "#A52A2A",
            "grey" or "gray" => "#808080",
            "silver" => "#C0C0C0",
            _ => "",
        };
        colour = default;
        if (hex.Length is not (7 or 9) || hex[1..].ContainsAnyExcept("0123456789abcdefABCDEF")) return false;
        colour = Colour.Hex(hex.ToString());
        return true;
    }
}
