/*
 * Describes one expedition under way as plain records, with the team, a list of timed steps and
 * the items; the inherited SetData stores nothing, so these are filled directly, and the lists and
 * callbacks stay null until assigned.
 */
namespace LanternMarch.UIData;

/// <summary>A team on its way, and what it has found so far.</summary>
public sealed class SoulExpeditionProgress : Placeholder<SoulExpeditionProgress, SoulExpeditionProgress.Data>
{
    /// <summary>
    /// Without a waiting state, these numbers sit one below SoulExpedition.Data.Status: running is
    /// 1 there, and a cast would turn it into complete here.
    /// </summary>
    public enum Status { running = 0, complete = 1 }

    /// <summary>The numbers differ from those in SoulExpeditionReady.</summary>
    public enum SpecailEffect { none = 0, weapon = 1, stone = 2, sacrifice = 3, hellCoin = 4 }

    public sealed class Hunter
    {
        public SkeletonData? skel;
        public bool isSpecial;
    }

    public sealed class Item
    {
        public string name = "";
        public int count;
    }

    public sealed class Progress
    {
        public bool isSuccess;
        public string item = "";
        public int itemCount;
        public TimeSpan time;
    }

    public sealed class Data : IUIData
    {
        public int hellLv, index;
        public string hellName = "";
        public TimeSpan expeditionTime;
        public int battleCount;
        public bool isBooster;
        /// <summary>
        /// A new Data has none here, as that member is 0.
        /// </summary>
        public SpecailEffect effect;
        public Status state;
        public List<Hunter>? hunters;
        public List<Progress>? Progresses;
        public List<Item>? items;
        public Action? onComplete, onCancle;
    }
}
