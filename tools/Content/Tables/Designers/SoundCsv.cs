using LanternMarch.Tables;

namespace LanternMarch.Content.Designers;

public sealed class SoundCsv : CSVTable<Sound.DataSet>
{
    protected override void ParsingRow()
    {
        var row = new Sound.Data
        {
            id = GetInt(),
            resource = GetStr(),
            actorID = GetStr(),
            spineEventName = GetStr(),
            mixer = GetStr(),
            mixerGroup = GetStr(),
        };
        db.data.Add(row.id, row);
    }
}
