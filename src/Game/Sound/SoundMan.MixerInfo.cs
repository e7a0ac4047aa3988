namespace LanternMarch;

public sealed partial class SoundMan
{
    /// <summary>What the game can set on a mixer. For a mixer that doesn't exist, all operations do nothing.</summary>
    public sealed class MixerInfo(Mixer? mixer)
    {
        readonly Dictionary<string, MixerGroup> _groups = [];

        /// <summary>By its name or the end of its path. Null if there is none, or more than one.</summary>
        public MixerGroup? GetMixerGroup(string groupName)
        {
            if (mixer == null) return null;
            if (_groups.TryGetValue(groupName, out var known)) return known;
            var found = mixer.FindGroups(groupName);
            if (found is [var only]) return _groups[groupName] = only;
            Log.Sound.E(found.Count == 0
                ? "Wrong MixerGroup Name! - Mixer:'{0}', MixerName:'{1}'"
                : "Same MixerGroup Names're existed more than one! - Mixer:'{0}', MixerName:'{1}'", mixer.Name, groupName);
            return null;
        }

        /// <summary>Holds a value, whatever the mixer's snapshots say, until it is cleared.</summary>
        public void SetFloat(string name, float value) => mixer?.Find(name)?.Hold(value);

        public float GetFloat(string name) => mixer?.Find(name)?.Now ?? 0;
        public void ClearFloat(string name) => mixer?.Find(name)?.Release();
        public void TransitionTo(string snapshotName, float duration) => mixer?.TransitionTo(snapshotName, duration);
    }
}
