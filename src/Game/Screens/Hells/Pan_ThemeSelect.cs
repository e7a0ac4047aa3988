using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UITheme;

/// <summary>Five gates, one for each hell: after a rebirth the player must choose one, so the screen can't be closed.</summary>
public sealed class Pan_ThemeSelect : UIObject
{
    const float SecondsBetweenGates = 0.2f;

    Theme_Slot[] slots;
    TicketBase eliteTicket;
    Image tickets;

    protected override void Build()
    {
        slots = [.. Themes.Db.data.Keys.Select(theme => Part<Theme_Slot>(slot => slot.themeID = theme))];
        foreach (var slot in slots) slot.Clicked += () => OnScrollView(slot.themeID);
        this.With(Page("dosan",
            Veil(),
            Ornament("toast_bar").Size(480, 60).At(Align.Top, 0, 24),
            Label(Say("Where to now?", "이번엔 어디로 갈까요?"), Theme.ScreenTitle).At(Align.Top, 0, 32),
            tickets = Ornament("counter_pill").Size(160, 36).At(Align.TopRight, 24, 36).With(
                Picture(Assets.GetSprite("elite"), 44).At(Align.Left, -12),
                eliteTicket = TicketCounter(TicketKind.elite, Theme.Number).At(Align.Centre, 4),
                PlusButton(() => UIID.Pop_EliteTicketBuy.Open()).At(Align.Right, -6)),
            Row(gap: 12).At(Align.Bottom, 0, 32).With(slots)));
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Hear(Constant.EVENT.CHANGE_TICKET, eliteTicket.Refresh);
        // Tickets are only shown once a hell is open that takes them.
        tickets.Object.SetActive(Themes.Db.data.Keys.Any(theme => Themes.IsEliteTheme(theme) && UserDataMan.data.stageInfo.IsOpen(theme)));
        StartRoutine(CorCreate());
    }

    /// <summary>Fades the gates in one after the other. They can be pressed once all are there.</summary>
    IEnumerator<Wait> CorCreate()
    {
        foreach (var slot in slots) slot.Object.GetAdd<Opacity>().Value = 0;
        foreach (var slot in slots)
        {
            slot.Appear();
            yield return Wait.Seconds(SecondsBetweenGates);
        }
        foreach (var slot in slots) slot.Open();
    }

    static void OnScrollView(string theme) => UIID.Pop_ThemeInfo.Open(theme);
}
