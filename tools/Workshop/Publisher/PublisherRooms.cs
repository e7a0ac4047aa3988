using LanternMarch.Workshop;

namespace LanternMarch.ZorbePlus.Vakt.Example;

/// <summary>The pages of the publisher's SDK: one for every call, for each kind of device, and two old menus.</summary>
static class PublisherRooms
{
    internal static Room[] All =>
    [
        Of<ZQExampleBase>(), Of<ZQIOSExample>(), Of<ZQAndroidExample>(), Of<ZQWSAExample>(), Of<ZQWindowsExample>(),
        new(ZQMenuScript.Scene, static () => new SceneObject("Menu").Add<ZQMenuScript>()),
        new(ZQAnotherMenuScript.Scene, static () => new SceneObject("Menu").Add<ZQAnotherMenuScript>()),
    ];

    static Room Of<T>() where T : ZQExampleBase, new() => new(typeof(T).Name, static () => new SceneObject(typeof(T).Name).Add<T>());
}
