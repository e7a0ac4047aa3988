/*
 * Counts battle frames' time up to the team's bring delay, then pays out the souls, sends a coin
 * from the gauge's place and starts again from zero. Update drives all of it, and the pause event
 * only sets a flag that it checks.
 */
using LanternMarch.Battle;
using LanternMarch.DirizuroCommon;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIStage;

/// <summary>The bringer's gauge: once it is full, she hands over her souls, and it begins anew.</summary>
public sealed class BringerGauge : Component
{
    float _bring_time;
    bool isPause;
    (BigNum Amount, int Seconds) shown;

    Bar sp_bar;
    Label txt_Amount;

    protected override void Build() => this.Size(104, 34).With(
        sp_bar = Bar("souls", 0, 92).At(Align.Top),
        txt_Amount = Label("", Theme.Small).At(Align.Bottom));

    protected override void OnEnable() => this.HearPauses(PauseGame);

    public void PauseGame(bool isOn) => isPause = isOn;

    protected override void Update()
    {
        // Asked anew each frame, before the pause check, so a changed amount or delay shows even
        // while paused.
        var (amount, delay) = (Logic_UserTeam.In.GetBringerOutputAmount(), Logic_UserTeam.In.GetBringDelay());
        if ((amount, delay) != shown) Show(amount, delay);
        if (isPause) return;
        _bring_time += Time.Delta;
        // Bring resets the time before the bar is set, so the bar drops to empty in the same
        // frame. With a delay of 10, 5 seconds fill half of it.
        if (_bring_time >= delay) Bring(amount);
        sp_bar.Value = _bring_time / delay;
    }

    void Show(BigNum amount, int seconds)
    {
        shown = (amount, seconds);
        var souls = amount.CutDecimalRound().ToString("0.0");
        txt_Amount.Text = Say($"{souls} / {seconds}sec", $"{souls} / {seconds}초");
    }

    void Bring(BigNum souls)
    {
        _bring_time = 0;
        Logic_GameNormalPlay.In.BringerBringSoul(souls);
        PoolObjectFactory.Pop<UI_Soul_Coin>(Constant.POOL_OBJECT.UI_SOUL_COIN, StageMan.In.uiFxHolder!).SetPosition(Object.Position);
    }
}
