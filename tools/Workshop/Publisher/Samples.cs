namespace LanternMarch.ZorbePlus.Vakt.Example;

/// <summary>
/// Products, accounts and addresses to try the publisher's SDK with. They are settings of the device, and empty until somebody sets them.
/// </summary>
static class Samples
{
    internal static string Get(string name) => Settings.Current.GetText($"publisher.sample.{name}");
}
