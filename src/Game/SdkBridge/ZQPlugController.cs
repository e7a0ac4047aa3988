namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>
/// The game's only way to the publisher's SDK: one operation for each of its methods. Most answers come later, to the pair of listeners
/// that the operation was given.
/// </summary>
public sealed partial class ZQPlugController : Component
{
    const string PERMISSION_PREFIX = "android.permission.";

    static readonly WorldLocal<ZQPlugController?> instance = new();

    IPublisher zqFacade = null!;

    public static ZQPlugController Instance => instance.Value.Alive() ? instance.Value : instance.Value = Make();

    static ZQPlugController Make()
    {
        var holder = World.Current.Scenes.Objects.FirstOrDefault(thing => thing.Name == Constants.ZORBEPLUS_OBJECT)
            ?? new SceneObject(Constants.ZORBEPLUS_OBJECT);
        World.Current.Scenes.Keep(holder);
        return holder.GetAdd<ZQPlugController>();
    }

    protected override void Awake()
    {
        zqFacade = Outside.In.Publisher;
        zqFacade.Initialize(OnEvent, OnEvent2);
    }

    void Call(string method, params ReadOnlySpan<object?> args) => zqFacade.Call(method, args);

    bool Ask(string method, params ReadOnlySpan<object?> args) => zqFacade.Call(method, args) is true;

    string AskText(string method, params ReadOnlySpan<object?> args) => zqFacade.Call(method, args) as string ?? "";
}
