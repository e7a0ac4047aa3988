using LanternMarch.UI;
using static LanternMarch.ScreenTable;

namespace LanternMarch.Workshop;

/// <summary>The screens of the workshop, which the game's own table doesn't name.</summary>
static class Screens
{
    internal static void Enter() => ResourceMan.In.LoadAllPrefabs(
        Screen<MsgBox>(UIID.MsgBox),
        Screen<EmailLogin>(UIID.FirebaseEmailLogin),
        Screen<AccountRegister>(UIID.AccountRegister),
        Screen<SelectServer>(UIID.SelectServer));
}
