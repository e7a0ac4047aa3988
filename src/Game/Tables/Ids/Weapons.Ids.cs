using System.Globalization;

namespace LanternMarch.UserData;

/// <summary>A weapon's id says whose it is, its grade from 1 and its place in the grade from 0: DK0100.</summary>
public partial class Weapons
{
    public static string ComposeWeaponId(string hunter, int grade, int gradeIdx) =>
        $"{Hunters.ToHunterCode(hunter)}{grade:D2}{gradeIdx:D2}";

    public static (string hunter, int grade, int gradeIdx) DecomposeWeaponId(string weaponId)
    {
        if (weaponId.Length >= 6 && Number(weaponId, 2) is { } grade && Number(weaponId, 4) is { } gradeIdx)
            return (Hunters.ToHunterId(weaponId.AsSpan(0, 2)), grade, gradeIdx);
        throw new FormatException($"\"{weaponId}\" is no id of a weapon or a skill: one looks like DK0100.");
    }

    /// <summary>Empty for what is no id.</summary>
    public static string ExtractHunter(string weaponId) => weaponId.Length < 2 ? "" : Hunters.ToHunterId(weaponId.AsSpan(0, 2));

    public static int ExtractGrade(string weaponId) => DecomposeWeaponId(weaponId).grade;
    public static int ExtractGradeIdx(string weaponId) => DecomposeWeaponId(weaponId).gradeIdx;

    /// <summary>What a hunter starts with; empty for one who doesn't fight.</summary>
    public static string GetInitWeapon(string hunterId) => Hunters.CanCombat(hunterId) ? ComposeWeaponId(hunterId, 1, 0) : "";

    static int? Number(string weaponId, int at) =>
        int.TryParse(weaponId.AsSpan(at, 2), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : null;
}
