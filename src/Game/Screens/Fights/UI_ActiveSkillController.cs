using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIStage;

/// <summary>What the player's side has for its skills, in three parts: a full one pays for a skill.</summary>
public sealed class UI_ActiveSkillController : Component
{
    const float SecondsApart = 0.05f;

    Slot_ActiveSkillGage[] slots;

    internal IFight Fight { private get; set; }

    protected override void Build()
    {
        slots = [.. Enumerable.Range(0, 3).Select(i => Part<Slot_ActiveSkillGage>(s => s.slotIndex = i))];
        Object.Add<Row>(r => r.Gap = 8);
        this.Fit().With([.. slots]);
    }

    protected override void OnEnable() => StartRoutine(CheckGage());

    IEnumerator<Wait> CheckGage()
    {
        while (true)
        {
            foreach (var slot in slots) slot.SetGage(Fight.GetUserTeamActiveSkillGage());
            yield return Wait.Seconds(SecondsApart);
        }
    }
}

/// <summary>One part. It glows while it is full.</summary>
public sealed class Slot_ActiveSkillGage : Component
{
    const float Points = 100;

    Bar imgGage;
    Image imgFull;

    internal int slotIndex { get; set; }

    protected override void Build() => this.Size(150, 20).With(
        imgFull = Kit.Ornament("selected_glow").Fill(-8).Hidden(),
        imgGage = Kit.Bar("fever", 0, 150, thin: false));

    public void SetGage(float curGage)
    {
        imgGage.Value = curGage / Points - slotIndex;
        imgFull.Object.SetActive(imgGage.Value == 1);
    }
}
