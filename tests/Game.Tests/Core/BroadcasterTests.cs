/*
 * Checks the named events of Broadcaster, where handlers are kept by event name. A name is bound
 * to the handler type of its first listener; adding, removing or sending with another type throws
 * until the last listener has gone.
 */
using LanternMarch.DirizuroCommon;
using static LanternMarch.DirizuroCommon.BroadcasterInner;

namespace LanternMarch.Game.Tests.Core;

public class BroadcasterTests : TestWorld
{
    readonly List<string> heard = [];

    void One() => heard.Add("one");
    void Number(float va) => heard.Add("number " + va);

    [Fact]
    public void Handlers_run_in_order_and_as_often_as_they_were_added()
    {
        Broadcaster.EnableListener("go", One);
        Broadcaster.EnableListener("go", Once);
        Broadcaster.EnableListener("go", One);
        Broadcaster.SendEvent("go");
        Assert.Equal(["one", "once", "one"], heard);

        // Takes away only one of the two entries of One, so the next event is heard once.
        Broadcaster.DisableListener("go", One);
        Broadcaster.SendEvent("go");
        Assert.Equal(["one", "once", "one", "one"], heard);

        void Once()
        {
            heard.Add("once");
            // A handler may remove itself while the event is being sent; the ones after it still
            // run.
            Broadcaster.DisableListener("go", Once);
        }
    }

    [Fact]
    public void A_name_keeps_to_one_kind_of_handler_until_its_last_one_left()
    {
        Broadcaster<float>.EnableListener("go", Number);
        Assert.Contains("have type Call`1 and listener being added has type Call",
            Assert.Throws<EnabledListenerException>(() => Broadcaster.EnableListener("go", One)).Message);
        Assert.Throws<EnabledListenerException>(() => Broadcaster.DisableListener("go", One));
        Assert.Throws<MessageException>(() => Broadcaster.SendEvent("go"));
        Assert.Throws<MessageException>(() => Broadcaster<int>.SendEvent("go", 1));
        Broadcaster<float>.SendEvent("go", 1.5f);
        Assert.Equal(["number 1.5"], heard);

        Broadcaster<float>.DisableListener("go", Number);
        // The name has no listeners any more, so even a matching handler can't be removed.
        Assert.Throws<EnabledListenerException>(() => Broadcaster<float>.DisableListener("go", Number));
        // Nobody listens, which is fine unless the sender asks for a receiver as on the next line.
        Broadcaster.SendEvent("go");
        Assert.Throws<MessageException>(() => Broadcaster.SendEvent("go", TypeOfMessage.requireReceiver));
    }
}
