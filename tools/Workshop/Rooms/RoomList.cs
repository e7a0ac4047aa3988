using LanternMarch.GM;
using LanternMarch.ZorbePlus.Vakt.Example;

namespace LanternMarch.Workshop;

/// <summary>All rooms of the workshop. The first has a button for each other one.</summary>
static class RoomList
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
        TrialPage.Show("Screens", [new("Departure", UITest.OnClickPopOpen2), new("Progress", UITest.OnClickPopOpen3)]);
        new SceneObject("Mode").Add<UITest>();
    });

    static Room Expedition => Room.Of("Expedition",
        new("The map", static () => UIID.Pop_SoulExpedition.Open()),
        new("Refresh the map", static () => UIID.Pop_SoulExpeditionRefresh.Open()),
        new("The refreshed map", static () => UIID.Pop_ExpeditionRefreshResult.Open()),
        new("Preparation", static () => UIID.Pop_SoulExpeditionReady.Open()),
        new("Confirmation", static () => UIID.Pop_SoulExpeditionConfirm.Open()),
        new("Departure", static () => UIID.Pop_SoulExpeditionProduction.Open()),
        new("Progress", static () => UIID.Pop_SoulExpeditionProgress.Open()),
        new("Result", static () => UIID.Pop_SoulExpeditionResult.Open()));

    static Room Altars => Room.Of("Altars",
        new("All altars", static () => UIID.Pop_HellAltar.Open()),
        new("One altar", static () => UIID.Pop_HellAltarConfirm.Open()));

    static Room Hunters => Room.Of("Hunters",
        new Trial("The next rebirth level", static () =>
        {
            Logic_UserTeam.In.Init();
            UIID.Pop_SamsaraGradeUP.Open("darkKnight");
        }));
}
