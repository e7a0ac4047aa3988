namespace LanternMarch.Content;

static class Program
{
    static int Main(string[] args)
    {
        Console.WriteLine($"content: nothing to build yet ({string.Join(' ', args)})");
        return 0;
    }
}
