using LanternMarch.UI;

namespace LanternMarch.GM;

/// <summary>Tries boxes and the shop.</summary>
sealed class ModeUnBoxing : TestMode
{
    protected override string Title => "UnBoxingTest";

    protected override IEnumerator<Wait> Begin()
    {
        GameLoading.Show(true);
        yield return Wait.For(SignIn());
        yield return Wait.For(Load());
    }
}
