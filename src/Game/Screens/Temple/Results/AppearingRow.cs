using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>A row of things that appear one after the other.</summary>
public abstract class AppearingRow<TSlot, TThing> : Component where TSlot : Component, new()
{
    const float Seconds = 0.25f;

    Row row;
    Routine? _corAnim;
    Action _CloseBlind = () => { };

    protected abstract float Gap { get; }

    protected override void Build()
    {
        Object.Add<Row>(r => r.Gap = Gap);
        this.Fit();
        row = Object.Find<Row>()!;
    }

    protected abstract void Draw(TSlot slot, TThing thing);

    /// <summary>Fills the row. closeBlind is called once all things have appeared.</summary>
    public void Setting(IReadOnlyList<TThing> things, Action closeBlind)
    {
        _CloseBlind = closeBlind;
        row.Show(things, (TSlot slot, TThing thing) =>
        {
            Draw(slot, thing);
            slot.Object.GetAdd<Opacity>().Value = 0;
        });
    }

    /// <summary>Shows the things one after the other. itemAnim, if there is one, is called at the end instead of closeBlind.</summary>
    public void StartAnim(float delayTime, Action? itemAnim = null)
    {
        _corAnim = StartRoutine(Appear());

        IEnumerator<Wait> Appear()
        {
            foreach (var slot in row.Object.Children)
            {
                slot.Find<Opacity>()!.FadeTo(1, Seconds);
                slot.ScaleTo(1, Seconds).From(new(0.6f)).Ease(Ease.OutBack);
                yield return Wait.Seconds(delayTime);
            }
            yield return Wait.Seconds(Seconds);
            (itemAnim ?? _CloseBlind)();
        }
    }

    /// <summary>Shows all things at once, and calls nobody back.</summary>
    public void StopAnim()
    {
        _corAnim?.Stop();
        foreach (var slot in row.Object.Children)
        {
            Tweens.Kill(slot, complete: true);
            Tweens.Kill(slot.Find<Opacity>()!, complete: true);
            slot.Find<Opacity>()!.Value = 1;
        }
    }
}

/// <summary>The hunters who fought; grey after a defeat.</summary>
public sealed class HunterPortrait : AppearingRow<Portrait, Sprite?>
{
    internal bool IsGrey { get; set; }

    protected override float Gap => 12;

    protected override void Draw(Portrait slot, Sprite? hunter) => slot.Show(hunter, IsGrey);
}

public sealed class Portrait : Component
{
    Image hunter;

    protected override void Build()
    {
        Object.Add<Image>(i => i.Sprite = Sprite("slot_empty"));
        this.Size(124, 156).With(hunter = Picture(null, 116).Size(112, 144).At(Align.Centre));
    }

    internal void Show(Sprite? sprite, bool isGrey)
    {
        (hunter.Sprite, hunter.IsGrey, hunter.Colour) = (sprite, isGrey, isGrey ? new Colour(0.6f, 0.6f, 0.65f) : Colour.White);
        hunter.Enabled = sprite != null;
    }
}

/// <summary>What was won.</summary>
public sealed class RewardItem : AppearingRow<ItemSlot, DunSuccess.Reward>
{
    protected override float Gap => 20;

    protected override void Draw(ItemSlot slot, DunSuccess.Reward reward)
    {
        slot.Size(112, 112);
        slot.Show(reward.icon, reward.grade);
        slot.Corner = $"X {reward.count}";
    }
}
