namespace LanternMarch.DirizuroCommon;

public sealed partial class TimeoutPoolManager
{
    public const float DEFAULT_LIFE_TIME = 5;
    const float INTERVAL_UPDATE_TIME = 2;

    /// <summary>
    /// From now on destroys idle objects of pools that nobody used for their life time, one after the other until one is left.
    /// The game never asks for it: its pools keep what they have.
    /// </summary>
    public void TrimIdle()
    {
        DelayCallbackManager.DelayCallback(INTERVAL_UPDATE_TIME, TrimIdle);
        foreach (var pool in _pools.Values)
        {
            pool.TimeLeft -= INTERVAL_UPDATE_TIME;
            if (pool.TimeLeft > 0 || pool.Idle.Count <= 1) continue;
            pool.Idle.Dequeue().Destroy();
            pool.Refill();
        }
    }

    sealed class Pool(string key, GameParam? param, float lifetime)
    {
        public readonly Queue<SceneObject> Idle = [];
        public Func<string, GameParam?, SceneObject?>? Create;
        public float TimeLeft;

        public GameParam? Param => param;

        public void Refill() => TimeLeft = lifetime;

        /// <summary>The one that idles longest and still lives, or a new one.</summary>
        public SceneObject? Take()
        {
            while (Idle.TryDequeue(out var go))
                if (go.Alive()) return go;
            if (Create == null) throw new KeyNotFoundException($"The pool '{key}' was opened without an object, so it can't make any.");
            return Create(key, param);
        }
    }
}
