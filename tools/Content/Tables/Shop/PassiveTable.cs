using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.STAT;
using static LanternMarch.Tables.PassivePack;

namespace LanternMarch.Content;

/// <summary>The shop's boons, help that lasts. A slot and its product have the same id.</summary>
static class PassiveTable
{
    static readonly Words level = (" lv.", "레벨");

    public static void Fill(TableBook book)
    {
        AddTime(book);
        AddSouls(book);

        Words hidden = ("Hidden levels", "숨은 레벨");
        Add(book, HellBuff.HideLv, SlotKind.hideLv, "hideLv", hidden,
            new Words("Each one lets everyone fight as if {0} levels higher, until the next rebirth.",
                "하나마다 모두 {0}레벨 더 높은 것처럼 싸웁니다.\n다음 환생까지만요.").With(Balance.HiddenLevels),
            Balance.HiddenLevelMost, (HIDE_LV, Balance.HiddenLevels));
        Sell(book, HellBuff.HideLv, hidden, BuyKind.passive, HellBuff.HideLv, 1)
            .For(PayKind.jewel, Balance.HiddenLevelPrice, Balance.HiddenLevelPriceStep);

        AddBlessing(book, "attack", "teamAttack", ("Grinder's blessing", "칼갈이의 축복"), ("Every blade stays sharp.", "모두의 칼날이 무뎌지지 않습니다."));
        AddBlessing(book, "health", "teamHealth", ("Grandmother's blessing", "할머니의 축복"), ("Eat first, then fight.", "밥부터 먹고 싸우라 하셨습니다."));
        AddBlessing(book, "souls", "soulGain", ("Ferryman's blessing", "뱃사공의 축복"), ("More souls find the lantern.", "더 많은 영혼이 등불을 찾아옵니다."));
        AddBlessing(book, "essence", "essenceGain", ("Gatekeeper's blessing", "환생문지기의 축복"), ("She rounds up.", "정수를 셀 때 올림해 줍니다."));
        AddBlessing(book, "road", "moveSpeed", ("Postman's blessing", "파발꾼의 축복"),
            ("Short cuts, and a march that goes on without you.", "지름길을 알려 주고, 안 계셔도 행군이 이어집니다."));
    }

    /// <summary>Double and triple speed run out only while they are used, the others by the clock.</summary>
    static void AddTime(TableBook book)
    {
        Words twice = ("Double speed", "두 배 속도"), thrice = ("Triple speed", "세 배 속도"), levels = ("Automatic levels", "자동 레벨업");

        Add(book, Tables.Shop.TASSET_SPEED2X, SlotKind.buy2X, "spd2x", twice,
            new Words("{0} minutes at a brisk walk. The crier pays for it.", "{0}분 동안 잰걸음. 값은 까치 전령이 냅니다.")
                .With(Balance.DoubleSpeedSeconds / 60));
        Sell(book, Tables.Shop.TASSET_SPEED2X, twice, BuyKind.tasset, "spd2x", Balance.DoubleSpeedSeconds).For(PayKind.ad, 0);

        Add(book, Tables.Shop.TASSET_SPEED3X, SlotKind.buy3X, "spd3x", thrice,
            new Words("{0} minutes at a run.\nThey only count while you use them.", "{0}분 동안 달립니다. 쓰는 동안에만 줄어듭니다.")
                .With(Balance.TripleSpeedSeconds / 60));
        Sell(book, Tables.Shop.TASSET_SPEED3X, thrice, BuyKind.tasset, "spd3x", Balance.TripleSpeedSeconds)
            .For(PayKind.jewel, Balance.TripleSpeedPrice);

        Add(book, Tables.Shop.USERBUFF_AUTOLV, SlotKind.autoLv, "autoLv", levels,
            new Words("For {0} hours, the record keeper spends every soul at once. No use arguing.", "{0}시간 동안 영혼이 모이는 대로 명부 서기가 레벨에 다 씁니다. 말려도 소용없습니다.")
                .With(Balance.AutoLevelSeconds / 3600));
        Sell(book, Tables.Shop.USERBUFF_AUTOLV, levels, BuyKind.userBuff, Tables.Shop.USERBUFF_AUTOLV, Balance.AutoLevelSeconds)
            .For(PayKind.jewel, Balance.AutoLevelPrice).Rest(Balance.AutoLevelSeconds);

        // Without a slot: quests give it away.
        Sell(book, Tables.Shop.USERBUFF_SPD3X, thrice, BuyKind.userBuff, Tables.Shop.USERBUFF_SPD3X, Balance.TripleSpeedGiftSeconds)
            .For(PayKind.jewel, Balance.TripleSpeedPrice).Rest(Balance.TripleSpeedGiftSeconds);
    }

