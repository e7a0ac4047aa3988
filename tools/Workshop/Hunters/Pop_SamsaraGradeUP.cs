/*
 * Draws a hunter's present and next level side by side and asks for the upgrade. OnOpen stores the
 * id that the other methods work with, then registers Draw. Draw reads the level from the user
 * data, and ShowStats has two stat sheets calculated, one for each column. The button only sends a
 * request.
 */
using LanternMarch.NStat;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>Compares a hunter with himself after his next rebirth level, and sells that. Opened with his id. The hunters' page sells it in place.</summary>
public sealed class Pop_SamsaraGradeUP : UIObject
{
    readonly Stat_UI_Portrait uiPortrait = new(UserDataMan.data, Logic_UserTeam.In.userTeam);
    readonly Stat_UI_NextSamsara uiNextSamsara = new(UserDataMan.data, Logic_UserTeam.In.userTeam);
    string _curHunterID = "";

    CurrencyPill txt_essence;
    ItemSlot sp_portrait;
    Heading grades;
    Column stats;
    DealButton btnBuy;

    protected override void Build() => this.With(PopupFrame(Say("Once more", "한 번 더"), "rebirth", Close).With(
        txt_essence = CurrencyPill("essence"),
        sp_portrait = ItemSlot(112),
        Table(480).With(grades = Heading(Say(60002)), stats = Table(480)),
        btnBuy = WideDealButton("", "essence", clicked: OnUpgradeSamsaraLv)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // Set before FollowRecord gets Draw, which reads it. Interpolation turns a null param into
        // an empty string.
        _curHunterID = $"{param}";
        FollowRecord(Draw);
    }

    void Draw()
    {
        var level = UserDataMan.data.hunters.GetSamsaraLv(_curHunterID);
        txt_essence.ShowInFull(UserDataMan.data.bigset.essence);
        sp_portrait.Show(DynamicResourceManager.GetHunterPortraitSpriteWithKey(_curHunterID), 1);
        grades.NameColumns(Name(level), Name(level + 1));
        ShowStats();
        btnBuy.OfferSamsaraLv(_curHunterID);
    }

    void ShowStats()
    {
        // The sheets live as long as the popup, so both are calculated for the current id before
        // Write reads them.
        uiPortrait.CalculateStat(_curHunterID);
        uiNextSamsara.CalculateStat(_curHunterID);
        stats.ShowFigures(Write(uiPortrait), Write(uiNextSamsara));
    }

    /// <summary>Shows dashes for the lantern bearer, who never fights.</summary>
    UIFigure[] Write(Stat_UI sheet) => Hunters.CanCombat(_curHunterID)
        ? sheet.Write()
        : [.. sheet.Write().Select(figure => figure with { value = "-" })];

    /// <summary>
    /// The column heading for a level. If level + 1 is the highest, the columns read that level's
    /// number and MAX.
    /// </summary>
    static string Name(int level) => EssenceCost.IsMaxSamLv(level) ? Say(Constant.UI.MAX) : $"{level}";

    /// <summary>
    /// Changes no level and no essence here. New figures appear when Draw runs again.
    /// </summary>
    public void OnUpgradeSamsaraLv()
    {
        SoundMan.In.PlayOneshot(SoundId.Upgrade);
        sp_portrait.Art.ShineOnce();
        Logic_Network.In.RequestHunterSamsaraGradeUp(_curHunterID);
    }
}
