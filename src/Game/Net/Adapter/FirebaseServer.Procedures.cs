/*
 * RunProcedure picks a request by the type of its data, then either starts a write or runs a
 * routine that reads, waits and answers. Write and Run turn the outcome into a reply through
 * Answer or a failure through Fail. The routines start reads that don't depend on each other
 * together and wait for them with Until, which yields instead of blocking the game's thread.
 */
using LanternMarch.Network.Packet;
using LanternMarch.UserData;

namespace LanternMarch.Network;

// Requests that need no function of the backend: the game reads or writes the documents itself.
public sealed partial class FirebaseServer
{
    /// <summary>False for a request that a function must answer.</summary>
    bool RunProcedure(SentPacket packet)
    {
        // True means that the request was taken up, not that it is done: its reply may come later.
        switch (packet.data)
        {
            case TeamPresetReq req: Write(packet, FirebaseDb.In.Merge($"hPresets/{UserId}", req.MakeDic())); break;
            case WeaponPresetSaveReq req: Write(packet, FirebaseDb.In.Merge($"wPresets/{UserId}", req.MakeDic())); break;
            case PostQuestsReq req: Write(packet, FirebaseDb.In.Merge($"quests/{UserId}", req.qs)); break;
            case ConsumeTAssetReq req: Write(packet, FirebaseDb.In.Update($"tasset/{UserId}", req.MakeDic())); break;
            case QueryTsReq req: Run(packet, QueryTs(packet, req.kind)); break;
            case ClaimMailsReq req: Run(packet, ClaimMails(packet, req.ts ?? 0)); break;
            case UserProfileReq req: Run(packet, UserProfile(packet, req.userId)); break;
            case ClaimRankingReq req: Run(packet, ClaimRanking(packet, req)); break;
            default: return false;
        }
        return true;
    }

    void Write(SentPacket packet, Task written) => written.WaitForResult(() => Answer(packet), failed => Fail(packet, failed));

    /// <summary>Whatever fails on the way fails the request.</summary>
    void Run(SentPacket packet, IEnumerator<Wait> steps)
    {
        StartRoutine(Carry());

        // C# allows no yield return inside a try with a catch, so Step does the guarded work and
        // this routine only yields.
        IEnumerator<Wait> Carry()
        {
            while (Step()) yield return steps.Current;
        }

        // False ends the routine, after its last step as well as after a failure, so nothing runs
        // on once Fail was called.
        bool Step()
        {
            try { return steps.MoveNext(); }
            catch (Exception e)
            {
                Fail(packet, new(e, packet.pid.ToString()));
                return false;
            }
        }
    }

    void Answer(SentPacket packet, ResData res) => Answer(packet, 0, PacketJson.Write(res));

    /// <summary>
    /// Failed and cancelled tasks count as completed too, so the wait ends and the error shows when
    /// Result is read. With no tasks it is over at once, as when ClaimMails has nothing to delete.
    /// </summary>
    static Wait Until(params Task[] tasks) => Wait.For(() => Array.TrueForAll(tasks, task => task.IsCompleted));

    IEnumerator<Wait> QueryTs(SentPacket packet, TimeStamps.Kind kind)
    {
        var stored = FirebaseRtdb.In.Get($"ts/{UserId}/{kind}");
        yield return Until(stored);
        Answer(packet, new QueryTsRes { ts = stored.Result?.GetInt64() ?? 0 });
    }

    /// <summary>Fields that can't be read keep their first values.</summary>
    IEnumerator<Wait> UserProfile(SentPacket packet, string userId)
    {
        var res = new UserProfileRes();
        var stage = FirebaseDb.In.Get($"stageInfo/{userId}");
        var play = FirebaseDb.In.Get($"playInfo/{userId}");
        var user = FirebaseDb.In.Get($"user/{userId}");
        var recent = FirebaseRtdb.In.Get($"ts/{userId}/{TimeStamps.Kind.recent}");
        yield return Until(stage, play, user, recent);
        // A failed read throws at its Result and skips the lines after it: if play failed, rank
        // and maxStage are kept, but birth and connect aren't filled. Other exceptions, such as a
        // missing "created", go on to Run and fail the request.
        try
        {
            if (FirebaseDb.GetVal<StageInfo>(stage.Result) is { } stages)
                (res.rank, res.maxStage) = (stages.rank, stages.GetMaxStageAllTheme());
            if (FirebaseDb.GetVal<PlayInfo>(play.Result) is { } plays) res.totSamCnt = plays.totalSamCount;
            if (user.Result is { } created) res.birth = created.GetProperty("created").GetInt64();
            if (recent.Result is { } seen) res.connect = seen.GetInt64();
        }
        catch (AggregateException e) { this.W("{0}", new TaskMan.FailRes(e, nameof(UserProfile)).dbgMsg); }
        Answer(packet, res);
    }
}
