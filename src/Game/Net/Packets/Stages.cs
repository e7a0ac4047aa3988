namespace LanternMarch.Network.Packet;

/// <summary>How far the run is. The backend takes it over as it stands, and draws the boxes of new best stages.</summary>
public sealed class StageClearReq : ReqData
{
    /// <summary>The levels of hunters who rose since the last report.</summary>
    public DicInt? hunters;

    public BigNum soul;

    /// <summary>Of this run; null if it is as before.</summary>
    public int? maxStage;

    public int stage;

    /// <summary>Names the kinds of boxes that the new stages bring.</summary>
    public string? dc;

    /// <summary>Takes over a later report.</summary>
    public void Merge(StageClearReq later)
    {
        if (later.hunters is { Count: > 0 }) (hunters ??= []).Copy(later.hunters);
        (soul, maxStage, stage, dc) = (later.soul, later.maxStage, later.stage, later.dc);
    }
}

public sealed class StageClearRes : ResData
{
    /// <summary>Boxes.</summary>
    public DicInt? items;
}

public sealed class ThemeStartReq : ReqData
{
    public string theme = "";

    /// <summary>The hard hell asks for a ticket.</summary>
    public bool elite;
}

public sealed class ThemeStartRes : ResData
{
    public string theme = "";
}

/// <summary>A rebirth. The backend works out the amounts itself, and reports where they differ.</summary>
public sealed class SamsaraReq : ReqData
{
    /// <summary>The name of a <see cref="SAMSARA_KIND"/>.</summary>
    public string kind = "";

    /// <summary>The team's name, if it has one.</summary>
    public string? title;
    public string? guild;

    /// <summary>The highest one of this run.</summary>
    public int stage;

    public bool reserved;

    /// <summary>Jewels.</summary>
    public int cost;
    public BigNum essence;

    /// <summary>The team's bonus on it, in percent.</summary>
    public double stat;
}

/// <summary>New balances.</summary>
public sealed class SamsaraRes : ResData
{
    public int jewel;
    public BigNum essence, totEssence;
    public int samTotal;
    public long samTime;

    /// <summary>The highest one of the run that ended.</summary>
    public int stage;
}

/// <summary>The reward for an absence. Times are milliseconds since 1970.</summary>
public sealed class ClaimOffReq : ReqData
{
    /// <summary>Which band of absence it is.</summary>
    public int rwidx;

    // When the player came back, and when he had left.
    public long tsOn, tsOff;

    /// <summary>"x1", or "x2" for the same again, for jewels.</summary>
    public string kind = "";

    /// <summary>Where the hunters set out.</summary>
    public int stage;

    // What the team gains in a second.
    public BigNum soul;
    public double sps;

    public string? dc;
}

public sealed class ClaimOffRes : ResData
{
    /// <summary>Boxes.</summary>
    public DicInt? items;

    public BigNum soul;

    /// <summary>The stage reached.</summary>
    public int stage;

    /// <summary>By how many stages the hunters came on.</summary>
    public int warp;
}
