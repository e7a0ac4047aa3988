/*
 * Downloads a file to disk piece by piece. Download checks the address and starts Run without
 * waiting for it; Run awaits Fetch, which copies the stream and reports the share done. Progress,
 * success and failure all go back to the caller through the world's Post.
 */
namespace LanternMarch.Services;

// Files of any size: what they hold never stands in memory as a whole.
sealed partial class Web
{
    const int PieceSize = 1 << 16;

    /// <summary>
    /// Starts anew after each piece, so it bounds a standstill. The first span also covers
    /// connecting and the headers.
    /// </summary>
    static readonly TimeSpan StallLimit = TimeSpan.FromSeconds(10);

    public void Download(string url, string file, Action<float> onProgress, Action onDone, Action<string?> onError)
    {
        var world = World.Current;
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Host.EndsWith(".invalid", StringComparison.Ordinal))
            world.Post(() => onError("404 Not Found"));
        else _ = Run();

        async Task Run()
        {
            try
            {
                await Fetch(address, file, share => world.Post(() => onProgress(share))).ConfigureAwait(false);
                world.Post(onDone);
            }
            catch (Exception e) when (e is HttpRequestException or OperationCanceledException or NotSupportedException
                or IOException or UnauthorizedAccessException)
            {
                // The using declarations in Fetch have closed the file before the exception gets
                // here, so the half file can be deleted.
                if (File.Exists(file)) File.Delete(file);
                world.Post(() => onError(e.Message));
            }
        }
    }

    async Task Fetch(Uri address, string file, Action<float> onProgress)
    {
        // The whole may take any time, but no single piece more than this.
        using var stalled = new CancellationTokenSource(StallLimit);
        // Returns once the headers are there. Otherwise the client would first buffer the whole
        // body in memory.
        using var answer = await http.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, stalled.Token).ConfigureAwait(false);
        answer.EnsureSuccessStatusCode();
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var from = await answer.Content.ReadAsStreamAsync(stalled.Token).ConfigureAwait(false);
        using var to = File.Create(file);
        var (piece, size) = (new byte[PieceSize], answer.Content.Headers.ContentLength);
        for (int read; (read = await from.ReadAsync(piece, stalled.Token).ConfigureAwait(false)) > 0; stalled.CancelAfter(StallLimit))
        {
            await to.WriteAsync(piece.AsMemory(0, read), stalled.Token).ConfigureAwait(false);
            // A missing length or one of 0 gives no share to tell. With 131072 bytes, a first full
            // piece of 65536 gives 0.5.
            if (size > 0) onProgress((float)to.Length / size.Value);
        }
        if (size != null && to.Length != size) throw new IOException("The download ended before the whole file was there.");
    }
}
