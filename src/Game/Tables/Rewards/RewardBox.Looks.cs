/*
 * Leads each kind to the table that holds its picture and name; assets, bigsets, tickets and user
 * buffs share Assets.
 */
using LanternMarch.Tables;

namespace LanternMarch;

// How each item is shown, wherever it is given.
public sealed partial class RewardBox
{
    public static Sprite? GetKindIcon(Kind kind, string id) => kind switch
    {
        Kind.box => ItemBox.GetBoxSprite(id),
        Kind.hunter => Actor.GetSpriteFace(id),
        Kind.sacrifice => Altar.GetSacrificeSprite(id),
        Kind.weapon => Weapon.GetSprite(id),
        Kind.asset or Kind.bigset or Kind.ticket or Kind.userbuff => Assets.GetSprite(id),
        _ => Miss<Sprite>(kind, id),
    };

    public static string GetKindName(Kind kind, string id)
    {
        // Without this check, a number outside the enum, such as 8, would reach the last arm below
        // and be looked up as an asset.
        if (!Enum.IsDefined(kind)) return Miss<string>(kind, id) ?? "";
        var name = kind switch
        {
            Kind.box => ItemBox.Get(id).GetDesc(0)?.nameID,
            Kind.hunter => Actor.Get(id)?.nameLangID,
            Kind.sacrifice => Altar.Get(id)?.sacNameLangID,
            Kind.weapon => Weapon.Get(id)?.nameLangID,
            _ => Assets.Get(id)?.nameLangID,
        };
        // The name is null when the row, or a box's description, is missing.
        return name is { } text ? StringTools.ToLang(text) : "";
    }

    static T? Miss<T>(Kind kind, string id) where T : class
    {
        Log.to.W("GetSprite - Wrong Type {0} {1}", kind, id);
        return null;
    }
}
