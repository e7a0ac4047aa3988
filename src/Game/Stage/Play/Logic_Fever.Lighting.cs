using System.Numerics;
using LanternMarch.Battle;
using LanternMarch.UIData;

namespace LanternMarch;

public sealed partial class Logic_Fever
{
    /// <summary>Lights the Blaze, if its gauge is full and a hunter stands. One of them is shown as he does it.</summary>
    public void UseFever()
    {
        if (pause || state != FeverState.Full || Logic_UserTeam.In.GetRandomActorInBattle() is not Actor hunter) return;
        UIID.Pop_FeverFx.Open(new FeverFx.OpenData(hunter.actorID));
        // The camera stays on a boss who arrives or falls.
        if (!UI.Turn.IsTakenBy(UI.Importance.Boss)) Main.CamController?.SetFocusObject(hunter.Object, new Vector3(0, 0.8f, 0), 1.5f, 3);
        state = FeverState.Using;
        Logic_UserTeam.In.ChangedFeverState();
        CondiMan.BroadCast(ConditionKind.fever, 0, null, CondiInfo.ValueType.add, 1);
    }
}
