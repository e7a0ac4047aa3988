using System.Text.Json.Serialization;

namespace LanternMarch.UserData;

/// <summary>What the team is called and which emblem it wears.</summary>
public class TeamInfo : IUserData
{
    public const string DEFAULT_EMBLEM = "000";

    /// <summary>The text that stands for the name of a team without one.</summary>
    public const int Nameless = 50100;

    // Null or empty until the player chooses.
    public string? title, emblem;

    [JsonIgnore]
    public string curTitle
    {
        get => HasTeamName() ? title! : StringTools.ToLang(Nameless);
        set => title = value;
    }

    [JsonIgnore]
    public string curEmblem
    {
        get => string.IsNullOrEmpty(emblem) ? DEFAULT_EMBLEM : emblem;
        set => emblem = value;
    }

    public bool HasTeamName() => !string.IsNullOrEmpty(title);

    public static List<GD.Emblem> GetEmblemDatas(IEnumerable<string> ownEmblems) => [.. ownEmblems.Select(id => new GD.Emblem(id))];

    public void Copy(IUserData data) => (title, emblem) = (((TeamInfo)data).title, ((TeamInfo)data).emblem);

    public void Init() { }
    public void SetStartData() => SetEmptyData();
    public void SetEmptyData() => title = emblem = null;
}
