using System.Numerics;
using LanternMarch.DirizuroCommon;

namespace LanternMarch.Battle;

/// <summary>The field: everybody and everything on it, and what is fought there now.</summary>
public sealed partial class StageMan : MonoSingleton<StageMan>
{
    readonly List<IPoolObject> pooled = new(Constant.CAPACITY.STAGE_POOLING_OBJECT);
    readonly List<SceneObject> others = new(Constant.CAPACITY.STAGE_POOLING_OBJECT);

    public SceneObject allyHolder { get; private set; }
    public SceneObject enemyHolder { get; private set; }

    /// <summary>For boxes, coins, zones and whoever was summoned.</summary>
    public SceneObject etcHolder { get; private set; }
    public SceneObject projectileHolder { get; private set; }
    public SceneObject backgroundHolder { get; private set; }
    public SceneObject fxHolder { get; private set; }

    /// <summary>For what flies over the interface; each battle's screen brings its own.</summary>
    public SceneObject? uiFxHolder { get; set; }

    // Over the fighters' heads. These lie in the world, so that nothing lags behind the camera.
    public SceneObject uiDialogHolder { get; set; }
    public SceneObject uiBattleFxHolder { get; set; }

    public List<Actor> actors { get; } = new(Constant.CAPACITY.STAGE_TOTAL_ACTOR_COUNT);
    public Finder finder { get; private set; }

    public Dictionary<GAME_MODE, StageBase> stageModes { get; } = new(Constant.CAPACITY.GAME_STATE_COUNT);
    public StageBase? curStage { get; private set; }
    public GAME_MODE curMode { get; private set; }
    public bool isStageReady { get; private set; }

    /// <summary>Effects that hang on actors, taken back when the field is cleared.</summary>
    public List<IPoolObject> removables { get; } = [];

    protected override void Build()
    {
        finder = new Finder(actors);
        (backgroundHolder, fxHolder, etcHolder) = (Holder("Background"), Holder("Effects"), Holder("Things"));
        (projectileHolder, allyHolder, enemyHolder) = (Holder("Shots"), Holder("Allies"), Holder("Enemies"));

        (uiBattleFxHolder, uiDialogHolder) = (Sheet("Overheads", -4), Sheet("Talks", -1));

        SceneObject Holder(string name) => new(name, Object);

        SceneObject Sheet(string name, int order)
        {
            var sheet = new SceneObject(name, Object) { LocalScale = new Vector3(1 / Sprite.PixelsPerUnit) };
            sheet.Add<Sorting>(s => (s.Layer, s.Order) = (SortingLayerBase.DEFAULT_UI_SORTINGLAYER, order));
            return sheet;
        }
    }

    /// <summary>Clears the field for this mode, and stops all others.</summary>
    public StageBase ChangeMode(GAME_MODE mode)
    {
        curStage?.StageClear();
        foreach (var (key, stage) in stageModes) stage.Enabled = key == mode;
        curMode = mode;
        return curStage = stageModes[mode];
    }

    public void StartCurMode(object? param = null) => curStage!.StageStart(param);
    public void PauseMode(bool isStop) => curStage?.Pause(isStop);
    public STAGE_STATE GetCurState() => curStage!.GetStageState();

    /// <summary>Takes everybody and everything off the field.</summary>
    public void DeleteObject()
    {
        TakeBackRemovables();
        foreach (var actor in actors)
        {
            actor.stage.RemoveStage();
            actor.stage.ClearStage();
        }
        actors.Clear();
        others.AddRange(backgroundHolder.Children);
        CollectFrom(fxHolder, etcHolder, projectileHolder, allyHolder, enemyHolder, uiBattleFxHolder);
        ClearCollected();
    }

    /// <summary>The same, but actors and place stay.</summary>
    public void DeleteObjectWithoutActor()
    {
        TakeBackRemovables();
        CollectFrom(fxHolder, etcHolder, projectileHolder);
        ClearCollected();
    }

    /// <summary>Takes back what hangs on somebody who leaves, and forgets what has ended by itself.</summary>
    internal void TakeBackFrom(SceneObject leaving)
    {
        for (var i = removables.Count - 1; i >= 0; i--)
        {
            var thing = ((Component)removables[i]).Object;
            if (thing.IsActive && !thing.IsUnder(leaving)) continue;
            removables[i].Recycle();
            removables.RemoveAt(i);
        }
    }

    void TakeBackRemovables()
    {
        foreach (var effect in removables) effect.Recycle();
        removables.Clear();
    }

    void CollectFrom(params ReadOnlySpan<SceneObject> holders)
    {
        foreach (var holder in holders)
            foreach (var child in holder.Children)
                if (child.Find<IPoolObject>() is { } thing) pooled.Add(thing);
                else others.Add(child);
    }

    void ClearCollected()
    {
        foreach (var thing in pooled) thing.Recycle();
        foreach (var thing in others) thing.Destroy();
        pooled.Clear();
        others.Clear();
    }
}
