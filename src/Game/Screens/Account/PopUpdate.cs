using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>Offers an update. Opened with the two actions that its button runs, one after the other. Nothing opens it yet.</summary>
public sealed class PopUpdate : UIObject
{
    public sealed record Param(Action _update, Action _goAgain);

    Param? _param;

    protected override void Build() => this.With(
        Veil(),
        QuestionFrame(PopupMsg.NOTICE, Say(23010)).At(Align.Centre).With(PrimaryButton(Say(23020), OnClickUpdate).Size(208, 56)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        _param = param as Param;
    }

    public void OnClickUpdate()
    {
        _param?._update();
        _param?._goAgain();
    }
}
