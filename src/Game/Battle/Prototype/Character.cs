/*
 * The fighters, named places and clock that the prototype's shots work with. A shot starts at a
 * place from the fighter's Pivot, listens to onDestroy to vanish with him, and moves by
 * TimeScaler's deltaTime.
 */
using System.Numerics;

namespace LanternMarch.QMT
{
    public enum Type { Arc = 0, Linear = 1 }

    public interface IDamagable
    {
        Vector3 position { get; }
        bool isAlive { get; }
    }

    /// <summary>A fighter for <see cref="Projectile"/>: he shoots, or is the target.</summary>
    public sealed class Character : Component, IDamagable
    {
        public event Action? onDestroy;

        public Pivot _pivot { get; } = new();
        public bool isAlive { get; set; } = true;
        public Vector3 position => Object.Position;

        public void AttackProjSuccess(int id, IDamagable target) { }

        protected override void OnDestroy() => onDestroy?.Invoke();
    }

    /// <summary>Places on a fighter by name.</summary>
    public sealed class Pivot
    {
        readonly Dictionary<string, SceneObject> places = [];

        /// <summary>
        /// Reading a name that was never set throws; setting one again replaces the place.
        /// </summary>
        public SceneObject this[string name] { get => places[name]; set => places[name] = value; }
    }
}

namespace LanternMarch.QMT.TimeScale
{
    public sealed class TimeScaler : Component
    {
        public string globalClockKey { get; set; } = "";
        public float aniSpeed { get; set; } = 1;
        /// <summary>
        /// At an aniSpeed of 0.5 a shot takes twice as long, and at 0 it stands still.
        /// </summary>
        public float deltaTime => Time.Delta * aniSpeed;
    }
}
