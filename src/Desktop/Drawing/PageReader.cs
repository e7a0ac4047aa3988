using LanternMarch.Engine;

namespace LanternMarch.Desktop;

/// <summary>Reads a page's pixels in pieces. While one is put to use, the next is unpacked already.</summary>
sealed class PageReader : IDisposable
{
    /// <summary>Pieces that fit the processor's cache get to the graphics card sooner.</summary>
    const int PieceSize = 1 << 20;

    readonly TexturePage page;
    Stream? file;
    int rowsLeft;
    byte[] taken, coming;
    Task<int> next;

    public PageReader(TexturePage page)
    {
        (this.page, rowsLeft) = (page, page.Height);
        (taken, coming) = (NewPiece(), NewPiece());
        next = Task.Run(Read);
    }

    /// <summary>The next rows: good until the following ones are taken.</summary>
    public (byte[] Pixels, int Rows) Take()
    {
        var rows = next.GetAwaiter().GetResult();
        (taken, coming) = (coming, taken);
        next = Task.Run(Read);
        return (taken, rows);
    }

    int Read()
    {
        try
        {
            file ??= PageFile.Open(page);
            var rows = Math.Min(rowsLeft, PieceSize / (page.Width * 4));
            file.ReadExactly(coming, 0, rows * page.Width * 4);
            rowsLeft -= rows;
            return rows;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            throw ContentFolder.Unreadable(page.File, e);
        }
    }

    public void Dispose() => next.ContinueWith(_ => file?.Dispose());

    static byte[] NewPiece() => GC.AllocateUninitializedArray<byte>(PieceSize);
}
