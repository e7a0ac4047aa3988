using LanternMarch.Battle;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.GM;

/// <summary>Waits for the player to press start, fills the pools for fights, starts the managers, and begins the march.</summary>
public sealed class Game : PlayMode
{
    /// <summary>How many pools are filled in one frame: few enough that the loading bar keeps moving.</summary>
    const int PoolsAtOnce = 32;

    SeqProc process = null!;
    bool isIntroShowing = true;

    protected override void Awake()
    {
        base.Awake();
        process = Object.GetAdd<SeqProc>();
        process.Init("Game");
        process.AddProc("StartProcess", static seq => seq.GoNext(), 1);
        process.AddProc("Init", static seq => seq.GoNext(), 1);
        foreach (var (step, kinds) in BattlePools.Steps) process.AddCort(step, seq => OpenPools(seq, kinds), 1);
        process.AddCort("StartStage", StartStage, 1);
    }

    protected override void Start() => StartRoutine(Begin());

    IEnumerator<Wait> Begin()
    {
        yield return Wait.For(static () => Client.AllReady && ResourceMan.In.AsyncLoadReady);
        UserDataMan.ConnectData(Client.In.userData!);
        Object.Add<ExpectedPictures>().Sprites = FirstPictures(UserDataMan.data.stageInfo.theme);
        GameLoading.Show(true);
        yield return Wait.For(static () => GameLoading.IsLoaded);
        yield return Wait.For(GameLoading.Follow(process));
        StartManagers();
        yield return Wait.Seconds(Constant.Delay.STAGE_START_TERM);
        GameLoading.Show(false);
        // Waits for the intro to close, unless it couldn't open.
        if (!UnlockMan.In.IsUnlocked("intro") && UIID.Pop_Intro.Open((Action)IntroClosed) != null)
            yield return Wait.For(() => !isIntroShowing);
        Fader.FadeOnce(isIn: true, SceneMan.FADE_COLOR, SceneMan.FADE_IN_DURATION);
        // Before the reward is asked for: without a march, it waits for the next one.
        Logic_Samsara.In.isSamsaraProcessing = Logic_Samsara.In.HasToChoose;
        if (Logic_OfflineMode.In.CheckAndTakeOfflineReward()) yield break;
        StageMan.In.InitMode(GAME_MODE.Normal);
        if (Logic_Samsara.In.isSamsaraProcessing) UIID.Pan_ThemeSelect.Open();
        else StageMan.In.StartCurMode();
    }

    /// <summary>The pictures of the first fight, and of the night market, which the player can open from then on.</summary>
    static List<Sprite> FirstPictures(string hell)
    {
        var market = Place.Get(Kit.NightMarket);
        return
        [
            .. BackgroundGenerator.In.Prepare(hell), .. (UserDataMan.data.hPresets.GetPreset(hell) ?? []).Select(ExpectedPictures.PartOf),
            .. Scenery.PicturesOf(market, market.Variants[0]), ExpectedPictures.PartOf("merchant"),
            World.Current.Content.Sprites.Find("large/box_gift")!,
        ];
    }

    public void IntroClosed() => isIntroShowing = false;

    /// <summary>The order matters: each may use those before it.</summary>
    static void StartManagers()
    {
        StageMan.In.GameInit();
        AlarmMan.In.Init();
        TAssetMan.In.Init();
        NotiMan.In.Init();
        RankingMan.In.Init();
        CondiMan.Init();
        MailMan.In.Init();
        EventMan.In.Init();
    }

    static IEnumerator<Wait> OpenPools(ISeqProc seq, IEnumerable<BattlePools.Kind> kinds)
    {
        var opened = 0;
        foreach (var kind in kinds)
            if (BattlePools.Open(kind) && ++opened % PoolsAtOnce == 0) yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        seq.GoNext();
    }

    static IEnumerator<Wait> StartStage(ISeqProc seq)
    {
        yield return Wait.NextFrame;
        seq.GoNext();
    }
}
