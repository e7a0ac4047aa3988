/*
 * One row of the skill list, with a button that buys the next level. UpdateData stores the id,
 * reads level and rebirths from the player's record, and leaves the faded look to ShowLocked and
 * the button to ShowNextLevel. A press only sends a request and plays its effects, so the new
 * level appears when UpdateData is called again.
 */
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>A skill: what it does now, and what its next level costs or waits for. A locked one is faded.</summary>
public sealed class Skill_Slot : Component
{
    string skillID = "";

    ItemSlot icon;
    Image obj_lock;
    Label txt_skill_name, txt_skill_lv, txt_skill_explain, txt_skill_effect;
    DealButton btn_upgrade;

    static UserDataCore Record => UserDataMan.data;

    protected override void Build() => this.With(
        RowFrame().Fill(),
        icon = ItemSlot(72).At(Align.Left, 14).With(obj_lock = Icon("lock", 32)),
        Row(gap: 10).At(Align.TopLeft, 102, 9).With(
            txt_skill_name = Label("", Theme.Number), txt_skill_lv = Label("", Theme.Text.In(Theme.Lantern))),
        txt_skill_explain = Label("", Theme.SmallBody).OneLine(14).Width(412).At(Align.TopLeft, 102, 34),
        txt_skill_effect = Label("", Theme.Small).Width(412).At(Align.TopLeft, 102, 55),
        btn_upgrade = DealButton(ButtonKind.Price, "", "essence", clicked: OnButtonUpgrade).Size(168, 60).At(Align.Right, 14, 1));

    public void UpdateData(string skillID)
    {
        this.skillID = skillID;
        // The id must be in the skill table, since the row is used without a check for null.
        var (row, level) = (Skill.Get(skillID)!, Record.skills.GetSkillLv(skillID));
        // Caps the grade at the highest weapon grade, so a skill graded above it is shown like one
        // of that grade.
        icon.Show(DynamicResourceManager.GetSkillIconSpriteWithSpriteName(row.spriteName), Math.Min(row.grade, WeaponGrade.MAX_GRADE));
        txt_skill_name.Text = Skill.GetSkillName(skillID);
        txt_skill_lv.Text = level > 0 ? StringTools.ToLv(level) : Say(63003);
        txt_skill_explain.Text = Skill.GetSkillExplain(skillID);
        txt_skill_effect.Text = Skill.GetSkillEffect(skillID, level) ?? "";
        txt_skill_lv.Colour = level > 0 ? Theme.Lantern : Theme.Mist;
        var rebirths = Record.hunters.GetSamsaraLv(row.hunterID);
        // Both conditions are needed. A skill that has been learned is never faded, and one at
        // level 0 that is already open looks normal, because it can be learned.
        ShowLocked(level == 0 && !Logic_Skill.IsSkillOpen(skillID, rebirths));
        ShowNextLevel(level, rebirths);
    }

    void ShowLocked(bool isLocked)
    {
        obj_lock.Object.SetActive(isLocked);
        (icon.Art.IsGrey, icon.Art.Colour) = (isLocked, Colour.White.WithAlpha(isLocked ? 0.4f : 1));
        (txt_skill_name.Colour, txt_skill_effect.Colour) = isLocked ? (Theme.Mist, Theme.Mist) : (Theme.Paper, Theme.Chalk);
    }

    void ShowNextLevel(int level, int rebirths)
    {
        // A learned skill needs as many rebirths as its present level: going from level 3 to 4
        // takes 3, so with 2 the button refuses and names 3. An unlearned one takes its number
        // from the table.
        var needed = level == 0 ? Skill.GetUnLockSamsaraLv(skillID) : level;
        // The highest level is tested first, so that a finished skill says so whatever the number
        // of rebirths.
        if (EssenceCost.IsMaxSkillLv(level)) btn_upgrade.Refuse(Say(Constant.UI.MAX));
        else if (rebirths < needed) btn_upgrade.Refuse(Say(63001, needed));
        else btn_upgrade.OfferLevel(Say(level == 0 ? 63004 : 63000), EssenceSteps.GetSkillCost(Record, skillID));
        // Must come after the branches above, which settle whether the button can be pressed.
        btn_upgrade.IsTight = !btn_upgrade.Interactable;
    }

    public void OnButtonUpgrade()
    {
        // Sound, shine and request all stand behind this check, so a press that can't buy a level
        // does nothing.
        if (!Logic_Skill.IsSkillUpgradePossible(skillID)) return;
        SoundMan.In.PlayOneshot(SoundId.Upgrade);
        icon.Art.ShineOnce();
        Logic_Network.In.RequestSkillLevelUp(skillID);
    }
}
