/*
 * Finds an actor's skeleton names and the animation names for a given state. Callers pass an
 * actor's key and an FSM_STATE to the public GetAnimationNames; it takes the row through Get and
 * hands it to the private overload, whose switch picks one of the row's lists. The list comes back
 * uncopied, typed as read-only because it is the table's own.
 */
namespace LanternMarch.Tables;

/// <summary>An actor's skeleton and the names of its animations in each state. An empty list: it lacks that state.</summary>
public sealed class ActorSpine : TableBase<ActorSpine, ActorSpine.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<string, Data> data = [];
    }

    public sealed class Data
    {
        public string actorID = "";
        [RowOf(TableKind.ResourceInfo)] public string skeletonDataName = "";
        [RowOf(TableKind.ResourceInfo, Optional = true)] public string portSkeletonDataName = "";

        /// <summary>The attachments that an equipped weapon replaces.</summary>
        public string[] weaopnAttaches = [];

        public string[] idles = [], moves = [], attacks = [], dies = [], skills = [], userSkills = [], userSkillReadys = [];

        /// <summary>Knocked back, then stunned.</summary>
        public string[] crowdControls = [];

        public string[] wins = [], loses = [], events = [], retreats = [];
    }

    public static Data? Get(string actorID) => Find(Db.data, actorID, "Key Not Found ActorID : {0}");

    /// <summary>
    /// Null means that there is no row or that the state has no case below; an empty list means
    /// that the row names no animation for it. Callers have to tell the two apart.
    /// </summary>
    public static IReadOnlyList<string>? GetAnimationNames(string actorID, FSM_STATE state) =>
        Get(actorID) is { } row ? GetAnimationNames(row, state) : null;

    /// <summary>
    /// A new state needs both a list in Data and a case here, or it ends in the warning and null.
    /// </summary>
    static string[]? GetAnimationNames(Data row, FSM_STATE state)
    {
        switch (state)
        {
            case FSM_STATE.Idle: return row.idles;
            case FSM_STATE.Move: return row.moves;
            case FSM_STATE.Attack: return row.attacks;
            case FSM_STATE.Die: return row.dies;
            case FSM_STATE.Skill: return row.skills;
            case FSM_STATE.UserSkill: return row.userSkills;
            case FSM_STATE.UserSkillReady: return row.userSkillReadys;
            case FSM_STATE.Win: return row.wins;
            case FSM_STATE.CrowdControl: return row.crowdControls;
            case FSM_STATE.Lose: return row.loses;
            case FSM_STATE.Event: return row.events;
            case FSM_STATE.Retreat: return row.retreats;
            default:
                LogEx.W(Log.to, "UnKnwon State {0}", state);
                return null;
        }
    }
}
