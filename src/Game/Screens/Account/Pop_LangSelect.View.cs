/*
 * Builds the language popup with one row for each supported language and a check mark on the
 * active one. A press on another row runs OnClick, which asks before it restarts the game.
 */
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

partial class Pop_LangSelect
{
    protected override void Build() => this.With(PopupFrame(StringTools.ToLangSys(200220), "chat", Close).At(Align.Centre).With(
        Column(gap: 12).Padding(14, 4, 14, 4).With([.. AppSettings.GetSupportedLanguages().Select(Row)])));

    Component Row(SystemLanguage language)
    {
        var isActive = language == Tables.Lang.activatedLanguage;
        var row = RowFrame(isActive).Size(520, 68).With(
            Label(AppSettings.GetSupportedLanguageName(language), Theme.Heading).At(Align.Left, 28),
            isActive ? Piece("checkbox_on").At(Align.Right, 22) : null);
        // The active row gets no handler, so pressing it does nothing.
        if (!isActive) row.Also<Image, Button>(b => b.Clicked += () => OnClick(language));
        return row;
    }
}
