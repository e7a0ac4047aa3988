/*
 * Logs an empty text for the owner if the delegate isn't null, else nothing.
 */
using System.Text;

namespace LanternMarch;

public static class DbgTools
{
    public static void DumpDelegates(SceneObject owner, Delegate? del)
    {
        if (del != null) Journal.Info("", owner);
    }

    public static void DumpDelegates(SceneObject owner, Delegate del, StringBuilder sb) { }
}
