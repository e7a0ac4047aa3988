using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UICheat;

/// <summary>The cheats for developers.</summary>
public enum BTN_CHEAT
{
    None, win, lose, stageUp10, stageUp100, stageUp1000, stageUp10000, BoxStage, stageGo1, Soul100000, SoulOnceUp, SoulTenTimesUp,
    Jewel10000, Essence100000, Stones100000, Tickets10, Reset, Coins, SoulReset, AssetReset, SoulMax, ExitGame, Restart, HunterLvUp,
    GetAllHunter, AllWeaponLvUp,
}

/// <summary>A panel with a button for each cheat. None does anything yet, and nothing opens the panel.</summary>
public sealed class Pop_Cheat : UIObject
{
    const int Columns = 5;

    protected override void Build()
    {
        var rows = Column(gap: 8);
        foreach (var kinds in Enum.GetValues<BTN_CHEAT>().Skip(1).Chunk(Columns))
            rows.With(Row(gap: 8).With([.. kinds.Select(kind => SecondaryButton($"{kind}", () => OnPressedBtn(kind)).Size(196, 48))]));
        this.With(PopupFrame(Say("Cheats", "치트"), "options", Close).With(rows));
    }

    public void OnPressedBtn(BTN_CHEAT kind) { }
}
