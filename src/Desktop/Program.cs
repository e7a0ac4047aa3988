using LanternMarch.Desktop.Showcase;

namespace LanternMarch.Desktop;

static class Program
{
    static int Main(string[] args)
    {
        if (!Display.IsThere)
        {
            Console.Error.WriteLine("Lantern March needs a screen, and there is none here.");
            return 1;
        }
        if (args is ["--pictures", var folder]) Gallery.Save(folder);
        else Play();
        return 0;
    }

    static void Play()
    {
        using var world = new World(seed: Environment.TickCount);
        Log.Follow(world);
        using var window = new WorldWindow(world);
        Gallery.Open(window, world);
        window.Run();
    }
}