    static void AddSouls(TableBook book)
    {
        Words net = ("A net of souls", "영혼 그물"), stray = ("Stray souls", "떠도는 영혼"), ticket = ("Rebirth ticket", "환생 예약권");

        Add(book, "etc_soul", SlotKind.buyCoin, "soul", net,
            new Words("What the lantern gathers in {0} rounds, at once.", "등불이 {0}번 모을 영혼을 한꺼번에 받습니다.").With(Balance.SoulsCatches));
        Sell(book, "etc_soul", net, BuyKind.soul, "soul", Balance.SoulsCatches).For(PayKind.jewel, Balance.SoulsPrice);

        Add(book, Tables.Shop.BUY_SOUL_AD, SlotKind.buyCoinAd, "soulAd", stray,
            new Words("What the lantern gathers in {0} rounds.\nThe crier pays.", "등불이 {0}번 모을 영혼. 값은 까치 전령이 냅니다.")
                .With(Balance.SoulsAdCatches));
        Sell(book, Tables.Shop.BUY_SOUL_AD, stray, BuyKind.soul, "soul", Balance.SoulsAdCatches).For(PayKind.ad, 0).Rest(Balance.SoulsAdWait);

        Add(book, "etc_charm", SlotKind.buyCharm, "charm", ticket,
            ("Reserves a rebirth at the stage you choose.", "원하는 스테이지에서 환생하도록 예약합니다."));
        Sell(book, "etc_charm", ticket, BuyKind.asset, nameof(AssetKind.samReserve), 1).For(PayKind.jewel, Balance.ReservationPrice);
    }

    static void AddBlessing(TableBook book, string id, string icon, Words name, Words tells)
    {
        var effects = Balance.Blessings[id];
        id = $"blessing_{id}";
        Add(book, id, SlotKind.passive, icon, name, tells, Balance.BlessingLevels, effects);
        Sell(book, id, name, BuyKind.passive, id, 1)
            .For(PayKind.jewel, Balance.BlessingPrice, Balance.BlessingPriceStep, Balance.BlessingHighestPrice);
    }

    static void Add(TableBook book, string id, SlotKind kind, string icon, Words name, Words tells, int maxLevel = 0,
        params (STAT Stat, float Add)[] effects) =>
        book.Get<DataSet>().data.Add(id, new()
        {
            id = id, kind = kind, icon = icon, nameId = name.In(book), descId = tells.In(book), popDescId = tells.In(book),
            effectId = (effects.Length > 0 ? StatText.Of(effects[0].Stat).Name : name).In(book),
            maxLv = maxLevel, lvUnitId = level.In(book),
            effects = [.. effects.Select(effect => new Data.Effect
            {
                statKind = effect.Stat, addVal = effect.Add, unitId = StatText.Of(effect.Stat).Unit?.In(book) ?? 0,
            })],
        });

    static Tables.Shop.Data Sell(TableBook book, string id, Words name, BuyKind kind, string target, int quantity) =>
        book.Sell(id, "passive", name, kind, target, quantity);
}
