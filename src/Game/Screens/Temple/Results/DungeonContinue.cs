/*
 * Asks after a lost fight whether to pay jewels and go on. OnOpen hands the lost fight to
 * DunContinue, gets the Data back through Refresh, then starts the countdown and shows the boss.
 * Leaving, closing or running out of time ends in Quit, which leads to the defeat; going on calls
 * onContinue. A change in jewels while it is open touches only the balance, the offer and the
 * highlighted button.
 */
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIDun;

/// <summary>Offers to go on with a lost fight for jewels. If the player doesn't accept in time, it is lost for good.</summary>
public sealed class DungeonContinue : UIObject
{
    DunContinue.Data _data;
    TimeCount timeCount;
    DunBoss dunBoss;
    DealButton btnActivation;
    TextButton leave;
    NPCChat npcChat;
    CurrencyPill tmpJewelCount;

    protected override void Build()
    {
        // Needed only to join the chat to its bubble and figure below. The figure's handler may
        // name npcChat before it is set, as it is read at the click.
        Bubble bubble;
        Figure monk;
        this.With(Veil(),
            PopupFrame(Say("Still standing", "아직 쓰러지지 않았습니다"), "boss", OnClickClose).Size(820, 500).At(Align.Centre).With(
            Area().Fill().Free().With(
                dunBoss = Part<DunBoss>().Fill(),
                tmpJewelCount = CurrencyPill("jewel").At(Align.BottomRight, 40, 172),
                bubble = SpeechBubble("").At(Align.TopLeft, 452, 96),
                monk = Figure("dungeonGuide", 0.26f, () => npcChat!.OnClickNPC()).At(Align.TopLeft, 562, 296),
                btnActivation = WideDealButton(Say("Go on", "이어가기"), "jewel", clicked: OnClickContinue)
                    .Size(340, 60).At(Align.BottomRight, 40, 100),
                leave = SecondaryButton(Say("Leave", "그만두기"), OnClickClose).Size(340, 56).At(Align.BottomRight, 40, 32)
                    .Also<TextButton, AndroidBackReceiver>().Also<TextButton, TimeCount>(c => timeCount = c))));
        npcChat = monk.Object.Add<NPCChat>(c => c.txtChat = bubble);
    }

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        // Has to come first: the lines below read _data, which Refresh sets.
        Follow(DunContinue.In, Refresh, param);
        npcChat.Setting(Say(1012350), Say(1012150), 5);
        // Set here and not in Refresh, or each change in jewels would start the countdown anew.
        timeCount.Setting(Quit, _data.autoCloseTime);
        SoundMan.In.PlayOneshot(SoundId.Loss);
        dunBoss.Setting(_data.bossName, _data.bossHp, _data.dunLv, _data.skeletonData);
    }

    void Refresh(DunContinue.Data data)
    {
        _data = data;
        tmpJewelCount.Show(data.curJewel);
        // The button's own text is passed back unchanged. With 30 jewels and a cost of 50 the
        // offer is off, and Leave gets the highlight instead.
        btnActivation.Offer(btnActivation.Does, $"{data.jewelCost}", isOn: data.curJewel >= data.jewelCost);
        leave.Kind = btnActivation.Interactable ? ButtonKind.Secondary : ButtonKind.Primary;
    }

    void OnClickClose()
    {
        // Otherwise the timer could still run out and call Quit a second time.
        timeCount.StopTimer();
        Quit();
    }

    /// <summary>Closes, and shows the defeat instead.</summary>
    void Quit()
    {
        // Closes first, so that this popup is gone before onQuit opens the defeat.
        Close();
        _data.onQuit();
    }

    void OnClickContinue()
    {
        // Without this the countdown could still declare the defeat while the fight goes on. The
        // model checks the jewels once more before it starts.
        timeCount.StopTimer();
        _data.onContinue();
    }
}

/// <summary>The boss of a floor, and his remaining health.</summary>
public sealed class DunBoss : Component
{
    Label txtBossName, tmpLV, hpPercent;
    Bar slider;
    Figure skel;

    /// <summary>
    /// The bar and the texts stay empty until Setting is called.
    /// </summary>
    protected override void Build() => this.With(
        Panel().Size(372, 372).At(Align.TopLeft, 28, 96).With(
            skel = Part<Figure>().At(Align.Bottom, 0, 84),
            txtBossName = Label("", Theme.Text).OneLine(smallest: 14).Width(340).Aligned(Align.Centre).At(Align.Bottom, 0, 48),
            Row(gap: 10).At(Align.Bottom, 0, 16).With(
                slider = Bar("hp_enemy", 0, 250, thin: false), hpPercent = Label("", Theme.Number)),
            tmpLV = Label("", Theme.Heading.In(Theme.Lantern)).At(Align.Top, 0, 16)));

    /// <summary>
    /// Expects bossHp from 0 to 1: 0.375 goes to the bar as it is and is written as 37.5%, while
    /// 0.5 becomes 50%, without idle zeros.
    /// </summary>
    public void Setting(string bossName, float bossHp, int dunLV, string skeletonData)
    {
        (txtBossName.Text, slider.Value) = (bossName, bossHp);
        (tmpLV.Text, hpPercent.Text) = ($"{dunLV} LV", $"{bossHp * 100:0.##}%");
        skel.Show(skeletonData, 1.6f);
    }
}
