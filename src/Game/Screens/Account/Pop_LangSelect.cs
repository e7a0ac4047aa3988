using LanternMarch.Network;
using static LanternMarch.StringTools;

namespace LanternMarch.UI;

/// <summary>Lists the languages of the game. Choosing another one restarts it.</summary>
public sealed partial class Pop_LangSelect : UIObject
{
    /// <summary>Asks in the chosen language: it may be the only one that the player reads.</summary>
    void OnClick(SystemLanguage language) => PopupMsg.Ask(
        ToLangSys(200220, language), string.Format(ToLangSys(200230, language), AppSettings.GetSupportedLanguageName(language)),
        ToLangSys(1120, language), ToLangSys(1110, language), () =>
        {
            NetInit.SaveLanguage(language);
            AppMan.In.FinishGame(GM.Logout.Mode.Restart);
        }, null);
}
