namespace LanternMarch.Content;

static partial class Balance
{
    /// <summary>A skeleton that the mask shaman calls. Attack, defence and health are his own, as his skill says.</summary>
    public static readonly Figures Summoned = new(1, 0, 1, Speed: 2.3, Reach: 1.4);

    /// <summary>Percent that hunters keep in a hell that is hard on them.</summary>
    public const int StrengthInHardHells = 80;
}
