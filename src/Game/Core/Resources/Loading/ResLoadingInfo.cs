namespace LanternMarch;

/// <summary>Loads something that the program brings along.</summary>
public sealed class ResLoadingInfo(string name, Type type) : LoadingInfo(name)
{
    Task<object?>? request;

    internal override string key => $"{name}:{type.Name}";
    public override bool isDone => request?.IsCompleted == true;
    public override float progress => isDone ? 1 : 0;
    public override object? asset => request is { IsCompletedSuccessfully: true } ? request.Result : null;

    internal static object? Find(string name, Type type) =>
        type == typeof(Template) ? ResourceMan.In.GetPrefab(name) : World.Current.Content.Find(name, type);

    internal override void StartLoading()
    {
        var content = World.Current.Content;
        // Templates are recipes and belong to the running game. All else is read from the disk.
        request = type == typeof(Template) ? Task.FromResult(Find(name, type)) : Task.Run(() => content.Find(name, type));
    }
}
