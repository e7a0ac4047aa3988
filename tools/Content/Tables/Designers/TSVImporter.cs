namespace LanternMarch.Content.Designers;

/// <summary>Brings exported sheets into the sources' folder. A folder that is not there counts as empty.</summary>
public static class TSVImporter
{
    const string SheetPrefix = "Tables - ";

    /// <summary>"Tables - Buff.tsv" becomes "Buff.tsv", in place of an older one.</summary>
    public static void RenameFiles(string _inputPath)
    {
        foreach (var file in FindFiles(_inputPath))
            File.Move(file, Path.Combine(_inputPath, Path.GetFileName(file).Replace(SheetPrefix, "")), overwrite: true);
    }

    public static void CopyFiles(string _inputPath, string _outputPath)
    {
        foreach (var file in FindFiles(_inputPath))
            File.Copy(file, Path.Combine(_outputPath, Path.GetFileName(file)), overwrite: true);
    }

    public static void MoveFiles(string _inputPath, string _outputPath)
    {
        foreach (var file in FindFiles(_inputPath))
            File.Move(file, Path.Combine(_outputPath, Path.GetFileName(file)), overwrite: true);
    }

    static string[] FindFiles(string folder) => Directory.Exists(folder) ? Directory.GetFiles(folder, "*.tsv") : [];
}
