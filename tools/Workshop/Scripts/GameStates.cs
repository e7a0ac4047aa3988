namespace LanternMarch.Workshop;

/// <summary>The shape of a state that a game could be in. The game's flow runs through its scenes' modes instead.</summary>
abstract class GameStateBase : Component
{
    /// <summary>Runs across frames while the state is entered.</summary>
    public abstract IEnumerator<Wait> Enter();

    public abstract void Process();
    public abstract void Exit();
}

/// <summary>The base of the three states, none of which does anything yet.</summary>
abstract class UnwrittenState : GameStateBase
{
    public override IEnumerator<Wait> Enter() => throw new NotImplementedException();
    public override void Process() => throw new NotImplementedException();
    public override void Exit() => throw new NotImplementedException();
}

sealed class GameStateInit : UnwrittenState;
sealed class GameStateMainMenu : UnwrittenState;
sealed class GameStateNormalPlay : UnwrittenState;
