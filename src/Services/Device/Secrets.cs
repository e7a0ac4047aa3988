/*
 * Encrypts short texts with AES-GCM and keeps them as Base64 in the settings. Set locks and Get
 * unlocks, both with one key that is read or made at first use. Without a folder that key is
 * random and lives only as long as the object, so a later one can't unlock what it stored.
 */
using System.Security.Cryptography;
using System.Text;

namespace LanternMarch.Services;

/// <summary>
/// Keeps secrets locked among the settings. The key lies in a file of its own that only the player's account can read, so the settings
/// alone are of no use to anybody.
/// </summary>
sealed class Secrets(string? folder) : ISecrets
{
    const int KeySize = 32, NonceSize = 12, TagSize = 16;

    readonly Lazy<byte[]> key = new(() => folder == null ? RandomNumberGenerator.GetBytes(KeySize) : FindKey(Path.Combine(folder, "device.key")));

    public string Get(string name)
    {
        if (!Settings.Current.Has(KeyOf(name))) return "";
        try { return Unlock(Convert.FromBase64String(Settings.Current.GetText(KeyOf(name)))); }
        catch (Exception e) when (e is CryptographicException or FormatException or ArgumentException)
        {
            Journal.Warn($"The secret '{name}' comes from another device: {e.Message}");
            return "";
        }
    }

    public void Set(string name, string secret)
    {
        // An empty secret is removed, not locked, and Get answers "" for a missing entry as well.
        if (secret == "") Settings.Current.Remove(KeyOf(name));
        else Settings.Current.Set(KeyOf(name), Lock(Encoding.UTF8.GetBytes(secret)));
        Settings.Current.Flush();
    }

    /// <summary>
    /// Reverses Lock, so both must agree on the layout: nonce, tag, then ciphertext.
    /// </summary>
    string Unlock(byte[] locked)
    {
        var secret = new byte[locked.Length - NonceSize - TagSize];
        using var cipher = new AesGcm(key.Value, TagSize);
        // Checks the tag too, and throws if the key or any byte differs; Get turns that into "".
        cipher.Decrypt(locked.AsSpan(0, NonceSize), locked.AsSpan(NonceSize + TagSize), locked.AsSpan(NonceSize, TagSize), secret);
        return Encoding.UTF8.GetString(secret);
    }

    string Lock(byte[] secret)
    {
        // Ciphertext is as long as the secret: 5 bytes make 12 + 16 + 5 = 33.
        var locked = new byte[NonceSize + TagSize + secret.Length];
        // GCM needs a new nonce for each message under the same key, even when the same secret is
        // locked again.
        RandomNumberGenerator.Fill(locked.AsSpan(0, NonceSize));
        using var cipher = new AesGcm(key.Value, TagSize);
        cipher.Encrypt(locked.AsSpan(0, NonceSize), secret, locked.AsSpan(NonceSize + TagSize), locked.AsSpan(NonceSize, TagSize));
        return Convert.ToBase64String(locked);
    }

    static string KeyOf(string name) => "secret." + name;

    static byte[] FindKey(string path)
    {
        if (File.Exists(path) && File.ReadAllBytes(path) is { Length: KeySize } kept) return kept;
        // A key that a crash cut short unlocks nothing any more.
        File.Delete(path);
        var made = RandomNumberGenerator.GetBytes(KeySize);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        // Set at creation, so the file never exists with wider rights; Windows doesn't support
        // this option.
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        file.Write(made);
        return made;
    }
}
