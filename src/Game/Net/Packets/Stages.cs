namespace LanternMarch.Network.Packet;

/// <summary>Reports the run. The backend takes the values over as they are, and draws the boxes of new best stages.</summary>
public sealed class StageClearReq : ReqData
{
    /// <summary>The soul levels of hunters who gained some since the last report.</summary>
    public DicInt? hunters;

    public BigNum soul;

    /// <summary>The highest stage of this run; null if it is as before.</summary>
    public int? maxStage;

    public int stage;

    /// <summary>The kinds of boxes that the new stages bring: see <see cref="Tables.ItemBoxDrop.MakeDropCode"/>.</summary>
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

    /// <summary>True for the hard hell, which costs a ticket.</summary>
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

    /// <summary>The highest stage of this run.</summary>
    public int stage;

    public bool reserved;

    /// <summary>Jewels.</summary>
    public int cost;
    public BigNum essence;

    /// <summary>The team's bonus on essence, in percent.</summary>
    public double stat;
}

/// <summary>The new balances after a rebirth.</summary>
public sealed class SamsaraRes : ResData
{
    public int jewel;
    public BigNum essence, totEssence;
    public int samTotal;
    public long samTime;

    /// <summary>The highest stage of the run that ended.</summary>
    public int stage;
}

/// <summary>The reward for an absence. Times are milliseconds since 1970.</summary>
public sealed class ClaimOffReq : ReqData
{
    /// <summary>The index of the band in <see cref="Tables.OfflineMode"/>.</summary>
    public int rwidx;

    // When the player came back, and when he had left.
    public long tsOn, tsOff;

    /// <summary>"x1", or "x2" for the same again, for jewels.</summary>
    public string kind = "";

    /// <summary>The stage from which the hunters marched on.</summary>
    public int stage;

    // The souls and the stages that the team gains in a second.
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

    /// <summary>How many stages the hunters gained.</summary>
    public int warp;
}
