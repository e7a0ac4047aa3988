using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>A menu before the game, which starts without one: nothing opens it, and its button does nothing.</summary>
public sealed class Pan_MainMenu : UIObject
{
    protected override void Build() => this.With(PrimaryButton(Say("March", "출발하기"), _Process_Btn_Start).Size(260, 64).At(Align.Bottom, 0, 32));

    public void _Process_Btn_Start() { }
}
