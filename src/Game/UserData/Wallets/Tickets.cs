namespace LanternMarch.UserData;

/// <summary>A ticket record for each <see cref="TicketKind"/>. Asking for a kind's creates it.</summary>
public class Tickets : DicTUD<Ticket>
{
    public new Ticket this[string kind] => GetAdd(kind);
    public Ticket this[TicketKind kind] => GetAdd(kind.ToStr());

    public override Ticket GetDefault(string key) => Ticket.New(key);

    public override void Copy(IUserData data)
    {
        base.Copy(data);
        // A damaged ticket may name another kind than its key, or none.
        ForEach((kind, ticket) => ticket.kind = kind);
    }

    /// <summary>Spends a ticket; false if there is none.</summary>
    public bool Use(TicketKind kind, long nowJs) => this[kind].UseTicket(nowJs);
}
