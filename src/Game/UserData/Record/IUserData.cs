namespace LanternMarch.UserData;

/// <summary>A section of the player's record.</summary>
public interface IUserData
{
    /// <summary>Takes over what the other section of this type holds, and forgets its own.</summary>
    void Copy(IUserData data);

    /// <summary>The state before anything is known of the player.</summary>
    void Init();

    /// <summary>Adds what a new player begins with.</summary>
    void SetStartData();

    void SetEmptyData();
}
