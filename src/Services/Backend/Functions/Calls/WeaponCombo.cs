/*
 * Applies the weapon steps in the order of the request, and the equips after them. A step that
 * fails is logged, and the rest still run.
 */
using LanternMarch.Network.Packet;

namespace LanternMarch.Services;

/// <summary>Raises and transcends weapons step by step, then equips some.</summary>
static class WeaponCombo
{
    internal static WeaponComboRes Run(FunctionCall call, WeaponComboReq req)
    {
        // Only true transcends; a missing or false cw raises the weapon.
        foreach (var step in req.lvUps ?? [])
            if (!(step.cw == true ? WeaponSteps.Transcend(call.Record, step.weapon) : WeaponSteps.Upgrade(call.Record, step.weapon)))
                Log.Svr.E("The weapon {0} can't be {1} any further.", step.weapon, step.cw == true ? "transcended" : "raised");
        foreach (var equip in req.equips ?? []) call.Record.hunters.SetWeaponEquip(equip.hunter, equip.weapon);
        return new();
    }
}
