using System.Text.Json;
using System.Text.Json.Serialization;
using LanternMarch.Tables;

namespace LanternMarch.UserData;

/// <summary>How far the player has come, in this run and in all of them. A run lasts from one rebirth to the next.</summary>
public partial class StageInfo : IUserData, IJsonOnDeserialized, ILoggable
{
    public const int StagesPerRank = 100;

    [JsonInclude] public int stage { get; private set; } = 1;

    /// <summary>The team's rank. It never falls.</summary>
    [JsonInclude] public int rank { get; private set; } = 1;

    /// <summary>The highest stage of this run.</summary>
    [JsonInclude] public int maxStage { get; private set; }

    /// <summary>The hell: the name of a <see cref="THEME_TYPE"/>.</summary>
    [JsonInclude] public string theme { get; private set; } = nameof(THEME_TYPE.dosan);

    /// <summary>The best stage in each hell, known since the last rebirth there.</summary>
    public DicInt maxStages { get; } = [];

    [JsonInclude] public BigNum soul { get; private set; }

    public string LogPrefix() => Dbg.Prefix(nameof(StageInfo));

    /// <summary>True if that is a new highest stage of this run.</summary>
    public bool MoveStage(int target)
    {
        stage = Math.Max(1, target);
        if (stage <= maxStage)
            return false;
        maxStage = stage;
        return true;
    }

    /// <summary>Takes both as they are, where another owner of the record has worked them out.</summary>
    public void SetStage(int stage, int maxStage) => (this.stage, this.maxStage) = (stage, maxStage);

    public void MoveTheme(string theme) => this.theme = theme;

    /// <summary>Begins the next run.</summary>
    public void DoSamsara()
    {
        maxStage = 0;
        stage = 1;
        soul = 0;
    }

    public void UpdateTeamRank(int maxStage) => rank = Math.Max(maxStage / StagesPerRank + 1, rank);
    public int GetTeamRank() => rank;

    /// <summary>From where on a rebirth raises the rank.</summary>
    public int GetNextRankStage() => GetStageOfRank(rank + 1);

    /// <summary>From where on a rebirth brings that rank.</summary>
    public static int GetStageOfRank(int rank) => (rank - 1) * StagesPerRank;

    public bool CheckEnoughSoul(BigNum val) => soul >= val;
    public void SetSoul(BigNum val) => soul = val;

    /// <summary>Gives the new balance.</summary>
    public BigNum AddSoul(BigNum val) => soul += val;

    /// <summary>Gives the new balance, which may be below zero.</summary>
    public BigNum UseSoul(BigNum val) => soul -= val;

    /// <summary>Pays the whole price or nothing.</summary>
    public bool TryUseSoul(BigNum val)
    {
        if (!CheckEnoughSoul(val))
            return false;
        UseSoul(val);
        return true;
    }

    void IJsonOnDeserialized.OnDeserialized()
    {
        if (stage < 1 || rank < 1 || maxStages.Values.Append(stage).Append(maxStage).Any(reached => reached is < 0 or >= IUserData.Unreachable))
            throw new JsonException("A stage or the team's rank is out of range.");
        if (!Enum.GetNames<THEME_TYPE>().Contains(theme)) throw new JsonException($"There is no hell '{theme}'.");
    }

    public void Copy(IUserData data)
    {
        var other = (StageInfo)data;
        (stage, rank, maxStage, theme, soul) = (other.stage, other.rank, other.maxStage, other.theme, other.soul);
        maxStages.Set(other.maxStages);
    }

    public void Init()
    {
        DoSamsara();
        rank = 1;
        theme = nameof(THEME_TYPE.dosan);
        maxStages.Clear();
    }

    public void SetStartData() => Init();
    public void SetEmptyData() => Init();
}
