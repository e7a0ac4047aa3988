namespace LanternMarch.Workshop;

/// <summary>Small scripts with which parts of the game were tried out. Each press puts one on a fresh object; the last one goes.</summary>
static class ScriptList
{
    const string Stage = "Script";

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
        Of<SortTestDic>(),
        Of<SaveRaw_Test>(),
        Of<CoinGenerate_Test>(),
        Of<TableTest>(),
        Of<SerializableTest>(),
        Of<PoolTest>("Fire", static s => s.Fire()),
        Of<DrawGizmoBounds>(),
        Of<GameStateInit>("Enter", static s => s.Enter()),
        Of<GameStateMainMenu>("Process", static s => s.Process()),
        Of<GameStateNormalPlay>("Exit", static s => s.Exit()),
    ]));

    static Trial Of<T>() where T : Component, new() => new(typeof(T).Name, static () => Put<T>());

    static Trial Of<T>(string operation, Action<T> call) where T : Component, new() =>
        new($"{typeof(T).Name} {operation}", () => call(Put<T>()));

    static T Put<T>() where T : Component, new()
    {
        World.Current.Scenes.Objects.FirstOrDefault(static thing => thing.Name == Stage)?.Destroy();
        var stage = new SceneObject(Stage);
        // Before the page.
        stage.Add<Sorting>(static s => s.Layer = SortingLayerBase.DEFAULT_UI_SORTINGLAYER);
        return stage.Add<T>();
    }
}
