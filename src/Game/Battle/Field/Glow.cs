namespace LanternMarch.Battle;

/// <summary>An effect that belongs to an actor: it plays whenever it is asked to.</summary>
sealed class Glow : Component
{
    public void Play()
    {
        Object.SetActive(false);
        Object.SetActive(true);
    }

    public void Stop() => Object.SetActive(false);
}
