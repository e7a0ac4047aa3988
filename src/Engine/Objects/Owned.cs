namespace LanternMarch.Engine;

/// <summary>Something that runs on an object's behalf, such as a routine or a tween, and ends with it.</summary>
public abstract class Owned
{
    internal Owned? Next, Previous;

    public SceneObject? Owner { get; internal set; }

    /// <summary>The component that started it, if it shall end with that one too.</summary>
    protected internal Component? StartedBy { get; protected set; }

    /// <summary>Whether it ends already when that component is switched off by itself, and not its object.</summary>
    protected internal virtual bool EndsOutOfUse => false;

    /// <summary>Ends it without finishing; must call <see cref="Release"/>.</summary>
    protected internal abstract void End();

    protected void BelongTo(SceneObject owner) => owner.Own(this);

    protected void Release() => Owner?.Disown(this);
}
