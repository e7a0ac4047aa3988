/*
 * Holds big amounts under text keys, where a currency's key is the exact name of its enum member.
 * The overloads that take a kind turn it into that name and call the text ones, so both ways reach
 * the same entry. Adding and subtracting read the held amount and store the result through Set.
 */
namespace LanternMarch;

/// <summary>Big numbers by text keys. Currencies are also found by their <see cref="BigsetKind"/>.</summary>
public class DicBig : DicVal<BigNum>
{
    public DicBig() : base((int)BigsetKind.MAX)
    {
    }

    public DicBig(IEnumerable<KeyValuePair<string, BigNum>> src) : base(src)
    {
    }

    public BigNum essence { get => Get(BigsetKind.essence); set => Set(BigsetKind.essence, value); }
    public BigNum stone { get => Get(BigsetKind.stone); set => Set(BigsetKind.stone, value); }
    public BigNum stoneCw { get => Get(BigsetKind.stoneCw); set => Set(BigsetKind.stoneCw, value); }
    public BigNum teamCoin { get => Get(BigsetKind.teamCoin); set => Set(BigsetKind.teamCoin, value); }
    public BigNum hellCoin { get => Get(BigsetKind.hellCoin); set => Set(BigsetKind.hellCoin, value); }

    public BigNum this[BigsetKind kind] { get => Get(kind); set => Set(kind, value); }

    public override BigNum AddVal(string key, BigNum value) => Set(key, Get(key) + value);
    /// <summary>
    /// Doesn't check that enough is held; TryUse does that before it subtracts.
    /// </summary>
    public override BigNum SubVal(string key, BigNum value) => Set(key, Get(key) - value);
    public override bool IsEqual(string key, BigNum value) => Get(key) == value;
    /// <summary>
    /// An entry that holds zero or less counts as no value.
    /// </summary>
    public override bool HasValue(string key) => Get(key) > BigNum.zero;

    public BigNum Get(BigsetKind kind) => Get(kind.ToString());
    public BigNum Set(BigsetKind kind, BigNum value) => Set(kind.ToString(), value);
    public BigNum AddVal(BigsetKind kind, BigNum value) => AddVal(kind.ToString(), value);
    public BigNum SubVal(BigsetKind kind, BigNum value) => SubVal(kind.ToString(), value);

    public bool CheckEnough(BigsetKind kind, BigNum value) => Get(kind) >= value;

    /// <summary>Pays the whole price or nothing.</summary>
    public bool TryUse(BigsetKind kind, BigNum value)
    {
        // A price equal to the holding passes: 5 held and 5 asked leaves 0.
        if (!CheckEnough(kind, value))
            return false;
        SubVal(kind, value);
        return true;
    }

    /// <summary>
    /// Letter case has to match, as it does in the keys.
    /// </summary>
    public static BigsetKind ConvKind(string text) => PrimTools.ToEnum(text, BigsetKind.NONE, ignoreCase: false);
}
