/*
 * Turns blows and kills into gains: damage reported for a hunter feeds the fever, and an enemy's
 * death brings soul, coins and progress in the kill conditions. OnDeathActor rewards first, then
 * lets Decide look for a winner, and takes the actor off the stage last.
 */
using LanternMarch.DirizuroCommon;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Battle;

// What a blow and a kill bring.
public sealed partial class StageNormal
{
    const float CoinDelay = 0.02f;

    public override void OnTakeDamage(Actor actor)
    {
        if (actor.battle.actorType == ACTOR_TYPE.HUNTER) Logic_Fever.In.AddFever();
    }

    public override void OnDeathActor(Actor actor)
    {
        base.OnDeathActor(actor);
        if (actor.battle.actorTag == ACTOR_TAG.ENEMY) Reward(actor);
        Decide();
        actor.stage.RemoveStage();
    }

    static void Reward(Actor enemy)
    {
        var info = UserDataMan.data.stageInfo;
        info.AddSoul((Logic_UserTeam.In.GetBringerOutputAmount() * (Rules.Db.data.dropSoulRate * 0.01f)).CutDecimalPoint());
        Broadcaster.SendEvent(Constant.EVENT.REFRESH_UI);
        // The number of coins is only for show and doesn't change the soul added above. Counting
        // down spreads them out: three coins get 0.06, 0.04 and 0.02.
        for (var coins = Visuals.Chance.Range(1, 6); coins > 0; coins--)
            TimeoutPoolManager.In.Pop<Drop_Soul_Coin>(Constant.POOL_OBJECT.DROP_SOUL_COIN, StageMan.In.etcHolder)!
                .Burst(enemy.Object.Position, coins * CoinDelay);

        Count(0, null);
        Count(1, EnConvertor.ConvertBTtoGT((int)enemy.Row.eBattleType));
        Count(2, info.theme);

        static void Count(int eventNo, string? target) => CondiMan.BroadCast(ConditionKind.kill, eventNo, target, CondiInfo.ValueType.add, 1);
    }
}
