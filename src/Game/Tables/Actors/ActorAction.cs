namespace LanternMarch.Tables;

/// <summary>Everything that actors can do to each other.</summary>
public sealed class ActorAction : TableBase<ActorAction, ActorAction.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        public string actionID = "";
        public int typeIndex;

        /// <summary>The state in which it is done, and which of that state's animations shows it.</summary>
        public FSM_STATE fsmState;
        public int animIndex;

        public DAMAGE_TYPE damageType;
        [RowOf(TableKind.Zone, Optional = true)] public string zoneID = "";
        [RowOf(TableKind.Projectile, Optional = true)] public string projectileID = "";
        public ACTION_TYPE actionType;
        [RowOf(TableKind.Skill, Optional = true)] public string skillID = "";

        /// <summary>Percent of the attack, for each hit of the animation.</summary>
        public float[] dmgValues = [];
        [RowOf(TableKind.Stat, Optional = true)] public STAT statID;

        /// <summary>When it may be done: conditionValue is a distance in units, conditionLocate where a target may stand.</summary>
        public STEP_CONDITION stepCondition;
        public LOCATION conditionLocate;
        public float conditionValue;
        public bool isSingleUsed;

        public TARGET_CONDITION[] targetConditions = [];
        public TARGET_PRIORITY[] targetPriorities = [];
        public float[] targetValues = [];
        public float range;

        public BUFF[] buffs = [];

        /// <summary>Seconds; a distance for <see cref="BUFF.KnockStun"/>, whose seconds stand in buffValue.</summary>
        public float buffTime;
        public float buffValue;
    }

    public static Data? Get(string actionID) => Find(Db.data, actionID, "Key Not Found ActorID : {0}");
}
