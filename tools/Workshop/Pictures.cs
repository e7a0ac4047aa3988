using LanternMarch.Desktop;

namespace LanternMarch.Workshop;

/// <summary>Saves a picture of every room, and of every screen that a button there opens.</summary>
static class Pictures
{
    internal static void Save(string folder)
    {
        Directory.CreateDirectory(folder);
        using var studio = new Studio();
        foreach (var (prefix, language) in (ReadOnlySpan<(string, SystemLanguage)>)[("", SystemLanguage.English), ("ko_", SystemLanguage.Korean)])
            foreach (var room in RoomList.Rooms)
            {
                using var visit = new Visit(language);
                visit.Enter(room.Name);
                Take(prefix + room.Name);
                for (var i = 0; i < visit.Buttons().Count; i++)
                {
                    visit.Press(visit.Buttons()[i]);
                    if (UICanvas.main?.GetLastOpened() is { } screen) Take($"{prefix}{room.Name}_{i}_{screen.GetType().Name}");
                    visit.Enter(room.Name);
                }
            }

        void Take(string name)
        {
            using var picture = studio.Take();
            using var file = File.Create(Path.Combine(folder, name + ".png"));
            picture.SaveAsPng(file, picture.Width, picture.Height);
        }
    }
}
