using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIBoxes;

/// <summary>
/// A box that is being opened. The screen is opened with its id. The box shakes until the reply has come, and bursts open on <see
/// cref="Burst"/>.
/// </summary>
public sealed class Pop_InventoryLoading : UIObject
{
    /// <summary>How long the box lies open before its contents may be shown.</summary>
    internal const float BurstSeconds = 0.45f;

    const float Rattling = 7, OneWay = 0.05f;

    string? boxID;
    Image box, light;
    Particles sparks;

    protected override void Build() => this.With(
        Part<Image>(i => i.Colour = Theme.Veil.WithAlpha(0.7f)).Fill(),
        light = Ornament("halo").Size(620, 620),
        sparks = Part<Particles>(p => p.Style = Bits.Sparks("#FFD27A", 36) with { Speed = new(300, 1100), Life = new(0.3f, 0.7f), Size = new(0.6f, 1.6f) }),
        box = Picture(null, 240));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        boxID = param as string;
        ShowBox("");
        sparks.Object.SetActive(false);
        box.Object.RotateTo(Rattling, OneWay).From(-Rattling).Loop(yoyo: true);
        box.Object.ScaleTo(1.1f, 0.4f).From(new Vector3(0.6f)).Ease(Ease.OutBack);
        light.Object.ScaleTo(1, 0.5f).From(Vector3.Zero);
    }

    internal void Burst()
    {
        Tweens.Kill(box.Object);
        box.Object.LocalRotation = 0;
        ShowBox("_Open");
        sparks.Object.SetActive(true);
        box.Object.ScaleTo(1.2f, BurstSeconds).From(new Vector3(1.5f)).Ease(Ease.OutQuart);
        light.Object.ScaleTo(2.6f, BurstSeconds).Ease(Ease.OutQuart);
        SoundMan.In.PlayOneshot(SoundId.Chest);
    }

    void ShowBox(string state) =>
        box.Sprite = boxID == null ? null : World.Current.Content.Sprites.Find($"large/{ItemBox.GetBoxSpriteName(boxID)}{state}");
}
