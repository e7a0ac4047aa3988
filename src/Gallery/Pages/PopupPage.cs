/*
 * Opens the armoury popup on a canvas above a scenery, with some weapons, with none, or with very
 * long names. The three pages differ only in the list they pass to the shared Build.
 */
namespace LanternMarch.Gallery;

/// <summary>A whole popup over the field, as the game opens them.</summary>
static class PopupPage
{
    [Page("popup")]
    internal static void Build() => Build(Weapon.Some());

    [Page("popup_empty")]
    internal static void BuildEmpty() => Build([]);

    [Page("popup_long")]
    internal static void BuildLong() => Build(LongNames());

    static void Build(List<Weapon> weapons)
    {
        Scenery.Make(Place.Get("dosan"), Place.Get("dosan").Variant("moon"));
        var sheet = new SceneObject("Popups").Add<Canvas>(c => c.Layer = "UI_3");
        sheet.With(Parts.Part<Pop_Armory>(p => p.Show(weapons)));
    }

    /// <summary>
    /// Each weapon is copied with changes, so those from Some stay as they were. A level of 12
    /// becomes 12000, to try wide numbers as well.
    /// </summary>
    static List<Weapon> LongNames() => Weapon.Some().ConvertAll(w => w with
    {
        Name = w.Name + " 그리고 끝나지 않는 밤의 아주 긴 이름",
        SecondName = w.SecondName + " of the Night That Never Ends",
        Level = w.Level * 1000,
    });
}
