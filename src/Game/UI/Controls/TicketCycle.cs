using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>Shows how many tickets of a kind the player has, and refreshes itself when the next one comes.</summary>
public abstract class TicketBase : Component
{
    string? armId;

    public TicketKind kind { get; set; }
    public Label txtTicket { get; private set; }

    protected int curTicket { get; private set; }
    protected int maxTicket => Ticket.tbl.GetMaxRefillCntForUI();

    /// <summary>Seconds until the next ticket comes.</summary>
    protected long remainedSec { get; private set; }

    Ticket Ticket => UserDataMan.data.tickets[kind];

    protected override void Build()
    {
        Object.Add<Column>(c => c.Align = Align.Top);
        this.Fit().With(txtTicket = Label("", Theme.Number));
    }

    protected override void OnEnable() => Refresh();

    protected override void OnDisable()
    {
        if (armId != null && AlarmMan.HasInstance) AlarmMan.In.RemoveAlarm(armId);
        armId = null;
    }

    /// <summary>To be called after whatever changed the tickets.</summary>
    public virtual void Refresh()
    {
        var now = TimeSvr.NowJs;
        curTicket = Ticket.CalcTotalCount(now);
        // GetRemainedSec gives 0 in the first second of a cycle, when all of it is still to come.
        remainedSec = Ticket.GetRemainedSec(now) is > 0 and var left ? left : Ticket.tbl.incCycleSec;
        CheckListenCycle(now);
        Draw();
    }

    void CheckListenCycle(long now)
    {
        if (curTicket < maxTicket && armId == null) armId = AlarmMan.In.AddAlarm(now + remainedSec * TimeTools.ONE_SEC_MIL, OnCycle);
    }

    protected virtual void Draw() => txtTicket.Text = $"{curTicket} / {maxTicket}";

    void OnCycle()
    {
        armId = null;
        Refresh();
    }
}

/// <summary>For tickets that all come back at one hour of the day.</summary>
public sealed class TicketReset : TicketBase;

/// <summary>For tickets that come back one by one: it counts down to the next.</summary>
public sealed class TicketCycle : TicketBase
{
    public Label txtTime { get; private set; }

    protected override void Build()
    {
        base.Build();
        this.With(txtTime = Label("", Theme.Small));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        StartRoutine(DiscountRemainTime());
    }

    protected override void Draw()
    {
        base.Draw();
        txtTime.Object.SetActive(curTicket < maxTicket);
        txtTime.Text = TimeTools.ToText(TimeSpan.FromSeconds(remainedSec), 0);
    }

    IEnumerator<Wait> DiscountRemainTime()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            Refresh();
        }
    }
}

public static partial class Kit
{
    /// <summary>The player's tickets of a kind, with the time until the next one if they come one by one.</summary>
    public static TicketBase TicketCounter(TicketKind kind, TextStyle style) => Tables.Tickets.Get(kind.ToString())!.IsResetKind()
        ? Part<TicketReset>(t => (t.kind, t.txtTicket.Style) = (kind, style))
        : Part<TicketCycle>(t => (t.kind, t.txtTicket.Style) = (kind, style));
}
