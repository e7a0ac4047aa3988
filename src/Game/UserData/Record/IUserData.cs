namespace LanternMarch.UserData;

/// <summary>
/// A section of the player's record. One that could say what no game ever wrote, and what none can go on with, refuses that when it is read:
/// it is an <see cref="System.Text.Json.Serialization.IJsonOnDeserialized"/> then.
/// </summary>
public interface IUserData
{
    /// <summary>Levels and stages end far below.</summary>
    const int Unreachable = 10_000;

    /// <summary>Takes over what the other section of this type holds, and forgets its own.</summary>
    void Copy(IUserData data);

    /// <summary>The state before anything is known of the player.</summary>
    void Init();

    /// <summary>Adds what a new player begins with.</summary>
    void SetStartData();

    void SetEmptyData();

    /// <summary>Takes over another section or, without one, begins as a new player's.</summary>
    void Import(IUserData? data)
    {
        if (data != null)
        {
            Copy(data);
            return;
        }
        Init();
        SetStartData();
    }
}
