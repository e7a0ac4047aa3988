/*
 * Reads the picture sources of the game and checks the plan made from them: atlas contents, names,
 * pivots and effect frames. One list of pictures is shared by the tests. Only the doll test
 * rasterises, to compare a figure put together from its parts with the same figure drawn whole.
 */
using System.Numerics;
using SkiaSharp;

namespace LanternMarch.Content.Tests.Pictures;

/// <summary>The game's own sources, planned but not drawn.</summary>
public sealed class SourcesTests
{
    static readonly string Sources = Path.Combine(Root(AppContext.BaseDirectory), "content", "pictures");
    /// <summary>
    /// Read at first use and then kept, so the sources are planned once however many tests ask.
    /// </summary>
    static readonly Lazy<PictureList> All = new(() => PictureList.Of(Sources));

    /// <summary>
    /// Climbs one folder per call until the solution file is found.
    /// </summary>
    static string Root(string folder) =>
        File.Exists(Path.Combine(folder, "LanternMarch.slnx")) ? folder : Root(Path.GetDirectoryName(folder)!);

    [Fact]
    public void Every_atlas_finds_its_pictures_and_holds_the_names_that_code_asks_for()
    {
        var names = All.Value.Pictures.Select(p => p.Name).ToList();
        // Atlases and tests look pictures up by name, so a doubled name would make the choice
        // between two pictures unclear.
        Assert.Equal(names.Distinct().Count(), names.Count);
        var atlases = new AtlasList(Path.Combine(Sources, "atlases.txt")).Resolve(names).ToDictionary(a => a.Name, a => a.Sprites);

        (string Atlas, string Names)[] wanted =
        [
            ("UIWeapon", "DK0100 FA0603"), ("hunterFace", "witch bringer"), ("WeaponBackground", "back_6"),
            ("Emblem", "emblem_000 emblem_047"), ("Items", "icon_back box_stage1 box_stage1_Open box_gift_Open tag_dosan"),
            ("SkillIcon", "skill_witch_1 skill_teamSpeed"), ("UIStage", "buff_stun theme_dosan"), ("pvp", "1st 2nd 3rd witch league_8"),
            ("UICommon", "jewel hellCoin teamCoin skullCoin stone stoneCw essence samReserve sam5x elite pvp dun dundrop expedit"),
            ("themeSelect", "dosan hanbing gumsu hwatang pungdo"), ("passivePackIcons", "spd3x hideLv"),
            ("hunterPackPortraits", "ronin"), ("shop", "jewel.6"), ("GuideQuestIcons", "quest_stage face_witch"),
            ("weaponSlot", "weapon_transcend_1 weapon_transcend_2 back_1 frame_6 line_3 case_4"), ("challengeQuest", "quest_boss"),
            ("sacrifices", "sac_comb"), ("teamsettingBack", "dosan duel dungeon"), ("Event", "icon_01"),
        ];
        // The atlases must match exactly, whereas further sprites within an atlas are allowed.
        Assert.Equal(wanted.Select(w => w.Atlas).Order(), atlases.Keys.Order());
        foreach (var (atlas, expected) in wanted)
            Assert.All(expected.Split(' '), name => Assert.Contains(name, atlases[atlas].Keys));
    }

    [Theory]
    [InlineData("hunters", "witch")]
    [InlineData("npcs", "merchant")]
    public void A_doll_put_together_from_its_parts_is_the_doll_as_drawn(string folder, string name)
    {
        var doll = Doll.Read(Path.Combine(Sources, folder, name + ".svg"));
        var size = new SKImageInfo((int)doll.Canvas.X, (int)doll.Canvas.Y, SKColorType.Rgba8888, SKAlphaType.Premul);
        var drawn = SvgFile.Read(Path.Combine(Sources, folder, name + ".svg")).All();
        // Stretched keeps the whole canvas uncut, so its bytes line up with those of the bitmap
        // below.
        var whole = Rasteriser.Draw(new Picture("whole", "g", drawn, doll.Canvas, 1) { Edge = Edge.Stretched });
        using var bitmap = new SKBitmap(size);
        // Parts are drawn in the doll's order, later ones over earlier ones, and hidden ones are
        // left out as they are from the whole. The canvas is closed before the bitmap's bytes are
        // read.
        using (var canvas = new SKCanvas(bitmap))
            foreach (var part in doll.Parts.Where(p => !p.Hidden))
            {
                var picture = All.Value.Pictures.First(p => p.Name == $"{name}/{part.Id}");
                Assert.Equal(part.Pivot, picture.Pivot);
                // Density 1 matches the scale of the doll's canvas. The raster is cut to what
                // shows, so its X and Y are needed to put it back in place.
                var cut = Rasteriser.Draw(picture with { Density = 1 });
                using var image = SKImage.FromPixelCopy(size.WithSize(cut.Width, cut.Height), cut.Pixels);
                canvas.DrawImage(image, cut.X, cut.Y, SKSamplingOptions.Default);
            }

        // Averages over all colour and alpha bytes, which leaves room for small differences where
        // parts meet: one byte in a hundred off by 10 gives 0.1 and passes.
        var difference = whole.Pixels.Zip(bitmap.Bytes).Average(p => Math.Abs(p.First - p.Second));
        Assert.True(difference < 0.2, $"the parts differ from the whole by {difference:0.00} of 255");
    }

    [Fact]
    public void Eyes_close_weapons_hang_by_their_grip_and_strips_are_cut_frame_by_frame()
    {
        Picture Find(string name) => All.Value.Pictures.Single(p => p.Name == name);

        // The head has eyes to close, so its blink must be a different drawing; the hat has none
        // and must get no blink picture.
        Assert.NotEqual(Find("witch/head").Art, Find("witch/head_blink").Art);
        Assert.DoesNotContain(All.Value.Pictures, p => p.Name == "witch/hat_blink");
        // The grip is scaled along with the weapon: (48, 157) times 1.2 is (57.6, 188.4).
        Assert.Equal(new Vector2(48, 157) * 1.2f, Find("weapon/DK0100").Pivot);
        var burn = All.Value.Effects.Single(e => e.Name == "burn");
        Assert.Equal(8, burn.FrameNames.Count());
        // A frame has its own size and pivot, not those of the strip: here 128 by 128, hung from
        // the middle and 108 down.
        Assert.Equal((new Vector2(128, 128), new Vector2(64, 108)), (Find("fx/burn/7").Size, Find("fx/burn/7").Pivot));
        Assert.True(burn.Loops && !burn.Under);
    }
}
