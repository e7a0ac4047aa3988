/*
 * Gives the hint for something newly unlocked, as one English and one Korean sentence passed to
 * Say. About is a plain lookup by UnlockID without any state, so a changed sentence touches
 * nothing else here. Both languages belong in the same arm.
 */
using static LanternMarch.Tables.Unlock;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>The text beside the arrow that points at something new: one sentence about what it is for.</summary>
static class UnlockHints
{
    /// <summary>
    /// An unlock without an arm of its own gives an empty string instead of an exception, so a new
    /// UnlockID stays without a hint until it is added here.
    /// </summary>
    public static string About(UnlockID unlock) => unlock switch
    {
        UnlockID.fever => Say("Touch it when it's full, and they fight harder.", "가득 차면 누르세요. 모두 더 세져요."),
        UnlockID.foldingBtns => Say("A letter has come. It's in here.", "편지가 왔어요. 이 안에 있어요."),
        UnlockID.hunter => Say("Give your hunters their weapons here.", "사냥꾼에게 여기서 무기를 들려 주세요."),
        UnlockID.inventory => Say("Your first chest is in here.", "첫 상자가 이 안에 있어요."),
        UnlockID.present => Say("The lantern finds things on the way. When it glows, touch it.", "등불이 길에서 뭘 주워 와요. 빛나면 누르세요."),
        UnlockID.shop => Say("The night market. Looking is free.", "야시장이에요. 구경은 공짜예요."),
        UnlockID.pvp => Say("Other processions would like to duel.", "다른 행렬들이 결투를 청해요."),
        UnlockID.samsara => Say("The gate. Whoever is reborn gets further.", "환생문이에요. 환생하면 더 멀리 갈 수 있어요."),
        UnlockID.teamSetting => Say("Choose who marches here.", "누가 행군할지 여기서 정해요."),
        UnlockID.dun => Say("The Sunken Temple has opened.", "가라앉은 사원이 열렸어요."),
        _ => "",
    };
}
