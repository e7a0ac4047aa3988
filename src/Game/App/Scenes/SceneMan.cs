using LanternMarch.UI;

namespace LanternMarch;

/// <summary>Changes the scene, at once or behind a fade, and passes a parameter from the old mode to the new one.</summary>
public sealed partial class SceneMan : SingletonMono<SceneMan>, ILoggable
{
    public delegate void SceneChangeCallback(SceneKind prevScene, SceneKind nextScene);

    static readonly WorldLocal<SceneChangeCallback?> changing = new(), loaded = new(), unloaded = new();

    /// <summary>Just before a change begins.</summary>
    public static event SceneChangeCallback? onSceneChange { add => changing.Value += value; remove => changing.Value -= value; }

    public static event SceneChangeCallback? onSceneLoaded { add => loaded.Value += value; remove => loaded.Value -= value; }
    public static event SceneChangeCallback? onSceneUnloaded { add => unloaded.Value += value; remove => unloaded.Value -= value; }

    readonly SafeCoroutine sceneChanger;

    public SceneMan() => sceneChanger = new(this);

    public SceneKind prevScene { get; private set; }

    /// <summary>The present scene, or the next one as soon as a change begins: a mode finds its own scene here in Awake.</summary>
    public SceneKind curScene { get; private set; }

    public object? sceneParam { get; private set; }

    public string LogPrefix() => Dbg.Prefix("Scene");

    protected override void OnAwake()
    {
        var scenes = World.Current.Scenes;
        curScene = PrimTools.ToEnum(scenes.Active, SceneKind.None, ignoreCase: true);
        scenes.Loaded += () => loaded.Value?.Invoke(prevScene, curScene);
        scenes.Unloaded += () => unloaded.Value?.Invoke(prevScene, curScene);
    }

    /// <summary>Changes at once, without a fade, and undoes <see cref="SetFade"/>.</summary>
    public void ChangeScene(SceneKind gameScene, object? param = null)
    {
        Begin(gameScene, param);
        World.Current.Scenes.Load($"{gameScene}");
        fadeMan.Reset();
    }

    /// <summary>Changes behind a fade. Replaces a change under way.</summary>
    public void ChangeSceneAsync(SceneKind gameScene, object? param = null)
    {
        Begin(gameScene, param);
        sceneChanger.Start(Change($"{gameScene}"));
    }

    /// <summary>Only sets the parameter and the scenes' names, without changing the scene.</summary>
    public void SetSceneParam(SceneKind gameScene, object? param) => (sceneParam, prevScene, curScene) = (param, curScene, gameScene);

    /// <summary>The parameter of the last change. Without retainParam, it is cleared.</summary>
    public object? GetSceneParam(bool retainParam)
    {
        var param = sceneParam;
        if (!retainParam) sceneParam = null;
        return param;
    }

    /// <inheritdoc cref="GetSceneParam(bool)"/>
    public T? GetSceneParam<T>(bool retainParam) => (T?)GetSceneParam(retainParam);

    void Begin(SceneKind gameScene, object? param)
    {
        SetSceneParam(gameScene, param);
        changing.Value?.Invoke(prevScene, curScene);
    }

    IEnumerator<Wait> Change(string scene)
    {
        var (isOn, fadeOut, fadeIn) = (fadeMan.isOn, fadeMan.fadeOutDuration, fadeMan.fadeInDuration);
        if (isOn && fadeOut > 0) Fader.In.Open(fadeMan.fadeColor, fillColorOnStart: false).FadeOut(fadeOut);
        var load = World.Current.Scenes.LoadInBackground(scene);
        yield return Wait.For(() => load.Progress >= 0.9f && !(isOn && Fader.isFading));
        load.MayActivate = true;
        yield return load;
        if (!isOn) yield break;
        if (fadeIn > 0) Fader.In.FadeIn(fadeIn, Fader.In.Close);
        else Fader.In.Close();
    }
}
