/*
 * Exercises a messenger keyed by an enum, whose listeners must match the argument types of their
 * event. Most tests use their own messenger; the last takes a shared one from the repository to
 * check what a cleanup keeps. What listeners receive is gathered in one list, so order and repeats
 * can be compared.
 */
namespace LanternMarch.Game.Tests.Core;

public class MessengerTests : TestWorld
{
    enum Chat { Message, Blocked }

    readonly Messenger<Chat> chat = new();
    readonly List<string> heard = [];

    void Hear(string text) => heard.Add(text);

    [Fact]
    public void Listeners_hear_their_event_with_its_arguments()
    {
        chat.AddListener<string>(Chat.Message, Hear);
        // The same listener is added twice on purpose: it hears twice, and each removal takes one
        // of the two away.
        chat.AddListener<string>(Chat.Message, Hear);
        chat.AddListener(Chat.Blocked, (string who, int hours) => heard.Add($"{who} {hours}"));
        chat.Broadcast(Chat.Message, "hello");
        chat.Broadcast(Chat.Blocked, "Sally", 3);
        Assert.Equal(["hello", "hello", "Sally 3"], heard);

        chat.RemoveListener<string>(Chat.Message, Hear);
        chat.Broadcast(Chat.Message, "once");
        chat.RemoveListener<string>(Chat.Message, Hear);
        chat.Broadcast(Chat.Message, "never");
        Assert.Equal("once", heard[^1]);
    }

    [Fact]
    public void Misuse_is_thrown_and_changes_nothing()
    {
        // Removing an absent listener is silent unless the third argument is true.
        chat.RemoveListener<string>(Chat.Message, Hear);
        Assert.Equal("Attempting to remove listener for event type \"Message\" but current listener is null.",
            Assert.Throws<ListenerException>(() => chat.RemoveListener<string>(Chat.Message, Hear, true)).Message);

        chat.AddListener<string>(Chat.Message, Hear);
        // The event already holds a listener that takes a string, so other signatures are refused
        // when adding, removing and broadcasting. The broadcast afterwards shows that the failed
        // calls left the list intact.
        Assert.Throws<ListenerException>(() => chat.AddListener(Chat.Message, () => { }));
        Assert.Throws<ListenerException>(() => chat.RemoveListener(Chat.Message, () => { }));
        Assert.Throws<BroadcastException>(() => chat.Broadcast(Chat.Message, 1));
        chat.Broadcast(Chat.Message, "still there");
        Assert.Equal(["still there"], heard);
    }

    [Fact]
    public void A_delayed_broadcast_tells_those_who_listened_when_it_started()
    {
        chat.AddListener<string>(Chat.Message, Hear);
        new SceneObject("Host").Add<Cooler>().StartRoutine(chat.Broadcast(Chat.Message, "late", [Wait.Seconds(0.5f), Wait.NextFrame]));
        // The listeners were taken when the routine started, so this removal comes too late. The
        // waits add up to 0.5 seconds and a frame: silent at 0.4, heard by 0.6.
        chat.RemoveListener<string>(Chat.Message, Hear);
        Play(0.4);
        Assert.Empty(heard);
        Play(0.2);
        Assert.Equal(["late"], heard);
    }

    [Fact]
    public void Cleaning_up_leaves_persistent_events()
    {
        var shared = MessengerRepo.In.Get<Chat>();
        shared.AddListener<string>(Chat.Message, Hear);
        shared.AddListener<string>(Chat.Blocked, Hear);
        shared.MarkEventAsPersistent(Chat.Message);
        // The cleaner calls the given action when the scene changes, so it must exist before the
        // load.
        MessengerRepoCleaner.CreateMessengerRepoCleaner(MessengerRepo.In.CleanupRepository);
        World.Scenes.Register("next", () => { });
        World.Scenes.Load("next");
        Play();
        shared.Broadcast(Chat.Message, "kept");
        shared.Broadcast(Chat.Blocked, "gone");
        Assert.Equal(["kept"], heard);
        // The repository keeps a messenger that still holds a persistent event. Once the event is
        // interim again, the next cleanup drops the messenger and Get makes a new one.
        Assert.Same(shared, MessengerRepo.In.Get<Chat>());

        shared.MarkEventAsInterim(Chat.Message);
        MessengerRepo.In.CleanupRepository();
        Assert.NotSame(shared, MessengerRepo.In.Get<Chat>());
    }
}
