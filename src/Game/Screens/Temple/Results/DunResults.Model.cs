using LanternMarch.Battle;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.UIData;

/// <summary>What all results of a fight in the temple show and do.</summary>
static class DunResults
{
    /// <summary>Seconds after which a result leads on by itself.</summary>
    internal static int AutoCloseTime => (int)Rules.Db.data.dunAutoQuitTime;

    /// <summary>The portraits of the hunters who fought.</summary>
    internal static List<Sprite?> Hunters =>
        (UserDataMan.data.hPresets.GetPreset(HPresets.Kind.dun) ?? []).ConvertAll(Tables.Actor.GetSpritePortrait);

    /// <summary>Goes back to the march, and opens the temple's page over it.</summary>
    internal static void Leave()
    {
        StageMan.In.Begin(GAME_MODE.Normal);
        UIID.Pan_DungeonExploration.Open();
    }
}

/// <summary>A lost fight that can go on for jewels.</summary>
public sealed partial class DunContinue : UIDataBase<DunContinue, DunContinue.Data>
{
    public sealed class Data : IUIData
    {
        public string bossName = "";

        /// <summary>The boss's remaining health, from 0 to 1.</summary>
        public float bossHp;
        public int dunLv, autoCloseTime, curJewel, jewelCost;
        public Action onQuit = () => { }, onContinue = () => { };

        /// <summary>The name of the boss's skeleton.</summary>
        public string skeletonData = "";
    }

    protected override void OnOpenUI() => Hear(Constant.EVENT.REFRESH_UI, PushSoon);

    public override void SetData(object? param)
    {
        // Without a parameter it is refreshed while it is open, because the number of jewels has changed: the fight is still the same.
        if (param is GetDataSet lost)
        {
            (Db.bossName, Db.bossHp, Db.dunLv) = (lost.bossName, lost.bossHp, Logic_GameDun.In.curLv);
            Db.skeletonData = ActorSpine.Get(Tables.Actor.Get(lost.bossActorID)!.spineID)!.skeletonDataName;
        }
        Db.autoCloseTime = DunResults.AutoCloseTime;
        (Db.curJewel, Db.jewelCost) = (UserDataMan.data.asset.jewel, Rules.Db.data.dunRelayCost);
        (Db.onQuit, Db.onContinue) = (OnQuit, OnContinue);
    }

    static void OnQuit() => UIID.Pop_DunFail.Open();

    static void OnContinue()
    {
        if (UserDataMan.data.asset.CheckEnough(AssetKind.jewel, Rules.Db.data.dunRelayCost))
            Logic_GameDun.In.StartDungeonWithTryState(true);
    }
}

/// <summary>A lost fight that doesn't go on.</summary>
public sealed class DunFail : UIDataBase<DunFail, DunFail.Data>
{
    public sealed class Data : IUIData
    {
        public List<Sprite?> hunters = [];
        public int autoCloseTime;
        public Action onClose = () => { };
    }

    public override void SetData(object? param) =>
        (Db.hunters, Db.autoCloseTime, Db.onClose) = (DunResults.Hunters, DunResults.AutoCloseTime, DunResults.Leave);
}

/// <summary>A won fight. Opened with the spoils.</summary>
public sealed class DunSuccess : UIDataBase<DunSuccess, DunSuccess.Data>
{
    public sealed record Reward(Sprite? icon, int grade, int count);

    public sealed class Data : IUIData
    {
        public List<Sprite?> hunters = [];
        public List<Reward> rewards = new(3);
        public int autoCloseTime;
        public Action onClose = () => { };
    }

    public override void SetData(object? param)
    {
        var spoils = (DunSpoils)param!;
        (Db.hunters, Db.autoCloseTime, Db.onClose) = (DunResults.Hunters, DunResults.AutoCloseTime, DunResults.Leave);
        Db.rewards.Clear();
        foreach (var won in spoils.weapons)
            Db.rewards.Add(new(Tables.Weapon.GetSprite(won.weapon), Tables.Weapon.Get(won.weapon)!.grade, won.count));
        if (spoils.itemBox != null) Db.rewards.Add(new(Tables.ItemBox.GetBoxSprite(spoils.itemBox), Tables.ItemBox.GetGrade(spoils.itemBox), 1));
        Db.rewards.Add(new(Assets.GetSprite(nameof(BigsetKind.stone)), 1, spoils.stoneCnt));
    }
}
