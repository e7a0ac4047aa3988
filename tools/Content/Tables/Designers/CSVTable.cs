using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using LanternMarch.Tables;

namespace LanternMarch.Content.Designers;

public interface ICSVTable
{
    bool Load(string csvPath, string tblName);
    string GetVersion();
    string ExportJsonForClient();
    string ExportJsonForServer();
}

/// <summary>Turns a designers' table into the game's own. Each table reads its cells in turn, from the left.</summary>
public abstract partial class CSVTable<U> : ICSVTable where U : DataBase, new()
{
    protected U db = new();

    public bool isLoaded { get; private set; }

    /// <summary>What was read.</summary>
    public U Rows => db;

    public string GetVersion() => db.version;

    public bool Load(string csvPath, string tblName) =>
        CSVReader.CreateFromFile(Path.Combine(csvPath, tblName + ".tsv")) is { } reader && Load(reader);

    public bool Load(CSVReader reader)
    {
        Clear();
        csv = reader;
        if (PreProcess())
        {
            for (currentRow = 1; currentRow < reader.rowCount; currentRow++)
            {
                currentCol = 0;
                ParsingRow();
            }
            PostProcess();
            isLoaded = !isBroken;
        }
        if (!isLoaded) LogEx.E(Log.Table, "Loading table failed! - {0}", reader.resPath);
        return isLoaded;
    }

    public void Clear()
    {
        db = new();
        isLoaded = isBroken = false;
    }

    /// <summary>The table as JSON in one line, as the game reads it.</summary>
    public string ExportJsonForClient() => ConvertJson(beautify: false);

    /// <summary>The table as JSON with line breaks, for people to read.</summary>
    public string ExportJsonForServer() => ConvertJson(beautify: true);

    /// <summary>The envelope that a table's rows are written in.</summary>
    public JsonObject MakeMetaJObject(JsonNode? jdata = null)
    {
        var table = new JsonObject { ["version"] = db.version };
        if (jdata != null) table["data"] = jdata;
        return table;
    }

    /// <summary>Reads the version; false if there is none.</summary>
    protected virtual bool PreProcess()
    {
        currentRow = currentCol = 0;
        var code = GetStr();
        if (code == "ver")
        {
            db.version = GetStr();
            return true;
        }
        LogEx.E(Log.Table, "Not found version in table('{0}')! - code : {1}", csv.resPath, code);
        return false;
    }

    protected abstract void ParsingRow();

    protected virtual void PostProcess()
    {
    }

    string ConvertJson(bool beautify) => JsonSerializer.Serialize(db, new JsonSerializerOptions(TableJson.options)
    {
        WriteIndented = beautify,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    });
}
