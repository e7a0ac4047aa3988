namespace LanternMarch.UserData;

/// <summary>
/// A section of the player's record. One whose values the game can't go on with when they are damaged is also an
/// <see cref="System.Text.Json.Serialization.IJsonOnDeserialized"/>, and throws as it is read.
/// </summary>
public interface IUserData
{
    /// <summary>A level or a stage from here on is damaged: all real ones are far below.</summary>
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
