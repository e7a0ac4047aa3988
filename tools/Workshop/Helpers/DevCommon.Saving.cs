using System.Security.Cryptography;
using System.Text;
using System.Xml;
using System.Xml.Serialization;

namespace LanternMarch.DirizuroCommon;

// Objects as XML texts, plain or enciphered. What goes wrong is logged, and gives null.
public static partial class DevCommon
{
    /// <summary>The device's setting that holds the key, 32 characters. The game comes without one.</summary>
    public const string KeySetting = "objects.key";

    public static void SerializeObject<T>(T? pObject, string filePath) => Try(() =>
    {
        File.WriteAllText(filePath, ToXml(pObject, filePath));
        return pObject;
    });

    public static T? DeserializeObject<T>(string filePath) where T : class => Try(() => FromXml<T>(File.ReadAllText(filePath)));

    /// <summary>Returns the text that it wrote. See <see cref="EncryptString"/> for how little that hides.</summary>
    public static string? EncryptObject<T>(T? pObject, string filePath) => Try(() =>
    {
        var text = EncryptString(Key, ToXml(pObject, filePath));
        File.WriteAllText(filePath, text);
        return text;
    });

    public static T? DecryptObjectFromString<T>(string text) where T : class => Try(() => FromXml<T>(DecryptString(Key, text)));
    public static T? DecryptObject<T>(string filePath) where T : class => Try(() => FromXml<T>(DecryptString(Key, File.ReadAllText(filePath))));

    /// <summary>
    /// A file format that is no protection: each block is enciphered for itself, so equal blocks can be seen, and changes aren't noticed.
    /// It only hides a text from a passing look.
    /// </summary>
    public static string EncryptString(string key, string text)
    {
        using var cipher = Cipher(key);
        return Convert.ToBase64String(cipher.EncryptEcb(StringToUTF8ByteArray(text), PaddingMode.PKCS7));
    }

    public static string DecryptString(string key, string text)
    {
        using var cipher = Cipher(key);
        return UTF8ByteArrayToString(cipher.DecryptEcb(Convert.FromBase64String(text), PaddingMode.PKCS7));
    }

    public static byte[] StringToUTF8ByteArray(string text) => Encoding.UTF8.GetBytes(text);
    public static string UTF8ByteArrayToString(byte[] bytes) => Encoding.UTF8.GetString(bytes);

    static string Key => Settings.Current.GetText(KeySetting) is { Length: > 0 } key
        ? key
        : throw new InvalidOperationException($"The settings name no '{KeySetting}'.");

    static Aes Cipher(string key)
    {
        var cipher = Aes.Create();
        cipher.Key = StringToUTF8ByteArray(key);
        return cipher;
    }

    static string ToXml(object? written, string filePath)
    {
        if (written == null) Journal.Error($"pObjectNull : filePath = {filePath}");
        using var xml = new MemoryStream();
        using (var writer = XmlWriter.Create(xml, new() { Encoding = new UTF8Encoding(false) }))
            new XmlSerializer(written!.GetType()).Serialize(writer, written);
        return UTF8ByteArrayToString(xml.ToArray());
    }

    static T? FromXml<T>(string xml) where T : class
    {
        using var reader = XmlReader.Create(new StringReader(xml));
        return new XmlSerializer(typeof(T)).Deserialize(reader) as T;
    }

    static T? Try<T>(Func<T?> work)
    {
        try { return work(); }
        catch (Exception e)
        {
            Journal.Error($"Exception : {e}");
            return default;
        }
    }
}
