using System.IO.Compression;
using System.Security.Cryptography;

namespace LanternMarch.AssetBundles;

// Downloads stay on this device, each below its name and hash. An older version goes when a newer one has come.
public sealed partial class AssetBundleManager
{
    /// <summary>Beside the settings; without them only as long as the machine's temporary files.</summary>
    static string CacheFolder => Path.Combine(Settings.Current.Folder ?? Path.GetTempPath(), "bundles");

    static string PlaceOf(string name, BundleCatalogue.Entry entry) => Path.Combine(CacheFolder, name, entry.hash);

    /// <summary>Before the catalogue is read, nothing counts as cached.</summary>
    public static bool IsBundleCached(string bundleName) =>
        In.catalogue?.Find(bundleName) is { } entry && Directory.Exists(PlaceOf(bundleName, entry));

    void Download(string name, BundleCatalogue.Entry entry)
    {
        var (file, place, world) = (Path.Combine(CacheFolder, name + ".zip"), PlaceOf(name, entry), World.Current);
        downloads.Add(name, 0);
        Outside.In.Web.Download(address + name, file, share => downloads[name] = share,
            () => Task.Run(() => Unpack(file, entry.hash, place)).ContinueWith(done => world.Post(() => Arrive(name, place, done.Result)), TaskScheduler.Default),
            error => Fail(name, error));
    }

    void Arrive(string name, string place, string? error)
    {
        if (error != null)
        {
            Fail(name, error);
            return;
        }
        downloads.Remove(name);
        loaded.Add(name, new(new ContentFolder(place)));
    }

    /// <summary>Returns what is wrong with the file, or null. A bundle moves to its place only when it is whole.</summary>
    static string? Unpack(string file, string hash, string place)
    {
        var half = place + ".new";
        try
        {
            using (var zip = File.OpenRead(file))
            {
                if (!Convert.ToHexString(SHA256.HashData(zip)).Equals(hash, StringComparison.OrdinalIgnoreCase))
                    return "Its hash is not the catalogue's.";
                var (name, older) = (Path.GetDirectoryName(place)!, Directory.Exists(Path.GetDirectoryName(place)));
                if (older) Directory.Delete(name, recursive: true);
                // An entry that leads out of the folder is refused.
                ZipFile.ExtractToDirectory(zip, half);
            }
            Directory.Move(half, place);
            return null;
        }
        catch (InvalidDataException) { return $"{Path.GetFileNameWithoutExtension(file)} is not a valid asset bundle."; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return e.Message; }
        finally { File.Delete(file); }
    }
}
