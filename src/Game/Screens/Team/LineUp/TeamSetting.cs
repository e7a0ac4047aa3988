using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.UITeam;

/// <summary>Lets the player choose a team. Nothing changes before he has decided.</summary>
public abstract partial class TeamSetting(TeamSetting.Rule rule) : UIObject
{
    /// <summary>What differs from one team to another.</summary>
    /// <param name="Beginners">The team as long as the player has chosen none.</param>
    /// <param name="HasBringer">The lantern bearer always belongs to the team.</param>
    /// <param name="GuideReport">What the guide is told when the screen opens.</param>
    public sealed record Rule(Func<List<string>> Beginners, bool HasBringer, string? GuideReport = null)
    {
        public int Fewest => HasBringer ? 2 : 1;
    }

    const int Most = Constant.RULES.MAX_STAGE_MEMBER, SecondsBetweenRefusals = 3;

    List<string> hunters = [];

    /// <summary>The chosen hunters. The first marches in front.</summary>
    public IReadOnlyList<string> Going => hunters;

    /// <summary>The name under which the record keeps the team.</summary>
    protected string set { get; private set; } = "";

    /// <summary>The hell for which the team is lined up: some hunters are weaker there. Null elsewhere, where none is.</summary>
    protected virtual string? Hell => null;

    protected virtual string Ground => set;

    static UserDataCore Record => UserDataMan.data;

    protected abstract string FindSet(object? param);

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        set = FindSet(param);
        hunters = [.. Record.hPresets.GetPreset(set) ?? rule.Beginners()];
        background.Sprite = DynamicResourceManager.GetTeamSettingBackground(Ground);
        FollowRecord(Draw);
        if (rule.GuideReport != null) CondiMan.BroadCastForGuideQuestUI(rule.GuideReport, activatedOnly: true);
    }

    protected virtual void Draw()
    {
        Actor.SortBattleJoinListWithPriority(hunters);
        // The figures look to the right, so the first hunter stands there.
        line.Show(hunters.AsEnumerable().Reverse(), (LineUpFigure figure, string hunter) => figure.Show(hunter, IsWeak(hunter)));
        faces.Show(Hunters.CollectAllHunters(combatOnly: !rule.HasBringer), (LineUpFace face, string hunter) =>
            face.Show(hunter, hunters.Contains(hunter), IsWeak(hunter), () => Toggle(hunter)));
        txt_partyCount.Text = Kit.Say(81050, hunters.Count, Most);
        ShowLoss();
        next.Text = UIHunters.NextToJoin.Tell();
    }

    bool IsWeak(string hunter) => Hell != null && Themes.IsPenalty(Hell, hunter);

    void ShowLoss()
    {
        var loss = Hell != null && Themes.IsPenaltyStage(Hell) ? Themes.Get(Hell)!.penaltyRatio - 100 : 0;
        if (weaker.Appear(loss != 0)) txtWeaker.Text = Kit.Say($"weaker here: {loss}%", $"여기서 약해짐: {loss}%");
    }

    void Toggle(string hunter)
    {
        if (!Record.hunters.HasHunter(hunter)) UIID.Pop_HunterBuyConfirm.Open(new UIData.HunterBuyConfirm.GetDataSet(hunter));
        else if (hunters.Contains(hunter)) Leave(hunter);
        else if (hunters.Count < Most) Join(hunter);
        else Cooler.TryAction(SecondsBetweenRefusals, nameof(TeamSetting), () => UIID.Pop_NoticeAlert.Open(Kit.Say(22010)));
    }

    /// <summary>The lantern bearer stays, and so does the last one who can fight.</summary>
    void Leave(string hunter)
    {
        if (hunter == Hunters.bringer || hunters.Count <= rule.Fewest) return;
        hunters.Remove(hunter);
        Draw();
    }

    void Join(string hunter)
    {
        hunters.Add(hunter);
        Draw();
    }

    /// <summary>Saves the team if it differs from the stored one. True if it did.</summary>
    protected bool Decide()
    {
        if (Record.hPresets.GetPreset(set) is { } stored && stored.ToHashSet().SetEquals(hunters)) return false;
        Logic_Network.In.RequestTeamSetting(set, hunters);
        return true;
    }
}
