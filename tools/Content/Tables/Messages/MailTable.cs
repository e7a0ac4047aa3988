using LanternMarch.Gift;
using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>The mails that the game itself writes. Gifts named like one arrive by it.</summary>
static class MailTable
{
    const int Day = 86400;

    static readonly Words crier = ("The crier", "까치 전령"), gatekeeper = ("The gatekeeper", "환생문지기"), tiger = ("The arena master", "결투장 호랑이"),
        keeper = ("The record keeper", "명부 서기"), market = ("The merchant", "야시장 도깨비");

    static readonly (Words Title, Words Text)[] meals =
    [
        (("Breakfast", "아침밥"), ("Rice, soup, and something that moved. Eat while it is warm.", "밥이랑 국이랑, 아까까지 꿈틀거리던 거예요. 식기 전에 드세요.")),
        (("Lunch", "점심밥"), ("The dead skip lunch. You should not.", "망자는 점심을 걸러도 되지만 산 사람은 안 돼요.")),
        (("Dinner", "저녁밥"), ("Paid for with a joke. It was a small dinner.", "우스갯소리로 값을 치렀더니 양이 적네요.")),
        (("A late bite", "밤참"), ("Nobody saw you. The lantern did.", "아무도 못 봤어요. 등불은 봤고요.")),
    ];

    public static void Fill(TableBook book)
    {
        Add(MsgTemplate.FIRST_LOGIN, 30, crier, ("You came after all", "정말 오셨네요"),
            ("I told everyone you would come, and half of them believed me. Here is a sword, and spares to sharpen it with.",
                "꼭 오신다고 소문냈더니 절반은 믿더라고요. 검을 보내요. 한 자루는 들고, 나머지는 벼릴 때 쓰세요."));
        Add(MsgTemplate.FIRST_SAM, 30, gatekeeper, ("Welcome back", "다시 오셨군요"),
            ("You forgot this at the gate. Everyone does, the first time.", "문 앞에 두고 가신 걸 보내요. 처음엔 다들 그러세요."));
        foreach (var (i, (title, text)) in meals.Index()) Add(DataCount.MakeRewardId(Kind.hourlyLogin, i), 1, market, title, text);
        foreach (var paid in Balance.PaybackPoints)
            Add(MsgTemplate.GetPaybackMailId(paid), 30, keeper, ($"For ₩ {paid:N0} spent, with thanks", $"{paid:N0}원 후원에 감사드립니다"),
                ("The columns add up, and this is left over. It is yours.", "장부를 맞추고 나니 이만큼 남았습니다. 손님 몫입니다."));
        Add(MsgTemplate.COMPANY, 365, keeper, ("The others on the road", "길 위의 다른 행렬"),
            ("All other processions are invented. No player stands behind them. They march, talk and duel by your rules, and I count them as I count you.",
                "다른 행렬은 실제 플레이어가 아니라 모두 지어낸 이들입니다. 그래도 손님과 같은 규칙으로 걷고 말하고 겨루니, 장부에도 똑같이 적습니다."));
        Add("pvpRank", 7, tiger, ("Today's list", "오늘의 순위"),
            ("{0}, place {1}. I read your name out loud. Twice.", "이번 순위는 {0} {1}위입니다. 이름을 크게 불렀습니다. 두 번이요."));

        void Add(string id, int days, Words sender, Words title, Words text) => book.Get<MsgTemplate.DataSet>().data.Add(id, new()
        {
            id = id, title = title.In(book), contents = text.In(book), senderID = sender.In(book), expiry = days * Day,
        });
    }
}
