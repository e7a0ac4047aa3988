namespace LanternMarch.UIData;

/// <summary>How many days longer the events last, as their screen says. They never end, so it is always the same.</summary>
public sealed class Event : UIDataBase<Event, Event.Data>
{
    internal static readonly TimeSpan Lasts = TimeSpan.FromDays(30);

    public sealed class Data : IUIData
    {
        public TimeSpan resetDay;
    }

    public override void SetData(object? param) => Db.resetDay = Lasts;
}
