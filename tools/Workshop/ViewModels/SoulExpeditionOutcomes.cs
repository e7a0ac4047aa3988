namespace LanternMarch.UIData;

/// <summary>The hells that the map shows after it was drawn anew.</summary>
public sealed class SoulExpeditionRefreshResult : Placeholder<SoulExpeditionRefreshResult, SoulExpeditionRefreshResult.Data>
{
    public sealed class Slot
    {
        public int hellLV;
        public string hellName = "";
    }

    public sealed class Data : IUIData
    {
        public List<Slot>? slots;
    }
}

/// <summary>What a team brought home.</summary>
public sealed class SoulExpeditionResult : Placeholder<SoulExpeditionResult, SoulExpeditionResult.Data>
{
    public sealed class Reward
    {
        public Sprite? icon;
        public int count;
    }

    public sealed class Data : IUIData
    {
        public List<Sprite?>? hunters;
        public List<Reward>? rewards;
    }
}

/// <summary>A team that sets out.</summary>
public sealed class SoulExpeditionProduction : Placeholder<SoulExpeditionProduction, SoulExpeditionProduction.Data>
{
    public sealed class Data : IUIData
    {
        public string hellName = "";
        public Sprite? imgHell;
        public List<SkeletonData?>? skels;
    }
}
