namespace LanternMarch.UI;

public static partial class Kit
{
    /// <summary>What a currency or a ticket is good for, in a sentence, by its id. Null for what explains itself.</summary>
    public static string? WhatFor(string currency) => currency switch
    {
        "soul" => Say("Souls raise your hunters' levels.", "영혼으로 사냥꾼의 레벨을 올려요."),
        "jewel" => Say("Jewels buy hunters in the night market.", "야시장에서 보석으로 사냥꾼을 데려와요."),
        "essence" => Say("Essence buys what a rebirth can't take.", "정수로 배운 건 환생해도 남아요."),
        "stone" => Say("Whetstones sharpen weapons.", "강화석으로 무기를 벼려요."),
        "stoneCw" => Say("Star whetstones put stars on weapons.", "초월석으로 무기에 별을 달아요."),
        "skullCoin" => Say("Bone coins buy the merchant's boxes.", "해골 주화로 도깨비 상자를 뽑아요."),
        "teamCoin" => Say("Company coins, from duels, buy weapons.", "결투로 버는 행렬 주화로 무기를 사요."),
        "hellCoin" => Say("Hell coins buy offerings.", "지옥 주화로 제물을 사요."),
        "pvp" => Say("Each duel takes a ticket.", "결투 한 번에 입장권 한 장이 들어요."),
        "dun" => Say("Each floor won in the temple takes a key.", "사원에서 한 층을 이길 때마다 열쇠 하나가 들어요."),
        _ => null,
    };
}
