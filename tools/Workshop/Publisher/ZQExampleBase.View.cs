using LanternMarch.UI;
using LanternMarch.Workshop;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.ZorbePlus.Vakt.Example;

partial class ZQExampleBase
{
    Component MainPanel, MemberShipPanel, PurchasePanel, ETCPanel;
    Component InputPanel, window;
    InputField InputParameter;
    Label LogResult;

    /// <summary>What only one kind of device can do.</summary>
    protected virtual Trial[] Own => [];

    protected override void Build()
    {
        var result = Scroll(Column().With(LogResult = Label("", Theme.SmallBody)));
        TrialPage.Sheet(GetType().Name,
            MainPanel = TrialPage.List(
            [
                new("Membership", () => OpenPanel(MemberShipPanel)), new("Purchase", () => OpenPanel(PurchasePanel)),
                new("ETC", () => OpenPanel(ETCPanel)),
                new("Open", () => window.Object.SetActive(true)), .. Own,
            ]),
            MemberShipPanel = Panel(Membership), PurchasePanel = Panel(Purchases), ETCPanel = Panel(Others),
            Kit.Panel().Dock(Align.Top, 168, left: TrialPage.ListEnd, top: 96, right: 24).With(result.Fill(16, 12, 16, 12)),
            Part<LogPanel>().Fill(TrialPage.ListEnd, 280, 24, 24),
            InputPanel = Ask(),
            window = CallbackWindow("null"));
    }

    Component Panel(Trial[] trials) => TrialPage.List([new("Back", BacktoMain), .. trials]).Hidden();

    void OpenPanel(Component panel)
    {
        MainPanel.Object.SetActive(false);
        panel.Object.SetActive(true);
    }

    public void BacktoMain()
    {
        foreach (var panel in (ReadOnlySpan<Component>)[MemberShipPanel, PurchasePanel, ETCPanel])
            if (panel.Object.IsActive)
            {
                panel.Object.SetActive(false);
                break;
            }
        MainPanel.Object.SetActive(true);
    }

    Component Ask() => Area().Fill().Hidden().With(Veil(), PopupFrame("Parameter", "options").With(
        InputParameter = TextField("").Width(420),
        Row(gap: 16).With(SecondaryButton(PopupMsg.CANCEL, input_cancel), PrimaryButton(PopupMsg.CONFIRM, input_ok))));

    /// <summary>A line for each part of the message.</summary>
    static Component CallbackWindow(string message)
    {
        var cover = Area().Fill().Hidden();
        return cover.With(Veil(), PopupFrame("callback message", "mail").Size(640, 360).With(
            Label(message.Replace(",", ",\n"), Theme.Body),
            SecondaryButton("Exit", () => cover.Object.SetActive(false))));
    }
}
