/*
 * Builds the stage's screen in one nested expression and keeps in fields what the rest of the
 * class needs later. Most parts sit in four layers, named for the edge past which HideUI slides
 * them. Buttons get a BTN_POPS kind, under which FindButtons registers them in a dictionary; a
 * kind used twice on this screen would make that throw. The Until parts at the end tie groups of
 * these fields to what unlocks them.
 */
using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.Tables.Unlock;
using static LanternMarch.UI.Kit;
using static LanternMarch.UIStage.MenuParts;

namespace LanternMarch.UIStage;

// Between y 110 and 540, x 150 and 1175 the field belongs to the fighters. A boss's hat reaches up to 285.
public sealed partial class Pan_Stage
{
    /// <summary>
    /// Each of the four hide targets fills the screen, so that one shift moves all that is anchored
    /// in it: HideUI moves the top layer by 300 upwards, the left one by 300 to the left. A new
    /// part belongs in the layer of its edge, or it stays when the others leave.
    /// </summary>
    Rect hideTargetTop, hideTargetLeft, hideTargetRight, hideTargetBottom, uiFxHolder;
    StageFader fader;
    Button team, events, quests, chat;
    /// <summary>
    /// The openers of the two submenus. Their arrows speak for an entry that is unlocked while its
    /// menu is closed.
    /// </summary>
    MenuButton prepare, battles;
    Present present;
    Image emblem;
    Column menu;
    Label txt_teamRank;
    CurrencyPill assetJewel, assetSoul, assetEssence;
    SamsaraBooking samsaraBooking;
    WaitRing loadingCover;
    /// <summary>
    /// Toggle flips one of these and switches the other off, so that a click never leaves both
    /// open.
    /// </summary>
    Row _pop_subContents, _pop_battleContents;
    /// <summary>
    /// Moves its own drawer and stays active, so CloseMenus leaves it alone and HideUI closes it
    /// through ReserveToggle.
    /// </summary>
    UIStageEtcFold fold;
    UIFever fever;
    UIGameSpeed speed;
    /// <summary>
    /// Stands outside the four layers, so HideUI slides it out separately, by 500.
    /// </summary>
    GuideQuestBanner guideQuestBanner;
    StageUnlockController unlcokController;

