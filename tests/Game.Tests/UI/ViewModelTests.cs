/*
 * Checks when a data model is filled and its screens are drawn. Present copies the test's jewels
 * into its data, and each Gifts screen follows it from OnOpen and notes every value it is handed.
 * The test changes jewels, sends the event and counts fillings and drawings.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.UIData;

namespace LanternMarch.Game.Tests.UI;

public sealed class ViewModelTests : TestWorld
{
    const string Changed = Constant.EVENT.REFRESH_UI;

    int jewels = 5;

    public ViewModelTests()
    {
        UIDataMan.In.Add<Present>();
        UIDataMan.In.CreateInstanceAll(forceReload: false);
        // Present.In exists only after CreateInstanceAll, and SetData reads Owner, so this has to
        // come between that call and the first opening.
        Present.In.Owner = this;
        UICanvas.Make();
        foreach (var id in (UIID[])[UIID.Pan_Stage, UIID.Pan_Pvp, UIID.Pop_SamsaraResult])
            ResourceMan.In.LoadAllPrefabs(ScreenTable.Screen<Gifts>(id));
    }

    sealed class Present : UIDataBase<Present, Present.Data>
    {
        public ViewModelTests Owner { get; set; } = null!;
        public int Fillings { get; private set; }

        public sealed class Data : IUIData
        {
            public int jewels;
        }

        /// <summary>
        /// An event only asks for a push later, so many in one frame cost a single filling.
        /// </summary>
        protected override void OnOpenUI() => Hear(Changed, PushSoon);

        public override void SetData(object? param)
        {
            Fillings++;
            Db.jewels = Owner.jewels;
        }
    }

    sealed class Gifts : UIObject
    {
        public List<int> Drawn { get; } = [];

        public override void OnOpen(object? param)
        {
            base.OnOpen(param);
            Follow(Present.In, data => Drawn.Add(data.jewels));
        }
    }

    [Fact]
    public void Screens_are_drawn_at_once_and_then_once_a_picture_in_which_something_changed()
    {
        Assert.Null(UIDataKind.Present.GetData());
        var (first, second) = ((Gifts)UIID.Pan_Stage.Open()!, (Gifts)UIID.Pan_Pvp.Open()!);
        // The loop leaves jewels at 100 although the last event was sent at 99. The screens then
        // draw 100, as the data is read when it is pushed and not when the event arrives.
        for (jewels = 6; jewels < 100; jewels++) Broadcaster.SendEvent(Changed);
        Assert.Equal(2, Present.In.Fillings);
        Play();
        Play();
        Assert.Equal(3, Present.In.Fillings);

        first.Close();
        jewels = 7;
        UIDataKind.Present.RefreshUI();
        // A page that hides the others. They must show what changed meanwhile when they appear again.
        var cover = UIID.Pop_SamsaraResult.Open()!;
        jewels = 8;
        Broadcaster.SendEvent(Changed);
        Play();
        cover.Close();
        second.Close();
        Broadcaster.SendEvent(Changed);
        Play();
        Assert.Equal([5, 100], first.Drawn);
        // The 7 shows that RefreshUI draws without waiting for a frame, since jewels is 8 before
        // the next Play. The 8 reaches the screen that was covered, and the event after its
        // closing adds nothing.
        Assert.Equal([5, 100, 7, 8], second.Drawn);
        Assert.Null(UIDataKind.Present.GetData());
    }
}
