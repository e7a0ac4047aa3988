using LanternMarch.GM;
using LanternMarch.ZorbePlus.Vakt.Example;

namespace LanternMarch.Workshop;

/// <summary>The way into every other room.</summary>
static class Doors
{
    internal const string Name = "Workshop";

    internal static Room[] Rooms =>
    [
        Room.Of(Name, [.. Others.Select(static room => new Trial(room.Name, () => Room.Open(room.Name)))]),
        .. Others,
    ];

    static Room[] Others => [ChestRoom.Room, TestScreens, Expedition, Altars, Hunters, DialogRoom.Room, .. PublisherRooms.All, ScriptList.Room];

    static Room TestScreens => new("Screens", static () =>
    {
        TrialPage.Show("Screens", [new("Setting out", UITest.OnClickPopOpen2), new("Under way", UITest.OnClickPopOpen3)]);
        new SceneObject("Mode").Add<UITest>();
    });

    static Room Expedition => Room.Of("Expedition",
        new("The map", static () => UIID.Pop_SoulExpedition.Open()),
        new("Other ways", static () => UIID.Pop_SoulExpeditionRefresh.Open()),
        new("New ways", static () => UIID.Pop_ExpeditionRefreshResult.Open()),
        new("Before it", static () => UIID.Pop_SoulExpeditionReady.Open()),
        new("The last question", static () => UIID.Pop_SoulExpeditionConfirm.Open()),
        new("Setting out", static () => UIID.Pop_SoulExpeditionProduction.Open()),
        new("Under way", static () => UIID.Pop_SoulExpeditionProgress.Open()),
        new("Back", static () => UIID.Pop_SoulExpeditionResult.Open()));

    static Room Altars => Room.Of("Altars",
        new("All of them", static () => UIID.Pop_HellAltar.Open()),
        new("One of them", static () => UIID.Pop_HellAltarConfirm.Open()));

    static Room Hunters => Room.Of("Hunters",
        new Trial("The next rebirth level", static () =>
        {
            Logic_UserTeam.In.Init();
            UIID.Pop_SamsaraGradeUP.Open("darkKnight");
        }));
}
