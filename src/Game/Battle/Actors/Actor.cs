using LanternMarch.Tables;

namespace LanternMarch.Battle;

/// <summary>
/// A fighter on the field, made of parts that work together. Derived classes add what happens at the events of his animations.
/// </summary>
public abstract partial class Actor : Component, ITeamMember
{
    bool bossAppeared;

    /// <summary>His row of the actors' table. The template sets it, so that all his components have it when they awake.</summary>
    internal Tables.Actor.Data Row { get; set; }
    public string actorID => Row.actorID;

    /// <summary>All that is seen of him. It stands a little beside his place, so that a crowd doesn't hide him.</summary>
    public SceneObject view { get; internal set; }

    /// <summary>Below the view: holds figure and shadow, and moves up to whom he strikes, and back.</summary>
    internal SceneObject step { get; set; }

    /// <summary>Holds his shadow: on the ground below a flier, at the feet of all others.</summary>
    internal SceneObject ground { get; set; }

    /// <summary>The red light in which a boss stands; only foes have one.</summary>
    internal SceneObject? menace { get; set; }

    /// <summary>The light in which he stands; only hunters have one.</summary>
    internal SpriteGraphic? shine { get; set; }

    /// <summary>The middle of his chest: what shots aim at, and where blows spark.</summary>
    public SceneObject bodyTransform { get; internal set; }
    public SceneObject footPoint { get; internal set; }

    /// <summary>Carries effects that belong to one of his bones.</summary>
    public BoneFollower fxBone { get; internal set; }

    /// <summary>A unit above the ground: effects without a bone are placed from here.</summary>
    internal SceneObject FxPoint { get; set; }

    public Sorting sortingGroup { get; internal set; }
    public SpineRender render { get; internal set; }
    public BattleEntity battle { get; internal set; }
    public AIEntity ai { get; internal set; }
    public GameDataEntity data { get; internal set; }
    public StageEntity stage { get; internal set; }
    public HUD_TalkBox talkBox { get; internal set; }
    public HUD_StatLog statLog { get; internal set; }

    /// <summary>The side he fights for, set as he is placed.</summary>
    public Team? team { get; set; }

    public bool isBoss { get; private set; }
    public bool FacingRight { get; set; } = true;

    /// <summary>Connects his components, once for each object. A second call does nothing.</summary>
    public void Init()
    {
        if (data.actor != null) return;
        render.SetEvent(OnSpineEvent);
        battle.InitBattleEntity(this);
        ai.InitAIEntity(this);
        data.Init(this);
        stage.Init(this);
        statLog.Init(this);
    }

    public void SetBoss(bool isOn)
    {
        (bossAppeared, isBoss) = (false, isOn);
        menace?.SetActive(isOn);
    }

    /// <summary>Puts the weapon into his hands.</summary>
    public void ChangeEquipmentRender(string actorId, string weaponID)
    {
        var sprite = "weapon/" + Weapon.Db.data[weaponID].spriteName;
        foreach (var slot in ActorSpine.Db.data[actorId].weaopnAttaches)
            if (slot != "") render.ChangeAttatchment(slot, sprite);
    }

    BaseHandler ITeamMember.baseHandler => data.baseHandler!;
    WeaponHandler ITeamMember.weaponHandler => data.weaponHandler!;
    SkillHandler ITeamMember.skillHandler => data.skillHandler!;
    bool ITeamMember.IsActivity() => battle.status.IsActivity();
    void ITeamMember.CalculateStat(bool recover) => battle.stat.CalculateStat(recover);
}
