using System.Numerics;
using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>What the guide asks for now. A touch explains it or, once it is done and lit, takes the reward.</summary>
public sealed class GuideQuestBanner : Button
{
    readonly Subscriptions hearing = new();

    Image ground, icon, tick;
    Label txtMsg, txtMsg2;
    Particles ps;
    bool isClearAll, isCleared;
    (string Quest, int Step, int Progress) shown;

    static Quests Quests => UserDataMan.data.quests;

    protected override void Build()
    {
        ground = Object.Add<Image>();
        Object.Add<ButtonSfx>();
        this.Size(228, 76).With(
            icon = Picture(null, 48).At(Align.Left, 8),
            Column().At(Align.Left, 62).With(txtMsg = Label("", Theme.Text).Width(160), txtMsg2 = Label("", Theme.Text.In(Theme.Bone))),
            tick = Ornament("checkbox_on").At(Align.BottomRight, -8, -8),
            ps = Part<Particles>(p => p.Style = Bits.Sparks("#FFD27A", 24)).Hidden());
        Clicked += OnBtnClaimReward;
    }

    /// <summary>Called as the screen opens. From then on, claims are sent to the backend together.</summary>
    public void OnOpened()
    {
        PackClaimQuests.Activate(true);
        hearing.Hear(Constant.EVENT.GUIDE_QUEST_REFRESH, RefreshUI);
        RefreshUI();
        // If the guide is already over, the banner is gone at once, without sliding out.
        if (isClearAll) Tweens.Kill(Object.Rect, complete: true);
    }

    public void OnClosed()
    {
        hearing.Stop();
        PackClaimQuests.Activate(false);
    }

    protected override void OnDestroy() => hearing.Stop();

    /// <summary>A button moves back to its place whenever its state changes: out of sight, it must stay where it slid to.</summary>
    protected override void StateChanged()
    {
        if (!isClearAll) base.StateChanged();
    }

    public void RefreshUI()
    {
        if (isClearAll) return;
        if (Quests.GetCurGuideQuestData() is not { } quest)
        {
            ClearAll();
            Disapppear();
            return;
        }
        // The event comes for every quest's progress, mostly for others than this one.
        var (step, progress) = (Quests.GetStep(quest.id), Quests.GetProgress(quest.id));
        if ((quest.id, step, progress) == shown) return;
        shown = (quest.id, step, progress);
        var required = quest.GetRequire(step);
        isCleared = progress >= required;
        txtMsg.Text = GuideQuestTemplate.GetMsgWithParam(quest, step);
        txtMsg2.SetTextPop($"({Math.Min(progress, required)}/{required})", changedOnly: true);
        icon.Sprite = World.Current.Content.Sprites.Atlas("GuideQuestIcons")!.Find(GuideQuestTemplate.MakeIconName(quest));
        ground.Sprite = Sprite(isCleared ? "list_row_on" : "hud_panel");
        tick.Object.SetActive(isCleared);
    }

    /// <summary>The guide has nothing left to ask.</summary>
    public void ClearAll()
    {
        hearing.Stop();
        isClearAll = true;
    }

    public void Disapppear()
    {
        Tweens.Kill(Object.Rect, complete: true);
        Object.Rect.ShiftTo(new Vector2(400, 0), 1);
    }

    public void OnBtnClaimReward()
    {
        if (isClearAll || Quests.GetCurGuideQuestData() is not { } quest) return;
        if (!isCleared)
        {
            UIID.Pop_GuideQuest.Open(quest.id);
            return;
        }
        ps.Object.SetActive(true);
        ps.Play();
        var number = Quests.GetCurGuideQuest();
        // The backend must know the progress before it is asked for the reward.
        PackPostQuests.Flush();
        QuestMan.In.ClaimSingleReward(quest.id);
        PackClaimQuests.Flush();
        Analy.In.LogGuideQuest(number);
    }
}