    /// <summary>
    /// The order matters, since arguments are evaluated from top to bottom. The openers prepare and
    /// battles must exist before the submenus whose entries name them in Behind, and the Until
    /// parts come last because they read fields that are set further up. Within an entry, From has
    /// to come before Behind, which uses the arrow that From makes.
    /// </summary>
    protected override void Build() => this.Also<Pan_Stage, StageUnlockController>(c => unlcokController = c).With(
        // Drawn before the speech bubbles, so that the last stage's picture doesn't hold them: each would be there twice.
        Area().Fill().Also<Rect, Sorting>(s => (s.Layer, s.Order) = ("UI_0", -2)).With(fader = Part<StageFader>().Fill()),
        hideTargetTop = Area().Fill().With(
            Ornament("edge_shade").Turned(180).Dock(Align.Top, 112),
            team = PieceButton("hud_panel").LeadingTo(BTN_POPS.TEAM).Size(148, 48).At(Align.TopLeft, 28, 16).With(
                emblem = Picture(null, 64).At(Align.Left, -14),
                txt_teamRank = Label("", Theme.Button).OneLine(smallest: 14).Width(86).At(Align.Left, 56, 1),
                Noti("team")),
            samsaraBooking = Part<SamsaraBooking>().At(Align.TopLeft, 206, 22).Hidden(),
            Part<StageChecker>().At(Align.Top, 0, 8),
            Part<Hp>().At(Align.Top, 0, 88),
            loadingCover = Part<WaitRing>(r => r.Object.LocalScale = new Vector3(0.57f)).At(Align.Top, 0, 88).Hidden(),
            Row(gap: 14).At(Align.TopRight, 58, 22).With(
                assetJewel = Counter("jewel", 144, BTN_POPS.JEWEL_SHOP, hasPlus: true),
                assetSoul = Counter("soul", 116, BTN_POPS.SOUL_SHOP),
                assetEssence = Counter("essence", 116, BTN_POPS.ESSENCE_SHOP))),

        hideTargetLeft = Area().Fill().With(
            events = RoundButton("gift").LeadingTo(BTN_POPS.EVENT).At(Align.TopLeft, 20, 84).With(Noti("events")),
            quests = RoundButton("quest").LeadingTo(BTN_POPS.QUEST).At(Align.TopLeft, 20, 152).With(Noti("quests")),
            present = Part<Present>().At(Align.TopLeft, 20, 222).With(
                Arrow(UnlockID.present, Align.Right))),

        hideTargetRight = Area().Fill().With(
            menu = Column().Padding(4, 8, 4, 8).Also<Column, Image>(i => i.Sprite = Sprite("hud_panel")).At(Align.TopRight, 12, 84).With(
                MenuButton("hunters", Say("Hunters", "사냥꾼"), BTN_POPS.HUNTER).Telling("hunters").From(UnlockID.hunter),
                prepare = MenuButton("inventory", Say("Prepare", "채비"), BTN_POPS.SUB_CONTENTS).Telling("inventory").From(UnlockID.inventory).AsOpener(),
                battles = MenuButton("power", Say("Battles", "전투"), BTN_POPS.BATTLE_CONTENTS).From(UnlockID.pvp).AsOpener(),
                MenuButton("shop", Say("Market", "야시장"), BTN_POPS.SHOP).From(UnlockID.shop),
                MenuButton("rebirth", Say("Rebirth", "환생"), BTN_POPS.SAMSARA).From(UnlockID.samsara)
                    .Also<MenuButton, UISamIcon>()),
            _pop_subContents = SubMenu(CloseMenus,
                MenuButton("chest_closed", Say("Chests", "상자"), BTN_POPS.INVENTORY).Telling("inventory"),
                MenuButton("team", Say("Line-up", "편성"), BTN_POPS.TEAM_SETTINGS).From(UnlockID.teamSetting, Align.Bottom).Behind(prepare))
                .At(Align.TopRight, 106, 140),
            _pop_battleContents = SubMenu(CloseMenus,
                MenuButton("duel", Say("Duels", "결투"), BTN_POPS.PVP),
                MenuButton("dungeon", Say("Temple", "사원"), BTN_POPS.DUNGEON_SEARCH).From(UnlockID.dun, Align.Bottom).Behind(battles))
                .At(Align.TopRight, 106, 200),
            fold = Part<UIStageEtcFold>().At(Align.TopRight)),

        hideTargetBottom = Area().Fill().With(
            Ornament("edge_shade").Dock(Align.Bottom, 200),
            fever = Part<UIFever>().At(Align.BottomLeft, 16, 44).With(Arrow(UnlockID.fever, Align.Right).At(Align.Left, 136)),
            chat = Part<ChatButton>().At(Align.BottomLeft),
            Part<PortraitsConstructor>().At(Align.Bottom, 0, 8),
            speed = Part<UIGameSpeed>().At(Align.BottomRight, 16, 10)),

        guideQuestBanner = Part<GuideQuestBanner>().At(Align.BottomRight, 16, 84),
        uiFxHolder = Area().Fill().Also<Rect, Sorting>(s => s.Order = 11),

        Until(UnlockID.intro, team, assetJewel, assetEssence, events, quests, chat, speed),
        Until(UnlockID.fever, fever),
        Until(UnlockID.present, present));

    /// <summary>
    /// Makes the pill of a currency with a button over it that has no picture of its own. A click
    /// takes the usual way through Button_Pop to GoShopping, so it explains the currency as long as
    /// the shop is locked.
    /// </summary>
    static CurrencyPill Counter(string currency, float width, BTN_POPS shelf, bool hasPlus = false)
    {
        // The area that takes touches is higher than the counter looks.
        var opener = Part<Button>(b => b.Sink = 0).Also<Button, TouchArea>().LeadingTo(shelf).Fill(-10, -4, 0, -4);
        // With hasPlus, the pill is given the opener's own Click, so that both lead to the same
        // shelf.
        var pill = CurrencyPill(currency, more: hasPlus ? opener.Click : null).Width(width).With(opener);
        // Set only now, because the icon belongs to the pill, and the pill needs the opener first.
        opener.Face = pill.Icon;
        return pill;
    }
}
