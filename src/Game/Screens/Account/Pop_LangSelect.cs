using LanternMarch.Network;

namespace LanternMarch.UI;

/// <summary>The languages that the game speaks. Another one needs a new start.</summary>
public sealed partial class Pop_LangSelect : UIObject
{
    void OnClick(SystemLanguage language) => PopupMsg.ConfirmCancel(
        StringTools.ToLangSys(200220), string.Format(StringTools.ToLangSys(200230), AppSettings.GetSupportedLanguageName(language)), () =>
        {
            NetInit.SaveLanguage(language);
            AppMan.In.FinishGame(GM.Logout.Mode.Quit);
        });
}
