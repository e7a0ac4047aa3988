namespace LanternMarch.UIData;

/// <summary>How long there is something to find here: always as long.</summary>
public sealed class Event : UIDataBase<Event, Event.Data>
{
    internal static readonly TimeSpan Lasts = TimeSpan.FromDays(30);

    public sealed class Data : IUIData
    {
        public TimeSpan resetDay;
    }

    public override void SetData(object? param) => Db.resetDay = Lasts;
}
