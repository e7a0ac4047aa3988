using System.Reflection;

namespace LanternMarch.Gallery;

/// <summary>
/// Makes a static method without parameters a page of the gallery: it builds a scene, in which a camera stands already.
/// A page is found wherever it stands.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = false)]
sealed class PageAttribute(string name) : Attribute
{
    public string Name { get; } = name;

    internal static IEnumerable<(string Name, Action Build)> FindAll() =>
        from type in typeof(PageAttribute).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        let page = method.GetCustomAttribute<PageAttribute>()
        where page != null
        orderby page.Name
        select (page.Name, method.CreateDelegate<Action>());
}
