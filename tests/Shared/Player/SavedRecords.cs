using LanternMarch.Services;
using LanternMarch.UserData;

namespace LanternMarch.Testing;

public static class SavedRecords
{
    /// <summary>Changes what is saved of the player who signed in last: the next game begins with it.</summary>
    public static void Change(this EmbeddedBackend backend, Action<UserDataCore> change)
    {
        var (saved, user) = (backend.ReadRecord(), backend.Faces.SignIn.User!.Id);
        change(saved);
        foreach (var (section, json) in saved.Export())
        {
            backend.Faces.Documents.Delete($"{section}/{user}");
            backend.Faces.Documents.Merge($"{section}/{user}", json);
        }
    }
}
