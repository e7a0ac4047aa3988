using System.Numerics;
using LanternMarch.UI;

namespace LanternMarch.UIShop;

/// <summary>Presents what was bought, piece by piece, and ends in fireworks. The player may skip the pauses.</summary>
public sealed partial class ShopItemRecept : UIObject
{
    const int Many = 6;

    bool _isSkip;

    /// <summary>Seconds after each piece. Many things besides weapons take longer to look at.</summary>
    float rest;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        _isSkip = false;
        objSkip.Object.SetActive(true);
        objClose.Object.SetActive(false);
        foreach (var fire in fires) fire.Object.SetActive(false);
        SoundMan.In.PlayOneshot(SoundId.Chest);
        // Started before the things are drawn: should one of them fail, the button to close appears all the same.
        StartRoutine(ItemRecept());
        Follow(UIData.ShopBoxOpen.In, Refresh, param);
        // The box springs back as if it had just burst open.
        box.Object.ScaleTo(1, 0.45f).From(new Vector3(1.4f)).Ease(Ease.OutQuart);
    }

    void Refresh(UIData.ShopBoxOpen.Data data)
    {
        (txtPackageName.Text, box.Sprite) = (data.packageName, data.box);
        rest = data.items.Count(item => item.kind != RewardBox.Kind.weapon) >= Many ? 0.7f : 0.2f;
        box.Object.SetActive(data.box != null);
        var (rows, widest, top, boxSize) = data.items.Count > InOneRow ? (2, 114f, 42f, 120f) : (1, ItemElement.Widest, 120f, 210f);
        var across = Math.Max(1, (data.items.Count + rows - 1) / rows);
        var width = Math.Min(widest, MathF.Floor((Room + Gap) / across - Gap));
        (content.Columns, content.Cell, content.Gap) = (across, new(width, ItemElement.Height), new(Gap, NextRow - ItemElement.Height));
        content.Size(across * (width + Gap) - Gap, ItemElement.Height + (rows - 1) * NextRow).At(Align.Top, 0, top);
        box.Size(boxSize, boxSize);
        content.Show(data.items, (ItemElement element, UIItemInfo item) => element.SetData(item, width));
        foreach (var element in content.Object.Children) element.SetActive(false);
    }

    void OnClickSkip() => _isSkip = true;

    IEnumerator<Wait> ItemRecept()
    {
        yield return Wait.Seconds(0.5f);
        var elements = content.Object.Children;
        for (var i = 0; i < elements.Count; i++)
        {
            elements[i].SetActive(true);
            yield return Pause(0.2f);
            yield return Pause(rest);
        }
        yield return Wait.Seconds(1);
        objSkip.Object.SetActive(false);
        objClose.Object.SetActive(true);
        for (var next = 0; ; next = (next + 1) % fires.Length)
        {
            LightUp(fires[next]);
            yield return Wait.Seconds(1);
        }
    }

    Wait Pause(float seconds) => _isSkip ? Wait.NextFrame : Wait.Seconds(seconds);

    /// <summary>Lights a firework at a random place beside the box.</summary>
    static void LightUp(StripEffect fire)
    {
        var side = Rands.Percent(50) ? -1 : 1;
        fire.At(Align.Centre, side * Rands.Range(240f, 520f), Rands.Range(-230f, -60f));
        fire.Object.SetActive(true);
        fire.Play();
    }
}
