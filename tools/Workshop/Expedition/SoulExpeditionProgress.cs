/*
 * Takes in the popup's data and keeps its clock running. Each Data passes through refreshUI, which
 * stores it for the button, draws it and starts the count anew from its expeditionTime.
 */
using LanternMarch.UI;
using static LanternMarch.UIData.SoulExpeditionProgress;

namespace LanternMarch.UIExpedition;

/// <summary>A team on its way: how long, what happened, and what it found.</summary>
public sealed partial class SoulExpeditionProgress : UIObject
{
    const int LastHour = 8;

    Data _data = new();
    /// <summary>
    /// Held so that the next refresh can stop it. Two counts at once would both write to the time
    /// label.
    /// </summary>
    Routine? timer;

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.SoulExpeditionProgress.In, refreshUI);
        refreshUI(new()
        {
            hellName = "test지옥", hellLv = 2, state = Status.complete, index = 1, isBooster = true, battleCount = 1,
            effect = SpecailEffect.sacrifice, expeditionTime = new(7, 59, 55),
            hunters = [.. Enumerable.Range(0, 3).Select(static _ => new UIData.SoulExpeditionProgress.Hunter { isSpecial = true })],
            items = [.. Enumerable.Range(0, 3).Select(static i => new Item { name = "item", count = i })],
            Progresses =
            [
                new() { item = "아이템1", itemCount = 1, time = new(1, 1, 1) },
                new() { isSuccess = true, item = "아이템2", itemCount = 2, time = new(2, 2, 2) },
            ],
        });
    }

    void refreshUI(Data data)
    {
        _data = data;
        Draw(data);
        timer?.Stop();
        timer = StartRoutine(Count(data.expeditionTime));
    }

    /// <summary>
    /// Writes the time before testing it, so the final one is still seen. From 7:59:55 it writes
    /// six texts, a second apart, and ends with 8:00:00.
    /// </summary>
    IEnumerator<Wait> Count(TimeSpan time)
    {
        while (true)
        {
            this.time.Text = TimeTools.MakeTimeText(time.Hours, time.Minutes, time.Seconds, 0);
            if (time.Hours == LastHour) yield break;
            time += TimeSpan.FromSeconds(1);
            yield return Wait.Seconds(1);
        }
    }
}
