/*
 * Tries the common helpers for texts, paths, curves, scene objects and saved files. Most are plain
 * calls compared with fixed values, but the file test also needs the key in the current settings
 * and a temporary folder. Being a TestWorld, the class fails a test on any logged error that isn't
 * taken, so expected failures are collected with TakeErrors at once.
 */
using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Workshop.Tests;

public sealed class HelperTests : TestWorld
{
    public sealed class Note
    {
        public string Text { get; set; } = "";
        public int Number { get; set; }
    }

    [Fact]
    public void Texts_and_numbers()
    {
        // Paths are built on the root of the machine's own temporary folder, so that they are
        // absolute on Windows as well as elsewhere.
        var root = Path.GetPathRoot(Path.GetTempPath());
        (object? Is, object? Expected)[] cases =
        [
            (DevCommon.GetIndexString(7), "07"), (DevCommon.GetIndexString(10), "10"), (DevCommon.GetIndexString(-3), "0-3"),
            (DevCommon.IsHangul("lamp 등"), true), (DevCommon.IsHangul("lamp 7"), false), (DevCommon.IsHangul(null), false),
            (DevCommon.ParseDigit("a1b2"), 12), (DevCommon.ExtractOnlyChar("a1b2"), "ab"),
            (DevCommon.RemoveSpace(" a b\r\n\\nc"), "abc"), (DevCommon.CarrigeReturn("a" + @"\\n" + "b"), "a\nb"),
            (DevCommon.GetRGBColor(255, 0, 51), new Colour(1, 0, 0.2f, 1)),
            (FileUtil.FileHash([]), "DA39A3EE5E6B4B0D3255BFEF95601890AFD80709"), (FileUtil.FileHash("nowhere"), null),
            (DevCommon.GetFilePathEntierToAsset("/home/Assets/a.png"), "Assets/a.png"),
            (DevCommon.RelativePath(root + "a/b", root + "a/c/d e.txt"), "../c/d e.txt"), (DevCommon.RelativePath("", @"a\b"), "a/b"),
            (DevCommon.RelativePath("/a", null), ""),
        ];
        foreach (var (value, expected) in cases) Assert.Equal(expected, value);
        // ParseDigit joins the digits it finds, "a1b2" giving 12, but a text without digits is an
        // error and not 0.
        Assert.Throws<FormatException>(() => DevCommon.ParseDigit("none"));
    }

    [Fact]
    public void Ways_lead_through_their_points()
    {
        Vector3[] points = [new(0, 0, 0), new(1, 2, 0), new(4, 0, 0)];
        // Three points lie at 0, 0.5 and 1 along the curve, which has to pass through each.
        for (var i = 0; i < points.Length; i++) AssertNear(points[i], DevCommon.PointInCurve(points, i / 2f));
        // The generator puts a control point before the first and after the last. This path ends
        // where it began, so both are taken from across the seam, here (1, 0, 0) each time.
        Assert.Equal([new(1, 0, 0), new(0, 0, 0), new(1, 0, 0), new(0, 0, 0), new(1, 0, 0)],
            DevCommon.PathControlPointGenerator([new(0, 0, 0), new(1, 0, 0), new(0, 0, 0)]));
        Assert.Equal(points[0], DevCommon.GetBezier(points[0], points[1], points[2], 0));
        Assert.True(DevCommon.GetBezier(points[0], points[1], points[2], 1).X > 4);
        AssertNear(new(0, 0, 2), DevCommon.GetRadiusVector(2, 90));
        AssertNear(new(2, -5, 0), DevCommon.GetParabola(new(0, 0, 0), new(1, 0, 0), 2, 2.5f));

        static void AssertNear(Vector3 expected, Vector3 value) => Assert.True(Vector3.Distance(expected, value) < 1e-4f, $"{value}, not {expected}");
    }

    [Fact]
    public void Objects_are_copied_and_found()
    {
        // To be read from the inside: Hip hangs on the body, the pelvis on Hip, and the hand on
        // the pelvis.
        var root = new Template("Body", body => new SceneObject("Bip01_L_Hand", new SceneObject("Bip001 Pelvis", new SceneObject("Hip", body)))).Make();
        Assert.Equal("Bip001 Pelvis", DevCommon.GetPelvisTransform(root)!.Name);
        Assert.Equal("Bip01_L_Hand", DevCommon.GetBoneTransform(root, BONE_TYPE.HAND_LEFT)!.Name);
        Assert.Same(root, DevCommon.GetBoneTransform(root, BONE_TYPE.NONE));
        Assert.Null(DevCommon.GetHeadTransform(root));
        var copy = DevCommon.InstantiateFromMemory(root, "Twin", new(1, 0, 0), 90, root);
        Assert.Equal((root, "Twin", new Vector3(1, 0, 0), "Hip"), (copy.Parent, copy.Name, copy.LocalPosition, copy.Children[0].Name));
        // Rotated by 90 degrees, (2, 0, 0) becomes (0, 2, 0), and the copy's position (1, 0, 0)
        // makes it (1, 2, 0).
        AssertNear(new(1, 2, 0), DevCommon.GetVectorByTransform(new(2, 0, 0), copy));
        (copy.Rotation, copy.Turn) = (0, 180);
        // A Turn of 180 flips x instead: -2 + 1 = -1.
        AssertNear(new(-1, 0, 0), DevCommon.GetVectorByTransform(new(2, 0, 0), copy));

        static void AssertNear(Vector3 expected, Vector3 value) => Assert.True(Vector3.Distance(expected, value) < 1e-4f, $"{value}, not {expected}");
    }

    [Fact]
    public void An_object_comes_back_from_its_file_with_the_right_key_only()
    {
        var folder = Directory.CreateTempSubdirectory();
        var file = Path.Combine(folder.FullName, "note.xml");
        var note = new Note { Text = "등불 & <light>", Number = 7 };
        DevCommon.SerializeObject(note, file);
        Assert.Equal(note.Text, DevCommon.DeserializeObject<Note>(file)!.Text);

        // Without a key nothing is encrypted: the result is null and one error names the missing
        // setting. Taking the error also empties the list for the check further down.
        Assert.Null(DevCommon.EncryptObject(note, file));
        Assert.Contains(DevCommon.KeySetting, Assert.Single(TakeErrors()));
        Settings.Current.Set(DevCommon.KeySetting, "01234567890123456789012345678901");
        var text = DevCommon.EncryptObject(note, file)!;
        Assert.Equal(7, DevCommon.DecryptObject<Note>(file)!.Number);
        // This key differs in its first character only, which is enough to make decryption give
        // null.
        Settings.Current.Set(DevCommon.KeySetting, "11234567890123456789012345678901");
        Assert.Null(DevCommon.DecryptObjectFromString<Note>(text));
        // The logged error must not give away any of the note's text.
        Assert.DoesNotContain("light", Assert.Single(TakeErrors()));
        folder.Delete(recursive: true);
    }
}
