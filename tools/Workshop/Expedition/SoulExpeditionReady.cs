/*
 * Shows the team and the aim of an expedition, and starts it in two steps. refreshUI stores and
 * draws the data, and sets which of the two start buttons look off. Both buttons lead to
 * OnClickStart, which opens a confirmation popup and hands it Start as a callback. Start then
 * closes this popup and calls the data's own onStart.
 */
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;
using static LanternMarch.UIData.SoulExpeditionReady;
using static LanternMarch.UIData.SoulExpeditionReady.Data;

namespace LanternMarch.UIExpedition;

/// <summary>Prepares an expedition: the team, what it looks for, and whether it takes provisions.</summary>
public sealed class SoulExpeditionReady : UIObject
{
    PopupFrame frame;
    Image ground;
    Label grade, effect;
    Row root;
    TextButton boost, start;
    Data _data = new();

    protected override void Build() => this.With(Veil(), frame = PopupFrame("", "dungeon", Close).Width(900).With(
        ground = Plain(default).Size(420, 40).With(grade = Label("", Theme.Heading).At(Align.Centre)),
        root = Row(gap: 16),
        effect = Label("", Theme.Text),
        Row(gap: 16).Padding(0, 8, 0, 0).With(
            SecondaryButton(Say("Line-up", "편성"), () => _data.TeamSetting?.Invoke()),
            boost = PriceButton("", "jewel", () => OnClickStart(true)),
            start = PrimaryButton(Say("Set out", "출발"), () => OnClickStart(false)))));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        Follow(UIData.SoulExpeditionReady.In, refreshUI);
        refreshUI(new()
        {
            hellName = "asd지옥", hellLv = 1, currenJewel = 10000, jewelCost = 100, effect = SpecailEffect.weapon,
            slots = [.. Enumerable.Range(0, 4).Select(static _ => new slot { isSpecial = true })],
        });
    }

    void refreshUI(Data data)
    {
        _data = data;
        var slots = data.slots ?? [];
        frame.Title.Text = data.hellName;
        // Text and ground colour change together, and only for a level above 0. Otherwise both
        // stay as they were.
        if (data.hellLv > 0) (grade.Text, ground.Colour) = ($"{HellGrade.Name(data.hellLv)} {Say(1014380)}", HellGrade.Ground(data.hellLv));
        // Only three effects are named. The rest share 1014420, which the progress popup keeps for
        // hellCoin.
        effect.Text = Say(data.effect switch
        {
            SpecailEffect.weapon => 1014390,
            SpecailEffect.stone => 1014400,
            SpecailEffect.sacrifice => 1014410,
            _ => 1014420,
        });
        root.Show(slots, static (Hunter card, slot hunter) => card.SetData(hunter.spHunter, hunter.isSpecial));
        // A slot counts only if it has a spHunter, so four empty slots still mean that nobody is
        // there.
        var isAnybodyThere = slots.Exists(static slot => slot.spHunter != null);
        // Too few jewels dim only the boost button: with a cost of 100, 99 jewels dim it and 100
        // don't. An empty team dims both.
        boost.Text = $"{data.jewelCost}";
        (boost.LooksOff, start.LooksOff) = (!isAnybodyThere || data.currenJewel < data.jewelCost, !isAnybodyThere);
    }

    /// <summary>
    /// The parameter hides the button field of the same name. It travels on as isBoost, while Start
    /// itself takes no argument.
    /// </summary>
    void OnClickStart(bool boost) => UIID.Pop_SoulExpeditionConfirm.Open(new SeConfirmOpenData { isBoost = boost, onStart = Start });

    /// <summary>
    /// Marked new because it hides an inherited Start. The callback handed over in OnClickStart is
    /// this one.
    /// </summary>
    new void Start()
    {
        Close();
        _data.onStart?.Invoke();
    }
}

/// <summary>A member of the team. The special ones find more.</summary>
public sealed class Hunter : Component
{
    Image portrait, special;

    protected override void Build() => this.Size(140, 170).With(
        Piece("slot_empty").Fill(),
        portrait = Picture(null, 116).At(Align.Centre),
        special = Icon("bolt", 32).At(Align.TopRight, 10, 10));

    /// <summary>
    /// A null sprite hides the portrait, which leaves the slot_empty piece from Build. The bolt
    /// doesn't depend on it, so an empty slot can show one too.
    /// </summary>
    public void SetData(Sprite? hunter, bool isSpecial)
    {
        portrait.Sprite = hunter;
        portrait.Appear(hunter != null);
        special.Appear(isSpecial);
    }
}
