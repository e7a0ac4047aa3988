/*
 * Shows a hunter's level and strength and sells him rebirth levels. UpdateUI is the way in: it
 * stores the id that the other methods work on, then shows either the strength or the soul catch.
 * OnUpgrade sends the request and celebrates only if the level has changed. The owner must set
 * portController, since a successful upgrade animates the portrait.
 */
using LanternMarch.NStat;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.UIHunters;

/// <summary>A hunter of the player: his strength, his next rebirth level, and the ways to his story, weapon sets and refund.</summary>
public sealed partial class Pop_Hunters : Component
{
    readonly Stat_UI_Portrait uiStatPortrait = new(UserDataMan.data, Logic_UserTeam.In.userTeam);
    string _curHunterID = "";

    public PortraitController portController { get; set; }

    static UserDataCore Record => UserDataMan.data;

    protected override void OnDisable() => HideGain();

    public void UpdateUI(string hunter)
    {
        // Has to compare before the new id is stored. Refreshing the same hunter leaves a running
        // effect alone.
        if (hunter != _curHunterID) HideGain();
        _curHunterID = hunter;
        // The length pattern lets an empty joining place fall through to the soul level.
        soulLv.Text = UnlockMan.In.GetJoiningPlace(hunter) is { Length: > 0 } place
            ? Kit.Say($"Joins at {place.ToLowerInvariant()}", $"{place}에서 합류")
            : StringTools.ToLv(Record.hunters.GetSoulLv(hunter));
        if (samLv.Appear(Hunters.CanCombat(hunter))) samLv.Level = Record.hunters.GetSamsaraLv(hunter);
        if (soulCatch.Appear(!Hunters.CanCombat(hunter))) soulCatch.Refresh();
        if (strength.Appear(Hunters.CanCombat(hunter))) ShowStrength();
        btnStory.Object.SetActive(hunter != Hunters.bringer);
        btn_weaponPreset.Refresh();
        btn_essenceRefund.Refresh(Logic_EssenceRefund.CalculateTotalRefund(hunter) > 0);
    }

    void ShowStrength()
    {
        btn_samsaraLvUp.OfferSamsaraLv(_curHunterID);
        // Worked out anew at each refresh, before Write lists the figures.
        uiStatPortrait.CalculateStat(_curHunterID);
        stats.Show(uiStatPortrait.Write(), (PortraitStat row, UIFigure figure) => row.Show(figure));
    }

    public void OnUpgrade()
    {
        var level = Record.hunters.GetSamsaraLv(_curHunterID);
        Logic_Network.In.RequestHunterSamsaraGradeUp(_curHunterID);
        // Success is read from the record: an unchanged level ends here without effect or sound.
        // This relies on the record being up to date when the request call returns.
        if (Record.hunters.GetSamsaraLv(_curHunterID) == level) return;
        ShowGain(level + 1);
        SoundMan.In.PlayOneshot(SoundId.Upgrade);
        portController.PlayAnimation("event_01");
    }

    void ShowGain(int level)
    {
        // The ratio is a fraction, so 0.05 reads "5%" and 0.125 reads "12.5%".
        var share = $"{Rules.Db.data.samLvIncRatio * 100:0.#}%";
        textRoller.AddMessage($"{Kit.Say(60002)} {level}", Theme.Reborn, 44, hasShiny: true).SetY(140);
        // Each stat goes 20 below the one before, from 115 down to 75, which keeps them all under
        // the level line at 140.
        foreach (var (stat, height) in (ReadOnlySpan<(int, float)>)[(100010, 115), (100020, 95), (100040, 75)])
            textRoller.AddMessage($"{Kit.Say(stat)} + {share}", Colour.White, 30, hasShiny: true).SetY(height);
        textRoller.Play();
        fxUp.Object.SetActive(true);
        fxUp.Play();
    }

    /// <summary>Ends the effect of a new level, which would otherwise go on over another hunter.</summary>
    void HideGain()
    {
        textRoller.Clear();
        fxUp.Object.SetActive(false);
    }

    static void OnBtnWeaponPreset() => UIID.Pop_WeaponPreset.Open();
    void OnBtnEssenceRefund() => UIID.Pop_EssenceRefund.Open(new UIData.EssenceRefund.GetDataSet(_curHunterID));
}
