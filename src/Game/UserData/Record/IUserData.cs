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
