/*
 * Shows what sprites can do, in two halves. The upper half is a canvas with frames of several
 * sizes and with fillings that Pulse keeps moving. The lower half is a row of figures from Puppet,
 * placed as scene objects outside the canvas, each with a different look. Show builds one such
 * figure and returns it, so that Figures can go on to fade, turn or clip it.
 */
using System.Numerics;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Gallery;

/// <summary>What can be done with a sprite.</summary>
static class SpritesPage
{
    static readonly TextStyle heading = new(18) { Colour = Colour.Hex("#FFD27A") };

    static SpriteLibrary Sprites => World.Current.Content.Sprites;

    [Page("sprites")]
    internal static void Build()
    {
        var sheet = new SceneObject("Sheet").Add<Canvas>();
        // The order matters: the dark veil has to come after the backdrop to dim it, and before
        // the texts to leave them bright.
        sheet.With(
            Picture(Sprites.Find("backdrop/gumsu")).Fill(),
            Part<Image>(i => i.Colour = Colour.Hex("#14121B").WithAlpha(0.75f)).Fill(),
            Column(gap: 24).At(Align.TopLeft, 48, 24).With(
                Section("Margins keep their size",
                    Frame("ui/popup_frame", 120, 110), Frame("ui/popup_frame", 300, 150), Frame("ui/speech_bubble", 260, 90),
                    Frame("ui/btn_primary", 96, 56), Frame("ui/btn_primary", 240, 56)),
                Section("Fillings grow from any side, or like a clock",
                    Filled("ui/icon_gift", FillFrom.Left), Filled("ui/icon_gift", FillFrom.Bottom), Filled("ui/icon_gift", FillFrom.Right),
                    Filled("ui/gauge_ring_fill", FillFrom.Clockwise), Filled("ui/gauge_ring_fill", FillFrom.Counterclockwise),
                    Filled("view/dosan", FillFrom.Clockwise)),
                Label("Looks: as drawn, tinted, grey, hit, glowing, pale, turned, and cut by a frame", heading)));
        Figures();
    }

    static Column Section(string title, params ReadOnlySpan<Component?> shown) =>
        Column(gap: 12).With(Label(title, heading), Row(gap: 28).With(shown));

    static Image Frame(string sprite, float width, float height) => Picture(Sprites.Find(sprite)).Size(width, height);

    static Image Filled(string sprite, FillFrom from)
    {
        // Pulse sits on the same object as the picture, where it looks for its Image. The 0 given
        // to the filling is just a start, since Pulse sets the amount anew at each update.
        var picture = Picture(Sprites.Find(sprite)).Size(96, 96).Also<Image, Pulse>();
        (picture.KeepsShape, picture.Filling) = (true, new Filling(from, 0));
        return picture;
    }

    sealed class Pulse : Component
    {
        /// <summary>
        /// The cosine makes the amount start at 0, reach 1 when Time.Now is about 3.49, and return
        /// to 0 at about 6.98, without a jump.
        /// </summary>
        protected override void Update() => Object.Find<Image>()!.FillAmount = 0.5f - 0.5f * (float)Math.Cos(Time.Now * 0.9);
    }

    static void Figures()
    {
        Show(0);
        Show(1, g => g.Colour = Colour.Hex("#8FD3E8"));
        Show(2, g => g.Look = new Look(Grey: 1));
        Show(3, g => g.Look = new Look(Fill: Colour.White.WithAlpha(0.8f)));
        Show(4, g => g.Look = new Look(Blend.Additive));
        Show(5).Add<Opacity>(o => o.Value = 0.4f);
        Show(6).LocalTurn = 180;
        Show(7).Add<RoundTrip>();
    }

    /// <summary>
    /// Columns stand 1.85 apart: column 0 at x = -6.5 and column 7 at 6.45, so eight figures lie
    /// nearly even about the middle.
    /// </summary>
    static SceneObject Show(int column, Action<SpriteGraphic>? change = null)
    {
        var figure = Puppet.Build(new SceneObject("Figure") { LocalPosition = new Vector3(column * 1.85f - 6.5f, -4.1f, 0) }, "gumiho");
        // Sorting goes on the stand, the figure's parent. The scale set next replaces the 0.55
        // from Puppet.
        figure.Parent!.Add<Sorting>(s => s.Layer = "Object_0");
        figure.LocalScale = new Vector3(0.65f);
        // A figure is many sprites, so a change of colour or look has to reach each SpriteGraphic
        // below it.
        if (change != null) figure.FindAllDown<SpriteGraphic>().ForEach(change);
        return figure;
    }

    /// <summary>Turns its object under a frame that stands still.</summary>
    sealed class RoundTrip : Component, IPaintScope
    {
        public void Enter(Painter painter)
        {
            // The frame is placed from the parent, which doesn't turn. Taken from this object's
            // own matrix, it could move along with the figure.
            var middle = Object.Parent!.WorldMatrix.Translation + new Vector2(0, 0.9f);
            // And narrows the clip that is already in force instead of replacing it.
            painter.State.Clip = painter.State.Clip.And(Box.Around(middle, new Vector2(1.4f, 1.4f)));
        }

        /// <summary>
        /// Swings between -20 and 20, back and forth once while Time.Now grows by about 3.14.
        /// </summary>
        protected override void Update() => Object.LocalRotation = 20 * (float)Math.Sin(Time.Now * 2);
    }
}
