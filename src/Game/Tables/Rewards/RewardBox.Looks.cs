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
        Kind.weapon => DynamicResourceManager.GetWeaponImage(id),
        _ => Assets.GetSprite(id),
    };

    public static string GetKindName(Kind kind, string id)
    {
        var name = kind switch
        {
            Kind.box => ItemBox.Get(id).GetDesc(0)?.nameID,
            Kind.hunter => Actor.Get(id)?.nameLangID,
            Kind.sacrifice => Altar.Get(id)?.sacNameLangID,
            Kind.weapon => Weapon.Get(id)?.nameLangID,
            _ => Assets.Get(id)?.nameLangID,
        };
        return name is { } text ? StringTools.ToLang(text) : "";
    }
}
