/*
 * Bakes the figures found under the content folder and plays their animations frame by frame, to
 * check feet, loops, deaths, hands, outfits and faces as they move. Figure names feed the
 * theories, and a test bakes the figure it is given; PlacesOf then turns an animation into one
 * bone position per frame. World units become pixels by Sprite.PixelsPerUnit before most limits
 * are applied, and y grows upward from a ground at zero. The last test needs no figure: it gives
 * the script reader a temporary file with a broken line.
 */
using System.Numerics;

namespace LanternMarch.Content.Tests.Dolls;

/// <summary>Looks at the real figures: what is written in the animation files is what can be wrong.</summary>
public class SkeletonTests
{
    static readonly string Sources = Path.Combine(Repository(), "content");

    static string Repository()
    {
        // Climbs from the test binaries to the folder that holds the solution file. BaseDirectory
        // usually ends in a separator, so the first step up may strip only that. Above the root
        // GetDirectoryName gives null, and Path.Combine then throws instead of looping on.
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "LanternMarch.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }

    public static TheoryData<string> Figures => [.. SkeletonBuilder.Figures(Sources).Select(f => f.Name)];

    /// <summary>
    /// Theory data carries only names, so the figure is looked up again here. Single makes a
    /// missing or doubled name fail at once.
    /// </summary>
    static SkeletonData Bake(string name) => SkeletonBuilder.Bake(SkeletonBuilder.Figures(Sources).Single(f => f.Name == name));

    [Theory, MemberData(nameof(Figures))]
    public void A_flat_foot_goes_back_as_fast_as_the_figure_goes_ahead(string figure)
    {
        var data = Bake(figure);
        // Only animations that carry the figure along have a stride; for the others there is no
        // speed to compare a foot with.
        foreach (var animation in data.Animations.Where(a => a.Stride > 0))
            foreach (var foot in data.Bones.Select(b => b.Name).Where(n => n.StartsWith("foot")))
            {
                var places = PlacesOf(data, animation, foot);
                // A foot counts as flat while it is within 0.01 units of its own lowest point in
                // this animation, not of the ground.
                var flat = places.Min(p => p.Y) + .01f;
                // The measure is the foot's height in a fresh state with no animation set. A foot
                // that stays more than 0.05 units above that has no ground contact to judge.
                if (flat > new SkeletonState(data).BonePoint(data.FindBone(foot)).Y + .05f) continue; // the figure flies
                // Pairs neighbouring frames and keeps those where the foot is flat in both, which
                // leaves out lifting and landing. The figure faces growing x, so first minus
                // second is positive when the foot goes back.
                var steps = places.Zip(places.Skip(1)).Where(p => p.First.Y < flat && p.Second.Y < flat)
                    .Select(p => (p.First.X - p.Second.X) * Sprite.PixelsPerUnit).ToList();
                // The stride is spread evenly over the frames: a stride of 2 units in 20 frames
                // wants 0.1 units a frame, times the pixels in a unit.
                var wanted = animation.Stride / animation.Frames * Sprite.PixelsPerUnit;
                Assert.True(steps.Count > 0, $"{animation.Name}: {foot} hardly touches the ground");
                Assert.All(steps, s => Assert.True(MathF.Abs(s - wanted) < 1,
                    $"{animation.Name}: {foot} moves {s:0.0} pixels in a frame, expected {wanted:0.0}"));
            }
    }

    static List<Vector2> PlacesOf(SkeletonData data, AnimationData animation, string bone)
    {
        var state = new SkeletonState(data);
        state.Set(animation.Name);
        // The state advances before it is read, so the list begins one frame after the start and
        // its last entry lies at the full length of the animation.
        return [.. Enumerable.Range(0, animation.Frames).Select(_ =>
        {
            state.Advance(1f / AnimationData.FrameRate);
            return state.BonePoint(data.FindBone(bone));
        })];
    }

    [Theory, MemberData(nameof(Figures))]
    public void Loops_close_and_attacks_end_where_they_began(string figure)
    {
        var data = Bake(figure);
        foreach (var animation in data.Animations.Where(a => a.Stride > 0 || a.Name.StartsWith("idle") || a.Name.StartsWith("attack")))
        {
            var state = new SkeletonState(data);
            state.Set(animation.Name);
            for (var bone = 0; bone < data.Bones.Count; bone++)
            {
                // Taken before the advance, as the place to come back to. One full length later
                // the bone must be within 2 pixels of it.
                var first = state.BoneMatrix(bone);
                state.Advance(animation.Length);
                var jump = Vector2.Distance(first.Translation, state.BonePoint(bone)) * Sprite.PixelsPerUnit;
                Assert.True(jump < 2, $"{animation.Name}: {data.Bones[bone].Name} jumps by {jump:0.0} pixels");
                // All bones share one state, so the animation is set again; otherwise the next
                // bone's first place would be read where this advance ended.
                state.Set(animation.Name);
            }
        }
    }

    /// <summary>
    /// A fighter is a figure that has an animation "die_01". Finding them bakes all figures once
    /// already when the theory data is gathered.
    /// </summary>
    public static TheoryData<string> Fighters =>
        [.. SkeletonBuilder.Figures(Sources).Select(f => f.Name).Where(name => Bake(name).Animations.Any(a => a.Name == "die_01"))];

    [Theory, MemberData(nameof(Fighters))]
    public void Deaths_end_still_and_above_the_ground(string figure)
    {
        var data = Bake(figure);
        foreach (var bone in data.Bones.Select(b => b.Name))
        {
            var places = PlacesOf(data, data.Animation("die_01"), bone);
            // Compares the last frame with the one two before it, so the animation needs at least
            // three frames and must have come to rest by then.
            Assert.True(Vector2.Distance(places[^3], places[^1]) * Sprite.PixelsPerUnit < 1, $"{bone} still moves");
            // A lying body may sink a little: down to 6 pixels under the ground passes.
            Assert.True(places[^1].Y * Sprite.PixelsPerUnit > -6, $"{bone} is {-places[^1].Y * Sprite.PixelsPerUnit:0} pixels below the ground");
        }
    }

    [Theory, MemberData(nameof(Fighters))]
    public void Hands_stay_above_the_ground(string figure)
    {
        var data = Bake(figure);
        foreach (var animation in data.Animations.Where(a => (figure, a.Name) != ("voodooSkeleton", "event_01"))) // rises from the ground
            foreach (var hand in data.Bones.Select(b => b.Name).Where(n => n.StartsWith("hand")))
            {
                var lowest = PlacesOf(data, animation, hand).Min(p => p.Y) * Sprite.PixelsPerUnit;
                Assert.True(lowest > -2, $"{animation.Name}: {hand} is {-lowest:0} pixels below the ground");
            }
    }

    [Theory]
    [InlineData("skeleton", "shield_01", "shield_01")]
    [InlineData("skeleton", "hat_m_01", "hat_m_01")]
    [InlineData("skeleton", "hat_m_02", "hat_m_02")]
    [InlineData("abomination", "belt_m_01_01", "belt_m_01_01", "belt_m_01_02")]
    [InlineData("ghoul", "hair_01", "hair_01", "hair_02", "hair_03")]
    [InlineData("voodooSkeleton", "mask_m_01", "mask_m_01", "mask_m_02", "mask_m_03")]
    [InlineData("voodooSkeleton", "skirt_m_01", "skirt_m_01", "skirt_m_02", "skirt_m_03")]
    [InlineData("voodooSkeleton", "weapon_m_01", "weapon_m_01", "weapon_m_02", "weapon_m_03")]
    public void Outfits_have_the_names_that_fighters_choose_from(string figure, string slot, params string[] pieces)
    {
        var data = Bake(figure);
        // Compares the whole list in order, so a piece added, renamed or moved within the slot
        // fails too.
        Assert.Equal(pieces, data.Slots[data.FindSlot(slot)].Own.Select(a => a.Name));
    }

    [Fact]
    public void A_talker_shows_one_face_at_a_time()
    {
        var state = new SkeletonState(Bake("merchant"));
        state.Set("touch_01");
        var faces = new HashSet<string>();
        for (var frame = 0; frame < 56; frame++)
        {
            // Single with a condition fails on no face as well as on two. The set gathers which
            // faces came by over the 56 frames.
            faces.Add(Assert.Single(new SkeletonPose(state).Now().ToArray(), s => s.Sprite.Contains("/face_")).Sprite);
            state.Advance(1f / AnimationData.FrameRate);
        }
        // Neutral, blinking and talking must all have been seen, and no fourth face.
        Assert.Equal(["merchant/face_neutral", "merchant/face_neutral_blink", "merchant/face_talk"], faces.Order());
    }

    [Fact]
    public void A_fault_names_file_and_line()
    {
        var file = Path.GetTempFileName();
        // The fourth line has "x" where the line before it has a frame number. The message must
        // begin with the path and that line, counted from one.
        File.WriteAllText(file, "pose ready torso 3\nanimation idle_01 loop 10\n  0 ready\n  x ready\n");
        var fault = Assert.Throws<InvalidDataException>(() => ScriptReader.Read(file, ""));
        File.Delete(file);
        Assert.StartsWith($"{file}(4): \"x ready\"", fault.Message);
    }
}
