namespace LanternMarch;

/// <summary>
/// The stack of screens: it opens them above each other, hides and closes them. A scene makes one named "Main" below its camera; all
/// screens open there.
/// </summary>
public sealed partial class UICanvas : SortingLayerCanvas, ILoggable
{
    public const string RESOURCE_ROOT = "UI", MAIN_CANVAS = "Main";

    static readonly WorldLocal<Registry> registry = new(() => new());

    sealed class Registry
    {
        public readonly Dictionary<string, UICanvas> Map = [];
        public UICanvas? Main, Recent;
        public bool IsQuitting;
    }

    readonly List<UIObject> openedList = [];

    public static UICanvas? main => registry.Value.Main.Alive() ? registry.Value.Main : null;

    /// <summary>The one registered last.</summary>
    public static UICanvas? recent => registry.Value.Recent.Alive() ? registry.Value.Recent : null;

    public string canvasName { get; set; } = MAIN_CANVAS;
    public bool dontDestroyOnLoad { get; set; }
    public CanvasGroup canvasGroup { get; private set; }
    public Rect rt => Object.Rect;

    public int openedCount => openedList.Count;

    /// <summary>How many of them hide the others.</summary>
    public int openedViewCount { get; private set; }

    // Views are the screens that hide the others.
    public event Action<UIObject>? onOpenUI, onOpenedUI, onCloseUI, onClosedUI, onOpenView, onOpenedView, onCloseView, onClosedView;

    public string LogPrefix() => Dbg.Prefix("UI", nameof(UICanvas));

    /// <summary>The main canvas of a scene.</summary>
    public static UICanvas Make() => new SceneObject(MAIN_CANVAS).Add<UICanvas>();

    public static UICanvas? Get(string canvasName) => registry.Value.Map.GetValueOrDefault(canvasName);

    public static UIObject? FindParent(SceneObject node) => node.FindUp<UIObject>();
    public static UICanvas? FindCanvas(SceneObject node) => node.FindUp<UICanvas>();
    public static UICanvas? FindCanvas(Component component) => component is UIObject uio ? uio.uiCanvas : FindCanvas(component.Object);

    /// <summary>Lets the player use all canvases but some, or keeps him from it.</summary>
    public static void SetInteractable(bool isOn, params ReadOnlySpan<string> except)
    {
        foreach (var (name, canvas) in registry.Value.Map)
            if (!except.Contains(name)) canvas.canvasGroup.Interactable = isOn;
    }

    protected override void Build() => canvasGroup = Object.Add<CanvasGroup>();

    protected override void Awake()
    {
        base.Awake();
        if (dontDestroyOnLoad) World.Current.Scenes.Keep(Object);
        var canvases = registry.Value;
        if (!canvases.Map.TryAdd(canvasName, this))
        {
            this.E("canvasMap already has Canvas -  {0}", canvasName);
            return;
        }
        canvases.Recent = this;
        if (canvasName == MAIN_CANVAS) canvases.Main = this;
    }

    protected override void OnQuit() => registry.Value.IsQuitting = true;

    protected override void OnDestroy()
    {
        if (registry.Value.IsQuitting) return;
        CloseAll(exceptConst: true);
        if (Get(canvasName) == this) registry.Value.Map.Remove(canvasName);
    }
}
