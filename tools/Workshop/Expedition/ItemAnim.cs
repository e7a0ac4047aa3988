using LanternMarch.UI;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIExpedition;

/// <summary>A thing that the team brought home. It waits for its turn to appear.</summary>
public sealed class ItemAnim : Component
{
    const float Seconds = 0.25f, SecondsToLook = 0.5f;

    ItemSlot item;
    Routine? playing;
    Action? _blind;
    bool _isLast;

    protected override void Build() => this.Size(112, 112).With(item = Kit.ItemSlot(112));

    public ItemAnim SetData(Sprite? item, int itemCount, Action blind)
    {
        _blind = blind;
        this.item.Show(item, 1);
        this.item.Corner = $"{itemCount}";
        this.item.Object.SetActive(false);
        return this;
    }

    /// <summary>After the last thing, the cover that caught all touches is removed.</summary>
    public void PlayAnim(float delayTime, bool isLast)
    {
        _isLast = isLast;
        playing = StartRoutine(Appear(delayTime));
    }

    IEnumerator<Wait> Appear(float delay)
    {
        yield return Wait.Seconds(delay);
        item.Object.SetActive(true);
        item.Object.ScaleTo(1, Seconds).From(new(0.5f)).Ease(Ease.OutBack);
        if (!_isLast) yield break;
        yield return Wait.Seconds(SecondsToLook);
        _blind?.Invoke();
    }

    /// <summary>Shows the thing at once.</summary>
    public void StopAnim()
    {
        playing?.Stop();
        item.Object.SetActive(true);
        Tweens.Kill(item.Object, complete: true);
    }
}
