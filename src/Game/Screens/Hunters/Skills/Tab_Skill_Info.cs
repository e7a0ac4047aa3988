/*
 * Fills a long list with one Skill_Slot for each skill that the table gives the hunter.
 */
using LanternMarch.Tables;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>All skills of a hunter, those that he can learn later too.</summary>
public sealed class Tab_Skill_Info : Component
{
    string _hunterID = "";

    ScrollView scroll;
    LongList list;

    protected override void Build() => this.With(
        scroll = Scroll(list = LongList(rowHeight: 102, gap: 8)).Fill(20, 20, 36, 18),
        ScrollBar(scroll).Dock(Align.Right, 12, top: 24, right: 14, bottom: 22));

    public void UpdateScrollView(string hunterID)
    {
        list.Show(Skill.GetSkills(hunterID), (Skill_Slot row, string skill) => row.UpdateData(skill));
        // Resets the position only for another hunter, so that redrawing after a purchase leaves
        // the player where he was in the list.
        if (hunterID != _hunterID) scroll.Position = 1;
        _hunterID = hunterID;
    }
}
