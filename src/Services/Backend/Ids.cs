using System.Security.Cryptography;

namespace LanternMarch.Services;

static class Ids
{
    /// <summary>Letters and digits, in small: it may name files.</summary>
    internal static string Make(int length) => RandomNumberGenerator.GetString("abcdefghijklmnopqrstuvwxyz0123456789", length);
}
