/*
 * Grades start at 1, so an unset value is none.
 */
namespace LanternMarch;

public enum WEAPON_GRADE { normal = 1, magic = 2, rare = 3, unique = 4, legend = 5, epic = 6 }
