using System.Reflection;

namespace LanternMarch.Engine;

/// <summary>Where a component stands in its life, and its places in the frame's call lists.</summary>
struct CallState()
{
    internal bool Awoken, Enabled, Started;
    internal int UpdateIndex = -1, LateIndex = -1;
    internal FrameCalls Wants;
}

[Flags]
enum FrameCalls { None = 0, Start = 1, Update = 2, LateUpdate = 4 }

/// <summary>Which of the per-frame calls a component type answers, so that nobody calls empty methods.</summary>
static class FrameCallsOf<T> where T : Component
{
    internal static readonly FrameCalls Value =
        Answers(nameof(Component.Start), FrameCalls.Start) |
        Answers(nameof(Component.Update), FrameCalls.Update) |
        Answers(nameof(Component.LateUpdate), FrameCalls.LateUpdate);

    static FrameCalls Answers(string method, FrameCalls flag)
    {
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        return typeof(T).GetMethod(method, any, Type.EmptyTypes)!.DeclaringType == typeof(Component) ? FrameCalls.None : flag;
    }
}
