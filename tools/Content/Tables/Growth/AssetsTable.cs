/*
 * Fills the table of countable things: currencies, tickets, keys and boosts, each keyed by its id.
 * The local Add says both names through the book and stores the number it gets back, not the text
 * itself.
 */
using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>Whatever is counted, with the icon of the same name.</summary>
static class AssetsTable
{
    public static void Fill(TableBook book)
    {
        // Without a sprite the id serves as the icon's name, so "jewel" shows the icon "jewel".
        // Only null falls back to the id; an empty string would be kept.
        void Add(string id, string english, string korean, string? sprite = null) =>
            book.Get<Assets.DataSet>().data.Add(id, new()
            {
                assetID = id, spriteName = sprite ?? id, nameLangID = book.Say(english, korean),
            });

        Add("jewel", "Jewel", "보석");
        Add("samReserve", "Rebirth ticket", "환생 예약권");
        Add("sam5x", "Fivefold rebirth", "다섯 배 환생권");
        Add("skullCoin", "Bone coin", "해골 주화");
        Add("essence", "Essence", "정수");
        Add("stone", "Whetstone", "강화석");
        Add("stoneCw", "Star whetstone", "초월석");
        Add("teamCoin", "Company coin", "행렬 주화");
        Add("hellCoin", "Hell coin", "지옥 주화");
        Add("elite", "City pass", "풍도 통행증");
        Add("pvp", "Duel ticket", "결투 입장권");
        Add("dun", "Temple key", "사원 열쇠");
        Add("dundrop", "Spoils redraw", "전리품 재추첨권");
        Add("expedit", "Expedition ticket", "원정권");

        // Boosts: reward lines look them up here too.
        Add("spd2x", "Double speed", "두 배 속도");
        Add("spd3x", "Triple speed", "세 배 속도");
        // The id and the icon differ here, so the sprite is named outright; otherwise the row
        // would ask for "etc_autoLv".
        Add("etc_autoLv", "Automatic levels", "자동 레벨업", sprite: "autoLv");
    }
}
