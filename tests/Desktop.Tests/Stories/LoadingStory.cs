using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.Desktop.Tests.Stories;

/// <summary>From scene to scene, behind a screen that shows how far it is.</summary>
public sealed class LoadingStory : TestWorld
{
    [Fact]
    public void The_way_leads_from_the_title_over_the_loading_screen_to_the_field()
    {
        GameStart.Run();
        World.Scenes.Register("Title", () => new SceneObject("Title"));
        World.Scenes.Register("Field", () => new SceneObject("Field"));
        World.Scenes.Load("Title");
        Play();

        var seen = new List<string>();
        for (var screen = LoadingScreen.Open("Field"); screen.Alive(); Play())
        {
            var now = $"{World.Scenes.Active} {screen.Progress:0%}";
            if (!seen.Contains(now)) seen.Add(now);
        }
        Assert.Equal(["Title 0%", "Title 25%", "Title 50%", "Title 75%", "Field 75%"], seen);
        Assert.NotNull(TimeoutPoolManager.In.Pop("Coin"));
    }

    /// <summary>Stays while the scenes below it change.</summary>
    sealed class LoadingScreen : Component
    {
        Bar bar;
        Label doing;

        public float Progress => bar.Value;

        public static LoadingScreen Open(string scene)
        {
            var screen = Part<LoadingScreen>();
            var canvas = new SceneObject("Loading").Add<Canvas>(c => c.Layer = "UI_9").With(screen);
            World.Current.Scenes.Keep(canvas.Object);
            screen.Lead(scene);
            return screen;
        }

        protected override void Build() => this.Fill().With(
            Veil(),
            doing = Label("", Theme.Text).At(Align.Bottom, 0, 80),
            bar = Bar("progress", 0, width: 600, thin: false).At(Align.Bottom, 0, 48));

        void Lead(string scene)
        {
            var way = Object.Add<SeqProc>();
            way.Init("Loading", scene);
            way.AddCort("pools", FillPools, 3);
            way.AddCort("scene", seq => ChangeScene(seq, scene), 1);
            way.Play(ShowProgress, Object.Root.Destroy);
        }

        void ShowProgress(SeqProc way) => (bar.Value, doing.Text) = (way.progress, way.curProcName);

        static IEnumerator<Wait> FillPools(ISeqProc seq)
        {
            string[] names = ["Coin", "Chest", "Spark"];
            for (var i = 0; i < names.Length; i++)
            {
                TimeoutPoolManager.In.PrePush(names[i], (key, _) => new SceneObject(key), null, 1);
                seq.curProcProgress = (i + 1f) / names.Length;
                yield return Wait.NextFrame;
            }
            seq.GoNext();
        }

        static IEnumerator<Wait> ChangeScene(ISeqProc seq, string scene)
        {
            yield return World.Current.Scenes.Load(scene);
            seq.GoNext();
        }
    }
}
