/*
 * Lays out the options popup: switches and language on the left, account and further pages on the
 * right, the player's id, version and reset below. Texts that depend on state are left empty here
 * and filled by RefreshUI.
 */
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

partial class UI_Option
{
    Toggle bgm, sfx, dialog;
    Label txtShotId, txtVersion;
    TextButton lang, store, facebook;
    /// <summary>
    /// Holds the caption, the id and the copy button, so that all three vanish together when there
    /// is no id.
    /// </summary>
    Row identity;

    protected override void Build()
    {
        // The widths add up: 340 for the panel, 20 between and 500 for the right column make the
        // 860 of the bottom row. In the panel, three lines of 32, a button of 56 and three gaps of
        // 28 make 236, which is 284 less 24 above and below.
        this.With(PopupFrame(Say("Options", "설정"), "options", Close).With(
            Row(gap: 20).With(
                Panel().Size(340, 284).With(Column(gap: 28).Fill(24).With(
                    Line(Say("Music", "음악"), bgm = Switch()),
                    Line(Say("Sounds", "효과음"), sfx = Switch()),
                    Line(Say("Talks on the march", "행군 중 대화"), dialog = Switch()),
                    lang = OptionButton("chat", "", static () => UIID.Pop_LangSelect.Open()).Size(292, 56))),
                Column(gap: 12).With(
                    Heading(Say("Account", "계정")).Width(500),
                    Row(gap: 12).With(store = OptionButton("", OnClickStore), facebook = OptionButton("", OnClickFacebook)),
                    Heading(Say("More", "더 보기")).Width(500),
                    Row(gap: 12).With(
                        OptionButton("ranking", Say("Achievements", "업적"), OnClickAchieve),
                        OptionButton("sleep", Say("The first night", "그날 밤"), static () => UIID.Pop_Intro.Open())),
                    Row(gap: 12).With(
                        OptionButton("quest", Say("Terms", "약관"), OnClickTerms),
                        OptionButton("mail", Say("Help desk", "고객 센터"), OnClickCustomer)))),
            Row(gap: 16).Size(860, 48).With(
                identity = Row(gap: 16).With(
                    Label(Say("Player", "플레이어"), Theme.Text.In(Theme.Bone)),
                    txtShotId = Label("", Theme.Heading),
                    SecondaryButton(Say("Copy", "복사"), OnClickCopy).Size(100, 44)),
                txtVersion = Label("", Theme.Small.In(Theme.Mist)).Grow(),
                SecondaryButton(Say("Start over", "처음부터 다시"), OnResetData).Size(188, 44))));
        // The switches say what is heard, SoundMan what is muted, hence the negation here and in
        // RefreshUI.
        bgm.Changed += static isOn => SoundMan.In.MuteBgm(!isOn);
        sfx.Changed += static isOn => SoundMan.In.MuteSfx(!isOn);
        dialog.Changed += SetDialog;
    }

    /// <summary>
    /// 292 is the panel's 340 less 24 on either side.
    /// </summary>
    static Rect Line(string name, Toggle toggle) =>
        Area().Size(292, 32).With(Label(name, Theme.Heading).At(Align.Left), toggle.At(Align.Right));

    /// <summary>
    /// Two buttons of 244 and the gap of 12 are as wide as the headings, 500.
    /// </summary>
    static TextButton OptionButton(string name, Action clicked) => SecondaryButton(name, clicked).Size(244, 60);

    /// <summary>
    /// The icon is named without its prefix: "chat" loads "icon_chat".
    /// </summary>
    static TextButton OptionButton(string icon, string name, Action clicked)
    {
        var button = OptionButton(name, clicked);
        button.Icon = Sprite($"icon_{icon}");
        return button;
    }
}
