using LanternMarch.Tables;
using LanternMarch.UIHunters;
using LanternMarch.UIStage;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>Explains what the guide asks for now, and shows what it brings.</summary>
public sealed class Pop_GuideQuest : UIObject
{
    Label txtTitle, txtExplain, txtReward;
    ItemSlot reward;
    TextButton way;
    BTN_POPS? button;

    protected override void Build() => this.With(Veil().Also<Image, Button>(b => b.Still().Clicked += Close),
        PopupFrame(Say("Next on the road", "다음 할 일"), "quest", Close).Also<PopupFrame, AndroidBackReceiver>().With(
            txtTitle = Label("", Theme.Heading),
            txtExplain = Label("", Theme.Speech).Width(560).Aligned(Align.Centre),
            Area().Size(96, 112).With(Ornament("halo").Size(240, 240), reward = ItemSlot(96).At(Align.Bottom)),
            txtReward = Label("", Theme.Text.In(Theme.Bone)),
            way = PrimaryButton(Say("Take me there", "바로 가기"), GoThere).Width(208)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        var quests = UserDataMan.data.quests;
        var quest = quests.GetCurGuideQuestData()!;
        var step = quests.GetStep(quest.id);
        txtTitle.Text = $"{GuideQuestTemplate.GetMsgWithParam(quest, step)} ({Math.Min(quests.GetProgress(quest.id), quest.GetRequire(step))}/{quest.GetRequire(step)})";
        txtExplain.Text = GuideQuestTemplate.GetExplainWithParam(quest, step);
        if (quest.templateId == "rank") txtExplain.Text += $"\n{TellWay(StageInfo.GetStageOfRank(quest.GetRequire(step)))}";
        ShowReward(quest.reward.GetKind(), quest.reward.id, quest.reward.GetVal(step));
        button = ButtonFor(quest.templateId);
        way.Object.SetActive(button != null);
    }

    static string TellWay(int stage) =>
        Say($"So march to stage {stage}, then be reborn.", $"{stage}스테이지까지 가서 환생하면 돼요.");

    void GoThere()
    {
        Close();
        var quest = UserDataMan.data.quests.GetCurGuideQuestData()!;
        if (button == BTN_POPS.HUNTER) TurnToHunter(quest);
        Button_Pop.Lead(button!.Value);
        if (quest.templateId == "emblem") UIID.Pop_TeamEmblem.Open();
    }

    static void TurnToHunter(Quest.Data quest)
    {
        var page = Models.Hunters.In;
        // Without a name, the page opens on whoever has something to do there.
        page.selectedHunter = Hunters.CanCombat(quest.target) ? quest.target : "";
        page.selectedTab = quest.templateId switch { "skill" => TAB_KIND.SKILL, "rebirthLevel" => TAB_KIND.HUNTER, _ => TAB_KIND.ITEM };
    }

    /// <summary>Null for what is done on the field itself.</summary>
    static BTN_POPS? ButtonFor(string template) => template switch
    {
        "mail" => BTN_POPS.MAIL,
        "wear" or "sharpen" or "transcend" or "weaponSet" or "rebirthLevel" or "skill" => BTN_POPS.HUNTER,
        "chest" => BTN_POPS.INVENTORY,
        "shop" or "lottery" => BTN_POPS.SHOP,
        "pace" or "blessing" => BTN_POPS.SOUL_SHOP,
        "attendance" => BTN_POPS.EVENT,
        "daily" => BTN_POPS.QUEST,
        "emblem" => BTN_POPS.TEAM,
        "name" or "ranking" => BTN_POPS.RANKING,
        "duel" => BTN_POPS.PVP,
        "rebirth" => BTN_POPS.SAMSARA,
        "temple" => BTN_POPS.DUNGEON_SEARCH,
        "lineup" => BTN_POPS.TEAM_SETTINGS,
        "saving" => BTN_POPS.SLEEPMODE,
        _ => null,
    };

    void ShowReward(RewardBox.Kind kind, string id, int amount)
    {
        var thing = new UIItemInfo(kind, id, amount);
        reward.Show(thing.sprite, thing.Grade);
        txtReward.Text = WhatFor(id) ?? "";
        txtReward.Object.SetActive(txtReward.Text != "");
        reward.Corner = kind == RewardBox.Kind.userbuff ? TimeTools.MakeTimeText(0, 0, amount, 0) : $"x{amount}";
    }
}
