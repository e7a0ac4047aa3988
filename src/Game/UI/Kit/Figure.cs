using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UI;

/// <summary>A character on a screen, with his feet on the lower edge. He can be touched.</summary>
public sealed class Figure : Component, IHearClick
{
    const float Width = 110, Height = 150;

    SkeletonAnimation body;

    public event Action? Touched;

    /// <summary>Plays his animations. Whenever he is switched on, he begins with his idle.</summary>
    public SpineRender Render { get; private set; }

    protected override void Build()
    {
        Object.Add<TouchArea>();
        this.With(body = Part<SkeletonAnimation>().At(Align.Bottom));
        Render = Object.Add<SpineRender>();
    }

    protected override void OnEnable() => StandAtEase();

    public void StandAtEase() => body.State?.Set("idle_01", loops: true);

    /// <summary>Scale 1 is his size on the field.</summary>
    public void Show(string skeleton, float scale = 1)
    {
        body.Skeleton = World.Current.Content.Skeletons[skeleton];
        body.Object.LocalScale = new Vector3(scale);
        this.Size(Width * scale, Height * scale);
        StandAtEase();
    }

    /// <summary>Shows a hunter of the player with his weapon. If he stands there already, he goes on with what he does.</summary>
    public void ShowHunter(string hunter, float scale = 1)
    {
        if (body.Skeleton?.Name != hunter) Show(hunter, scale);
        ChangeItem(hunter);
    }

    /// <summary>Plays an animation once, then his idle again.</summary>
    public void PlayAnimationOneShot(string animation) => Render.PlayAnimation(animation, false, StandAtEase);

    /// <summary>Puts into the hunter's hand what he carries.</summary>
    public void ChangeItem(string hunter)
    {
        if (UserDataMan.data.hunters.GetEquipWeapon(hunter) is not { } weapon) return;
        foreach (var slot in ActorSpine.Get(hunter)!.weaopnAttaches) body.State!.Attach(slot, $"weapon/{weapon}");
    }

    /// <summary>Those who talk are drawn from the waist up, far larger than fighters: the area covers hat and sleeves too.</summary>
    internal Figure WithLargeTouchArea(float scale) => this.With(Part<TouchArea>().Size(380 * scale, 520 * scale).At(Align.Bottom));

    public void OnClick(Touch touch) => Touched?.Invoke();
}

public static partial class Kit
{
    public static Figure Figure(string skeleton, float scale = 1) => Part<Figure>(f => f.Show(skeleton, scale));

    /// <summary>One who talks, and answers a touch.</summary>
    public static Figure Figure(string skeleton, float scale, Action touched)
    {
        var figure = Figure(skeleton, scale).WithLargeTouchArea(scale);
        figure.Touched += touched;
        return figure;
    }
}
