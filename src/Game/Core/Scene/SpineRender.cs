using System.Numerics;

namespace LanternMarch;

/// <summary>
/// The one way in which the game plays a figure, which stands on its object or below it: one animation at a time, with one
/// listener to its events and one thing to do at its end.
/// </summary>
public sealed class SpineRender : Component
{
    // Made once: figures change their animation many times a second.
    readonly Action<string> tell;
    readonly Action complete;

    SkeletonAnimation figure = null!; // found by Awake
    SkeletonTrack _track;
    Action<string>? _eventAction;
    Action? _completeAction;
    Tween? fadeTween;

    public SpineRender() => (tell, complete) = (name => _eventAction?.Invoke(name), Complete);

    SkeletonState State => figure.State ?? throw new InvalidOperationException($"The figure of '{Object.Name}' has no skeleton yet: set one.");

    public SkeletonAnimation GetSkeletonAnimation() => figure;

    /// <summary>The same component: it plays and draws.</summary>
    public SkeletonAnimation GetSkeletonRenderer() => figure;

    /// <summary>Sets the listener to the events of all later animations. It gets their names.</summary>
    public void SetEvent(Action<string>? handler) => _eventAction = handler;

    /// <summary>Plays at once. What was to happen at the end of the one before happens at the end of this one.</summary>
    public void PlayAnimation(string animName, bool isLoop) => Hear(State.Set(animName, isLoop));

    /// <summary>The action runs once, for a loop at the end of its first round.</summary>
    public void PlayAnimation(string animName, bool isLoop, Action? completeAction)
    {
        PlayAnimation(animName, isLoop);
        _completeAction = completeAction;
    }

    /// <summary>Plays several animations one after the other. Listeners get only the events and the end of the last one.</summary>
    public void PlayAnimation(string[] anims)
    {
        var last = State.Set(anims[0]);
        foreach (var next in anims.AsSpan(1)) last = State.Add(next);
        Hear(last);
    }

    /// <summary>Takes the listeners off the animation, which plays on: its events must not reach what the owner does next.</summary>
    public void ExitState()
    {
        _completeAction = null;
        _track.Unhook();
    }

    /// <summary>Stops every animation and resets the pictures in all slots: the figure stands as drawn.</summary>
    public void ClearState()
    {
        State.Clear();
        State.ResetSlots();
    }

    public void ChangeAnimationSpeed(float speed) => State.TimeScale = speed;

    public void SetDrawLayer(string layerName) => figure.Object.GetAdd<Sorting>().Layer = layerName;

    /// <summary>
    /// Puts a picture into a slot: one of the slot's own, or any sprite by its full name, such as "weapon/DK0100". False
    /// if there is no such slot.
    /// </summary>
    public bool ChangeAttatchment(string attatchName, string spriteName) => State.Attach(attatchName, spriteName);

    public Vector3 GetBoneWorldPosition(string boneName)
    {
        var bone = State.Data.FindBone(boneName);
        if (bone >= 0) return new Vector3(Vector2.Transform(figure.PointOf(bone), figure.Object.WorldMatrix), figure.Object.Position.Z);
        Dbg.E("해당하는 뼈가 없습니다 {0}", boneName);
        return Vector3.Zero;
    }

    public void Fade(float endValue, float duration)
    {
        fadeTween?.Kill();
        fadeTween = figure.FadeTo(endValue, duration);
    }

    /// <summary>Shows it at once.</summary>
    public void FadeIn()
    {
        fadeTween?.Kill();
        figure.Colour = figure.Colour.WithAlpha(1);
    }

    protected override void Awake()
    {
        figure = Object.FindDown<SkeletonAnimation>(inactiveToo: true)
            ?? throw new InvalidOperationException($"'{Object.Name}' has no {nameof(SkeletonAnimation)} on it or below it: add it first.");
        figure.ClearsWhenDisabled = true;
    }

    protected override void OnDisable()
    {
        fadeTween?.Complete();
        // The figure forgets its animation, so this end will never come.
        _completeAction = null;
    }

    void Hear(SkeletonTrack track)
    {
        _track = track;
        track.Listen(tell, complete);
    }

    void Complete()
    {
        // Forgotten before it runs, as it may play the next animation with an action of its own.
        var action = _completeAction;
        _completeAction = null;
        action?.Invoke();
    }
}
