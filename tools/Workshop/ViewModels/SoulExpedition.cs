/*
 * Describes the expedition map as plain records; the inherited SetData ignores its parameter, so
 * whoever shows the map fills Data and its slots directly.
 */
namespace LanternMarch.UIData;

/// <summary>The map of an expedition.</summary>
public sealed class SoulExpedition : Placeholder<SoulExpedition, SoulExpedition.Data>
{
    public sealed class Data : IUIData
    {
        /// <summary>
        /// Zero is waiting, so a new Slot starts out waiting until hellStatus is set.
        /// </summary>
        public enum Status { waiting = 0, running = 1, complete = 2 }

        public sealed class Slot
        {
            public string id = "";
            public int hellLv, index;
            public Status hellStatus;
            public Action<string>? onDetail;
            public bool isClosed;
        }

        public int jewel, refreshCost;
        public bool isFree;
        public int waitingCount, runningCount, completeCount;
        public List<Slot>? slots;
        public Action? onRefresh, onAddJewel;
    }
}
