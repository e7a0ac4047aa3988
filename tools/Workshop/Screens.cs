/*
 * Sets up the workshop's own screens in one call to Enter. It first hands ResourceMan a batch of
 * prefabs, each a screen type paired with its UIID, then registers view models with UIDataMan
 * through AddViewModels, and last has UIDataMan create the instances. Screens and view models are
 * listed separately, so a new screen with its own model needs an entry in both lists.
 */
using LanternMarch.UI;
using LanternMarch.UIAltar;
using LanternMarch.UIData;
using LanternMarch.UIExpedition;
using LanternMarch.UIHunters;
using static LanternMarch.ScreenTable;

namespace LanternMarch.Workshop;

/// <summary>The screens of the workshop, which the game's own table doesn't name.</summary>
static class Screens
{
    internal static void Enter()
    {
        // Type and id need not share a name: Production goes with Pop_SoulExpeditionProduction.
        // Names such as SoulExpedition exist in both UIExpedition and UIData, so they are
        // qualified to pick the screen here and the model in AddViewModels.
        ResourceMan.In.LoadAllPrefabs(
            Screen<MsgBox>(UIID.MsgBox),
            Screen<EmailLogin>(UIID.FirebaseEmailLogin),
            Screen<AccountRegister>(UIID.AccountRegister),
            Screen<SelectServer>(UIID.SelectServer),
            Screen<UIExpedition.SoulExpedition>(UIID.Pop_SoulExpedition),
            Screen<UIExpedition.SoulExpeditionReady>(UIID.Pop_SoulExpeditionReady),
            Screen<UIExpedition.SoulExpeditionProgress>(UIID.Pop_SoulExpeditionProgress),
            Screen<ExpeditionConfirm>(UIID.Pop_SoulExpeditionConfirm),
            Screen<ExpeditionRefresh>(UIID.Pop_SoulExpeditionRefresh),
            Screen<ExpeditionRefreshResult>(UIID.Pop_ExpeditionRefreshResult),
            Screen<UIExpedition.SoulExpeditionResult>(UIID.Pop_SoulExpeditionResult),
            Screen<Production>(UIID.Pop_SoulExpeditionProduction),
            Screen<UIAltar.HellAltar>(UIID.Pop_HellAltar),
            Screen<HelllAltarConfirm>(UIID.Pop_HellAltarConfirm),
            Screen<Pop_SamsaraGradeUP>(UIID.Pop_SamsaraGradeUP));
        AddViewModels(UIDataMan.In);
        // Comes after AddViewModels, so that the models are registered by the time instances are
        // created.
        UIDataMan.In.CreateInstanceAll(forceReload: false);
    }

    static void AddViewModels(UIDataMan models)
    {
        models.Add<UIData.SoulExpedition>();
        models.Add<UIData.SoulExpeditionReady>();
        models.Add<UIData.SoulExpeditionProgress>();
        models.Add<SoulExpeditionRefreshResult>();
        models.Add<UIData.SoulExpeditionResult>();
        models.Add<SoulExpeditionProduction>();
        models.Add<UIData.HellAltar>();
        models.Add<HellAltarConfirm>();
        models.Add<UIData.Chatting>();
        models.Add<ChatIgnores>();
        models.Add<ChatUserInfo>();
        models.Add<ChatChannel>();
    }
}
