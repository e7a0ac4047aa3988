/*
 * Offers a page of trials, each of which puts one script on a fresh stage object. The Of overloads
 * turn a component type into a trial, Put adds the component, and Clear swaps the old stage for a
 * new one first. The stage is found again by its name alone, so no reference to it is kept between
 * presses.
 */
using System.Numerics;

namespace LanternMarch.Workshop;

/// <summary>
/// Small scripts with which parts of the game were tried out. Each press puts one on a new object, and removes that of the press before.
/// </summary>
static class ScriptList
{
    const string Stage = "Script";

    /// <summary>
    /// The trials are built when the room's delegate runs, not when this class is first used.
    /// </summary>
    internal static Room Room { get; } = new("Scripts", static () => TrialPage.ShowWithLog("Scripts",
    [
        Of<BigData_NoTest>(),
        Of<ClassTransTest>(),
        Of<ClassTransTest>("TestClass", static s => s.TestClass()),
        Of<ClassTransTest>("TestArr", static s => s.TestArr()),
        Of<ClassTransTest>("TestStruct", static s => s.TestStruct()),
        Of<DIPTest>(),
        Of<PropertyTest>(),
        Of<Test_DateTime>(),
        Of<TimeTest>(),
        Of<TimeTest>("TestResetTime2", static s => s.TestResetTime2()),
        Of<TestCrashReporter>(),
        Of<TestSpineDataGet>(),
        Of<SingleTweenTest>(),
        Of<TweenRewindTest>(),
        Of<TextRollerTest>("TestFunt", static s => s.TestFunt()),
        Of<SortTestDic>(),
        Of<SaveRaw_Test>(),
        Of<CoinGenerate_Test>(),
        new(nameof(BeizerBox), static () => PutBox()),
        Of<TableTest>(),
        Of<SerializableTest>(),
        Of<PoolTest>("Fire", static s => s.Fire()),
        Of<DrawGizmoBounds>(),
        Of<GameStateInit>("Enter", static s => s.Enter()),
        Of<GameStateMainMenu>("Process", static s => s.Process()),
        Of<GameStateNormalPlay>("Exit", static s => s.Exit()),
    ]));

    static Trial Of<T>() where T : Component, new() => new(typeof(T).Name, static () => Put<T>());

    /// <summary>
    /// Calls the operation right after the component is added, on that new instance. A second
    /// operation of the same script therefore starts with fresh fields, not with what the first
    /// left behind.
    /// </summary>
    static Trial Of<T>(string operation, Action<T> call) where T : Component, new() =>
        new($"{typeof(T).Name} {operation}", () => call(Put<T>()));

    static T Put<T>() where T : Component, new() => Clear().Add<T>();

    /// <summary>
    /// The box needs two other objects, which Put can't supply, so it has a trial of its own. The
    /// three stand at (-4, 0), (0, 3) and (4, 0), and the middle one only bends the path.
    /// </summary>
    internal static BeizerBox PutBox()
    {
        var stage = Clear();
        var (bend, target) = (Show("soul", new Vector3(0, 3, 0)), Show("rank", new Vector3(4, 0, 0)));
        // The points are handed over in the callback of Add, so the box has them by the time it is
        // returned.
        return Show("team", new Vector3(-4, 0, 0)).Add<BeizerBox>(box => (box.curvePoint, box.target) = (bend, target));

        SceneObject Show(string icon, Vector3 place)
        {
            // A child of the stage, so that it goes when the stage is removed.
            var thing = new SceneObject(icon, stage) { Position = place };
            thing.Add<SpriteGraphic>(g => g.Sprite = World.Current.Content.Sprites.Find($"ui/icon_{icon}"));
            return thing;
        }
    }

    static SceneObject Clear()
    {
        // One match is enough, since each stage is made here, after the one before was destroyed.
        // On the first press there is none, and nothing happens. A script that renames its object
        // would escape this search.
        World.Current.Scenes.Objects.FirstOrDefault(static thing => thing.Name == Stage)?.Destroy();
        var stage = new SceneObject(Stage);
        // Drawn in front of the page.
        stage.Add<Sorting>(static s => s.Layer = SortingLayerBase.DEFAULT_UI_SORTINGLAYER);
        return stage;
    }
}
