namespace LanternMarch.UserData;

/// <summary>The game's own way to the record of the player who is logged in.</summary>
public static class UserDataMan
{
    static readonly WorldLocal<UserDataCore?> current = new();

    public static UserDataCore data => current.Value ?? throw new InvalidOperationException(
        "No player's record is connected: call UserDataMan.ConnectData after the login.");

    public static void ConnectData(UserDataCore coreData) => current.Value = coreData;

    /// <summary>Whether the weapon is owned and carried by its hunter.</summary>
    public static bool CheckWeaponEquip(string weaponID) =>
        data.weapons.HasWeapon(weaponID) && data.hunters.CheckEquipWeapon(weaponID);
}
