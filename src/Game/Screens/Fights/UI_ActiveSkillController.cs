using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIStage;

/// <summary>The gauge from which the player pays for active skills. Each of its three parts pays for one skill once it is full.</summary>
public sealed class UI_ActiveSkillController : Component
{
    const float SecondsApart = 0.05f;

    Slot_ActiveSkillGage[] slots;

    internal IFight Fight { private get; set; }

    protected override void Build()
    {
        slots = [.. Enumerable.Range(0, 3).Select(i => Part<Slot_ActiveSkillGage>(s => s.slotIndex = i))];
        Object.Add<Image>(i => (i.Sprite, i.TakesTouches) = (Kit.Sprite("hud_panel"), false));
        this.Size(240, 92).With(
            Label(Kit.Say("Skills", "기술"), Theme.Button).At(Align.TopLeft, 16, 8),
            Row(gap: 6).At(Align.Top, 0, 38).With([.. slots]),
            Label(Kit.Say("Full? Press whoever glows.", "차면 빛나는 카드를 누르세요."), Theme.Small)
                .OneLine(smallest: 14).Width(212).At(Align.BottomLeft, 16, 8));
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

/// <summary>One of the three parts of the gauge. It glows while it is full.</summary>
public sealed class Slot_ActiveSkillGage : Component
{
    const float Width = 66;

    /// <summary>What a skill costs.</summary>
    internal const float Points = 100;

    Bar imgGage;
    Image imgFull;

    internal int slotIndex { get; set; }

    protected override void Build() => this.Size(Width, 20).With(
        imgFull = Kit.Ornament("selected_glow").Fill(-8).Hidden(),
        imgGage = Kit.Bar("fever", 0, Width, thin: false));

    public void SetGage(float curGage)
    {
        imgGage.Value = curGage / Points - slotIndex;
        imgFull.Object.SetActive(imgGage.Value == 1);
    }
}
