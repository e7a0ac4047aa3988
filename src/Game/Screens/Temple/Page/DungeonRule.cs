/*
 * Fills the rules panel with four entries, each an icon with two texts, once the base class has
 * built its frame.
 */
using LanternMarch.Tables;
using LanternMarch.UIStage;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>The monk's four rules.</summary>
public sealed class DungeonRule : PanelPage
{
    protected override void Build()
    {
        base.Build();
        // Ticket icons are looked up by the enum member's name, so renaming a member also changes
        // the sprite asked for.
        Explain("dungeon", Say("The monk's rules", "거북 스님의 규칙"),
            Rule(Assets.GetSprite(nameof(TicketKind.dundrop)), Say(1012170), Say(1012180)),
            Rule(Sprite("icon_duel"), Say(1012190), Say(1012200)),
            Rule(Sprite("icon_bolt"), Say(1012210), Say(1012220)),
            Rule(Assets.GetSprite(nameof(TicketKind.dun)), Say(1012230), Say(1012240)));
    }
}
