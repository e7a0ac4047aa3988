/*
 * Shows one ranking, chosen by kind and week, and the player's own row. A choice goes through
 * ShowKind, which sets tabs and texts and calls RefreshUI; that empties the list, raises the
 * waiting flag and asks RankingMan. The answer comes as an event to OnReqRankingWeeklyStage, which
 * fills the list and lowers the flag. While the flag is up, choices are ignored and no second
 * request goes out. An alarm repeats the request when the week turns.
 */
using LanternMarch.UserData;

namespace LanternMarch.UI;

/// <summary>The week's best hundred in three kinds, and the player's own place.</summary>
public sealed partial class WeeklyRanking : UIObject
{
    enum KindState { stage = 0, samsara = 1, pvp = 2 }

    /// <summary>
    /// The number is both the tab's index and the param of the request, which the answer carries
    /// back.
    /// </summary>
    enum WeekType { thisWeek = 0, lastWeek = 1 }

    /// <summary>
    /// Stands for no points at all, shown as a dash, so that 0 can still be shown as 0.
    /// </summary>
    const long NoPoints = -1;

    KindState _kindState;
    WeekType _weekState;
    bool _isWaiting;
    string alarm = "";

    bool _waitingServerResponse
    {
        get => _isWaiting;
        set
        {
            _isWaiting = value;
            loadingCover.Object.SetActive(value);
        }
    }

    RankingKind Kind => _kindState switch
    {
        KindState.stage => RankingKind.stage, KindState.samsara => RankingKind.samsara, _ => RankingKind.pvpPoint,
    };

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // A flag left up would make RefreshUI return without asking.
        _waitingServerResponse = false;
        RankingMan.In.events.AddListener<Ranking>(RankingMan.Event.Ranks, OnReqRankingWeeklyStage);
        CondiMan.BroadCastForGuideQuestUI("weeklyRanking", activatedOnly: true);
        OnClcikWeekRanking(isThisWeek: true);
        WaitForSunday();
    }

    public override void OnClose()
    {
        _waitingServerResponse = false;
        if (RankingMan.HasInstance) RankingMan.In.events.RemoveListener<Ranking>(RankingMan.Event.Ranks, OnReqRankingWeeklyStage);
        if (AlarmMan.HasInstance) AlarmMan.In.RemoveAlarm(alarm);
        base.OnClose();
    }

    public void OnClcikWeekRanking(bool isThisWeek)
    {
        // During a wait the old week stays, and ShowKind sets the tab back to it.
        if (!_waitingServerResponse) _weekState = isThisWeek ? WeekType.thisWeek : WeekType.lastWeek;
        ShowKind(_kindState);
    }

    public void OnClickStage() => ShowKind(KindState.stage);
    public void OnClickSamsara() => ShowKind(KindState.samsara);
    public void OnClickPVP() => ShowKind(KindState.pvp);

    /// <summary>While a list is awaited, the tabs can't be changed.</summary>
    void ShowKind(KindState kind)
    {
        if (!_waitingServerResponse) _kindState = kind;
        (toggleKinds.Open, toggleWeeks.Open) = ((int)_kindState, (int)_weekState);
        (frame.Title.Text, talk.Text) = _kindState switch
        {
            KindState.stage => (Kit.Say(1006560), Kit.Say("Each Sunday I begin\na fresh page.", "일요일마다\n새 장을 펼칩니다.")),
            KindState.samsara => (Kit.Say(1006571), Kit.Say("Same name, new shoes.\nI count both.", "이름은 그대로,\n신발은 새것이군요.")),
            _ => (Kit.Say(1006572), Kit.Say("The tiger forgets\nlosses. I do not.", "호랑이는 진 걸 잊죠.\n저는 적어 둡니다.")),
        };
        RefreshUI();
    }

    public void RefreshUI()
    {
        // Setting the tabs in ShowKind can raise Opened and lead here again; the flag keeps that
        // to one request.
        if (_waitingServerResponse) return;
        // Raised before the request, so that an answer within the call could lower it again.
        _waitingServerResponse = true;
        nothing.Object.SetActive(false);
        Show([], null, _ => false);
        RankingMan.In.RequestRank(Kind, (int)_weekState, forceUpdate: false);
    }

    public void OnReqRankingWeeklyStage(Ranking ranking)
    {
        // An answer for another kind or week is dropped, and the wait goes on.
        if (ranking.kind != Kind.ToString() || ranking.param != (int)_weekState) return;
        _waitingServerResponse = false;
        nothing.Object.SetActive(ranking.IsEmpty());
        Show(ranking.list, ranking.myData, ranking.IsMine);
        // Only a place in this week's list can still be earned, so last week gets no advice.
        if (ranking.myData == null && _weekState == WeekType.thisWeek) talk.Text = WhatIsMissing;
    }

    void Show(IEnumerable<RankingDisp> rows, RankingDisp? mine, Predicate<RankingDisp> isMine)
    {
        itemList.Show(rows, (RankingElement row, RankingDisp data) => row.Setting(data.rank, data.title, Tell(data.point), isMine(data)));
        // Without an entry the row still stands, with a dash for its points.
        mine ??= new() { point = NoPoints };
        _MyRanking.Setting(mine.rank, mine.title == "" ? UserDataMan.data.teamInfo.curTitle : mine.title, Tell(mine.point), isOwn: true);
    }

    /// <summary>Why the player's own row is empty.</summary>
    string WhatIsMissing => _kindState == KindState.pvp
        ? Kit.Say("Fight a duel,\nand I write you in.", "결투를 한 번 하시면\n적어 드리겠습니다.")
        : Kit.Say("Be reborn this week,\nand I write you in.", "이번 주에 환생하시면\n적어 드리겠습니다.");

    static string Tell(long points) => points == NoPoints ? "-" : $"{points:N0}";

    /// <summary>The list may still be open when the week ends: then it is asked for again.</summary>
    void WaitForSunday()
    {
        var turn = TimeTools.GetNextWeek(ConvertJsTime.ToDateTime(TimeSvr.NowJs), DayOfWeek.Sunday, TimeTools.UTC_MIDNIGHT_KR, 0, 0);
        alarm = AlarmMan.In.AddAlarm(ConvertJsTime.ToJsTime(turn), () =>
        {
            // The alarm sets the next one, and the field then holds the new key, so that OnClose
            // removes the one still pending.
            RefreshUI();
            WaitForSunday();
        });
    }
}
