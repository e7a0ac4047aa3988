/*
 * Serves asset bundles from memory over HTTP on localhost and checks how the game fetches, caches
 * and refuses them. Offer puts a zip and its SHA-256 hash into two dictionaries, ReadCatalogue
 * publishes the hashes as JSON and waits until the game has read them, and Load downloads bundles
 * while Serve answers in the background. A test therefore offers first, then reads the catalogue,
 * then loads; the queue test asks before the catalogue on purpose, to see that requests wait for
 * it.
 */
using System.IO.Compression;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using LanternMarch.AssetBundles;

namespace LanternMarch.Services.Tests;

/// <summary>Asset bundles from a file host on this machine.</summary>
public sealed class BundleTests : TestWorld
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();
    /// <summary>
    /// What the host hands out, by the last segment of the requested path. A name that is not in
    /// here is answered with 404.
    /// </summary>
    readonly Dictionary<string, byte[]> files = [];
    /// <summary>
    /// What the catalogue will announce. It is kept apart from the files so that a test can make
    /// the two disagree, or announce a bundle that the host does not have.
    /// </summary>
    readonly Dictionary<string, string> hashes = [];
    readonly HttpListener host = OpenHost();

    public BundleTests()
    {
        // Not awaited, for it runs until the host closes. The field initialisers have already
        // started the host by now.
        _ = Serve();
        Settings.Open(Path.Combine(folder.FullName, "device", "settings.json"));
        Outside.Connect(new StandIns().Faces);
    }

    public override void Dispose()
    {
        // Closing the host ends the request that Serve waits for. The folder goes last, because
        // the settings are still written into it by the base class.
        host.Close();
        // The game writes its settings at its end.
        base.Dispose();
        folder.Delete(recursive: true);
    }

    /// <summary>Tests of other processes may take a port that was free a moment ago.</summary>
    static HttpListener OpenHost()
    {
        while (true)
        {
            // Port 0 lets the system pick a free port, but a prefix of HttpListener needs the
            // number itself. So the port is read and let go, then claimed again; if another
            // process was quicker, the next round tries a new one.
            using var free = new TcpListener(IPAddress.Loopback, 0);
            free.Start();
            var port = ((IPEndPoint)free.LocalEndpoint).Port;
            free.Stop();
            var host = new HttpListener { Prefixes = { $"http://localhost:{port}/" } };
            try
            {
                host.Start();
                return host;
            }
            catch (HttpListenerException) { host.Close(); }
        }
    }

    [Fact]
    public void A_bundle_is_fetched_once_and_again_when_it_changes()
    {
        Offer("winter", ("greeting.txt", "Snow"));
        Offer("summer", ("greeting.txt", "Sun"));
        ReadCatalogue();
        var bar = Load("winter", "summer");
        Assert.Equal("Snow", ResourceLoader.LoadAB<string>("winter", "greeting.txt"));
        Assert.Null(ResourceLoader.LoadAB<string>("winter", "missing.txt"));
        Assert.Null(ResourceLoader.LoadAB<Sprite>("winter", "greeting.txt"));
        Assert.Equal(20, bar.totalWeight);

        // After Unload, it is loaded again from the disk, without the host.
        AssetBundleManager.Unload("winter");
        Assert.Null(ResourceLoader.LoadAB<string>("winter", "greeting.txt"));
        files.Remove("winter");
        // The host no longer has winter, so a download of it would add a second error. Being on
        // the disk, it hardly counts: the sum is 10.005, where two downloads made 20.
        Assert.Equal(10.005f, Load("winter", "new").totalWeight, 3);
        Assert.Equal("Snow", ResourceLoader.LoadAB<string>("winter", "greeting.txt"));
        Assert.Contains("Failed downloading bundle new", Assert.Single(TakeErrors()));

        AssetBundleManager.Unload("winter");
        // Replaces both bytes and hash. Only with the catalogue read again does the game learn the
        // new hash, which the bundle on its disk no longer matches.
        Offer("winter", ("greeting.txt", "Ice"));
        ReadCatalogue();
        Load("winter");
        Assert.Equal("Ice", ResourceLoader.LoadAB<string>("winter", "greeting.txt"));
    }

    [Theory]
    [InlineData("of another hash", "Its hash is not the catalogue's.")]
    [InlineData("no archive", "is not a valid asset bundle.")]
    [InlineData("leading out", "outside")]
    [InlineData("missing", "404")]
    public void What_is_wrong_with_a_bundle_ends_the_loading(string fault, string said)
    {
        // Starts from a sound bundle, and the lines below spoil one thing each. For "leading out"
        // the entry's own name climbs three folders up.
        Offer("odd", (fault == "leading out" ? "../../../greeting.txt" : "greeting.txt", "Boo"));
        // The hash is taken from these three bytes, so it matches, and the loading gets as far as
        // opening the archive.
        if (fault == "no archive") Offer("odd", Encoding.UTF8.GetBytes("Boo"));
        if (fault == "of another hash") hashes["odd"] = new string('0', 64);
        // The hash stays, so the catalogue still promises the bundle.
        if (fault == "missing") files.Remove("odd");
        ReadCatalogue();
        Assert.Contains(said, Load("odd").Error);
        Assert.Contains(said, Assert.Single(TakeErrors()));
        Assert.False(AssetBundleManager.IsBundleCached("odd"));
        Assert.Empty(folder.GetFiles("*.txt", SearchOption.AllDirectories));
    }

    [Fact]
    public void The_queue_loads_in_order_and_waits_for_the_catalogue()
    {
        var loaded = new List<string>();
        Offer("winter", ("greeting.txt", "Snow"));
        var late = ResourceLoader.LoadABAsync("winter", "greeting.txt", typeof(string));
        late.SetCallback(null, info => loaded.Add((string)info.asset!));
        var settings = ResourceLoader.LoadAsync("AppSettings.json", typeof(string));
        settings.SetCallback(null, info => loaded.Add(info.name));
        // Asking again for what is still waiting gives the same request, not a second one.
        Assert.Same(settings, ResourceLoader.LoadAsync("AppSettings.json", typeof(string)));
        Play(0.2);
        Assert.Empty(loaded);
        ReadCatalogue();
        PlayUntil(() => settings.isDone);
        Play(0.1);
        // The settings file needs no bundle, yet it comes second because it was asked for second.
        Assert.Equal(["Snow", "AppSettings.json"], loaded);
    }

    void Offer(string name, (string Name, string Text) entry)
    {
        using var file = new MemoryStream();
        // The archive must be closed before the bytes are taken, since a zip gets its directory
        // only then. ToArray works on a closed MemoryStream too.
        using (var zip = new ZipArchive(file, ZipArchiveMode.Create))
        using (var text = new StreamWriter(zip.CreateEntry(entry.Name).Open())) text.Write(entry.Text);
        Offer(name, file.ToArray());
    }

    void Offer(string name, byte[] file) => (files[name], hashes[name]) = (file, Convert.ToHexString(SHA256.HashData(file)));

    void ReadCatalogue()
    {
        var entries = hashes.Select(bundle => $$"""  "{{bundle.Key}}": { "hash": "{{bundle.Value}}" } """);
        // The same catalogue under three platform names, so that the tests find theirs on
        // whichever system they run.
        files["Linux"] = files["Windows"] = files["OSX"] = Encoding.UTF8.GetBytes($"{{{string.Join(",", entries)}}}");
        ResourceLoader.InitAssetBundle(host.Prefixes.Single());
        PlayUntil(() => ResourceLoader.In.isAssetBundleReady);
    }

    AssetBundleManager.BundleLoader Load(params string[] names)
    {
        var loader = new AssetBundleManager.BundleLoader();
        foreach (var name in names) loader.Add(name, 10);
        var loading = loader.StartLoading(share => Assert.InRange(share, 0, 1));
        PlayUntil(() => !loading.IsRunning);
        // The loader is returned, not a result, so that tests can read its weight and its error.
        // The wait ends on failure too.
        return loader;
    }

    /// <summary>Plays frames in real time: the host is real, and the game waits for it by its own clock.</summary>
    void PlayUntil(Func<bool> isDone)
    {
        for (var frames = 0; !isDone(); frames++)
        {
            // 2000 frames of at least 17 ms give the host some 34 seconds before the test fails
            // instead of hanging.
            Assert.True(frames < 2000, "It took too long.");
            Thread.Sleep(17);
            Play();
        }
    }

    async Task Serve()
    {
        while (host.IsListening)
        {
            HttpListenerContext call;
            // Closing the host makes this wait throw, which is the regular way out of the loop.
            try { call = await host.GetContextAsync(); }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException) { return; }
            if (files.TryGetValue(Path.GetFileName(call.Request.Url!.AbsolutePath), out var file)) call.Response.Close(file, willBlock: false);
            else
            {
                call.Response.StatusCode = 404;
                call.Response.Close();
            }
        }
    }
}
