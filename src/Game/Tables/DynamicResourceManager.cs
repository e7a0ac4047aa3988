/*
 * Turns names into pictures from the atlases of the current world's content. Most getters fix an
 * atlas and a log message and leave the search to Find, which comes in two forms: the one with a
 * message calls the silent one and logs a null result. Getters that take a key first read the
 * picture's name from the Weapon, Actor or Themes rows, so those tables must be loaded before.
 * Nothing is cached here; a repeated call searches again.
 */
using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>
/// Pictures that change with the data, by the names in the tables, each family from its own atlas. A missing one is
/// logged and gives null.
/// </summary>
public static class DynamicResourceManager
{
    const string PortraitError = "초상화 이미지 파일명 에러 {0}";
    /// <summary>
    /// Shared by the getters for "Items", "UICommon" and "themeSelect". It has no {1}, so the log
    /// doesn't tell which atlas lacked the picture.
    /// </summary>
    const string ItemError = "아이템 이미지 파일명 에러 {0}";
    const string ImageError = "이미지 파일명 에러 {0}";
    const string AtlasError = "Not found sprite: '{0}' from atlas: {1}";

    /// <summary>
    /// The row is read before the search, so the id must be in the table; null stands only for a
    /// missing picture.
    /// </summary>
    public static Sprite? GetWeaponImage(string weaponID) => Find("UIWeapon", Weapon.Db.data[weaponID].spriteName, AtlasError);
    public static Sprite? GetWeaponImageWithSpriteName(string spriteName) => Find("UIWeapon", spriteName, "Weapon Resources Error {0}");
    /// <summary>
    /// Uses the silent Find: a missing picture gives null here without a log entry.
    /// </summary>
    public static TexturePage? GetWeaponTexture(string textureName) => Find("UIWeapon", textureName)?.TextureFromSprite();
    public static Sprite? GetWeaponSlotSprite(string spriteName) => Find("weaponSlot", spriteName, "무기 배경 이미지 파일명 에러 {0}");

    /// <summary>The stars of a weapon that was transcended once or twice.</summary>
    public static Sprite? GetWeaponCwFxSprite(int cwLv)
    {
        // The stars lie in the same atlas as the weapon frames. Other levels, 0 among them, are
        // logged as errors, so ask only for transcended weapons.
        if (cwLv is 1 or 2) return GetWeaponSlotSprite(cwLv == 1 ? "weapon_transcend_1" : "weapon_transcend_2");
        LogEx.E(Log.to, "UnAcceptable cw Lv - {0}", cwLv);
        return null;
    }

    public static Sprite? GetHunterFaceSprite(string name) => Find("hunterFace", name, PortraitError);
    /// <summary>
    /// The id is written into the message at once, while the {0} inside PortraitError survives for
    /// the name: id "x" makes the text end in "{0} (x)".
    /// </summary>
    public static Sprite? GetHunterPortraitSpriteWithKey(string hunterID) =>
        Find("hunterFace", Actor.Db.data[hunterID].faceSpriteName, $"{PortraitError} ({hunterID})");
    public static Sprite? GetHunterPvpPortWithSpriteName(string spriteName) => Find("pvp", spriteName, PortraitError);
    public static Sprite? GetHunterPvpPortrait(string hunterID) => GetHunterPvpPortWithSpriteName(Actor.Db.data[hunterID].pvpPortraitName);
    public static Sprite? GetHunterPackPortraits(string spriteName) => Find("hunterPackPortraits", spriteName, ImageError);

    public static Sprite? GetSkillIconSpriteWithSpriteName(string spriteName) => Find("SkillIcon", spriteName, "스킬아이콘 이미지 파일명 에러 {0}");
    public static Sprite? GetEmblemSpriteWithSpriteName(string spriteName) => Find("Emblem", spriteName, "엠블럼 이미지 파일명 에러 {0}");
    /// <summary>
    /// Desc.sprite is checked against this same atlas through its SpriteIn attribute, so a change
    /// of atlas has to be made in both places.
    /// </summary>
    public static Sprite? GetItemBoxSprite(string name) => Find("Items", name, ItemError);
    public static Sprite? GetAssetSprite(string name) => Find("UICommon", name, ItemError);

    public static Sprite? GetSpriteThemeSelect(string spriteName) => Find("themeSelect", spriteName, ItemError);
    public static Sprite? GetThemeIcon(string theme) => Find("UIStage", Themes.Db.data[theme].iconSpriteName, AtlasError);

    /// <summary>Null for a kind that shows no icon.</summary>
    public static Sprite? GetBuffIconSpriteWithSpriteName(BUFF kind) =>
        Buff.GetBuffSpriteName(kind) is { } name ? Find("UIStage", name) : null;

    public static Sprite? GetPvpLeagueIcon(string spriteName) => Find("pvp", spriteName, ImageError);

    /// <summary>The badge of the first three ranks; null for others.</summary>
    public static Sprite? GetPvpRankingSt(int rank) => rank switch
    {
        1 => Find("pvp", "1st"),
        2 => Find("pvp", "2nd"),
        3 => Find("pvp", "3rd"),
        _ => null,
    };

    public static Sprite? GetPassivePackIcons(string spriteName) => Find("passivePackIcons", spriteName, ImageError);
    public static Sprite? GetShopIcons(string spriteName) => Find("shop", spriteName, ImageError);
    public static Sprite? GetQuestIcon(string spriteName) => Find("challengeQuest", spriteName, ImageError);
    public static Sprite? GetSacrificesIcon(string spriteName) => Find("sacrifices", spriteName, ImageError);
    public static Sprite? GetTeamSettingBackground(string spriteName) => Find("teamsettingBack", spriteName, ImageError);
    public static Sprite? GetEventSprite(string spriteName) => Find("Event", spriteName, ImageError);

    /// <summary>
    /// The message gets the name as {0} and the atlas as {1}; one without {1} simply leaves the
    /// atlas out.
    /// </summary>
    static Sprite? Find(string atlas, string name, string missing)
    {
        var sprite = Find(atlas, name);
        if (sprite == null) LogEx.E(Log.to, missing, name, atlas);
        return sprite;
    }

    /// <summary>
    /// An atlas that isn't there gives null just like a picture missing from it, so callers can't
    /// tell the two apart.
    /// </summary>
    static Sprite? Find(string atlas, string name) => World.Current.Content.Sprites.Atlas(atlas)?.Find(name);
}
