using LanternMarch.UI;

namespace LanternMarch.GM;

/// <summary>Tries screens, and begins with the account's.</summary>
sealed class UITest : TestMode
{
    protected override string Title => "UITest";

    protected override void AddSteps(SeqProc process) => process.AddProc("Init", static seq => seq.GoNext(), 50);

    protected override IEnumerator<Wait> Begin()
    {
        yield return Wait.For(SignIn());
        GameLoading.Show(true);
        yield return Wait.For(Load());
        UIID.Pop_Account.Open();
    }

    public static void OnClickPopOpen2() => UIID.Pop_SoulExpeditionProduction.Open();
    public static void OnClickPopOpen3() => UIID.Pop_SoulExpeditionProgress.Open();
}
