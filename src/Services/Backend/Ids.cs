using System.Security.Cryptography;

namespace LanternMarch.Services;

static class Ids
{
    /// <summary>Small letters and digits, so that it can name files.</summary>
    internal static string Make(int length) => RandomNumberGenerator.GetString("abcdefghijklmnopqrstuvwxyz0123456789", length);
}
