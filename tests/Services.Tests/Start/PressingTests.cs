/*
 * Plays the whole game with random presses and checks two things at the end: that the log holds no
 * errors, and that the client's record equals the backend's. A first run creates the player and is
 * closed after his record has been made rich; a second run in the same folder goes on with that
 * record and takes the presses. The random numbers have a fixed seed and the last presses are
 * kept, so a failure can tell what led to it.
 */
using LanternMarch.Network;
using LanternMarch.Playthrough;
using LanternMarch.Tables;
using LanternMarch.Testing;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>Somebody far on his way presses whatever can be pressed, and now and then the back key; he also looks away for hours.</summary>
public sealed class PressingTests : StartTest
{
    /// <summary>
    /// The last ten presses, oldest first; Tell puts them into the failure messages.
    /// </summary>
    readonly Queue<string> last = [];
    readonly Random dice = new(1);

    [Fact]
    public void Whatever_is_pressed_nothing_fails_and_both_records_stay_equal()
    {
        using (var first = Start())
        {
            first.March();
            // This must come after March, which brings the player and his record into being, and
            // before the second start, which loads it.
            first.Backend.Change(Enrich);
        }
        using var game = Start();
        game.March();
        for (var presses = 0; presses < 150 && !game.World.QuitRequested; presses++)
        {
            PressSomething(game);
            // Waits 0, 0.3 or 0.6 seconds, which Run.Play turns into 1, 18 or 36 frames, so the
            // next press can also fall into an animation.
            game.Play(dice.Next(3) * 0.3);
            // During a purchase, the store's question opens while the game waits.
            game.PlayUntil(() => !WebLoading.activated || PopupMsg.activated || game.World.QuitRequested, Tell());
        }
        // The presses may have ended the game or led out of it, and then there is no loaded record
        // to compare.
        if (Client.AllReady) CompareRecords(game);
        Assert.True(game.TakeErrors() is [], $"{Tell()}\n{game.Log}");
    }

    void PressSomething(Run game)
    {
        // Of 40 numbers, 0 means an absence, 1 to 4 the back key, and the other 35 a press on the
        // screen.
        switch (dice.Next(40))
        {
            case 0:
                Note("away");
                game.World.TellBackground(isHidden: true);
                // The clock jumps by up to 999 minutes while the game is hidden, so it meets the
                // lost time only when it is shown again.
                game.World.Clock.UtcNow += TimeSpan.FromMinutes(dice.Next(1000));
                game.World.TellBackground(isHidden: false);
                break;
            case < 5:
                Note("back");
                game.World.Input.PressBack();
                break;
            default:
                // There is no screen while the game ends.
                var top = PopupMsg.activated ? PopupMsg.In.Object : UICanvas.main?.GetLastOpened()?.Object;
                // An open popup goes before the last opened screen. With neither, the list is
                // empty and the turn passes without a press.
                var controls = top?.FindAllDown<Control>().Where(c => c.CanUse).ToArray() ?? [];
                dice.Shuffle(controls);
                // The order is shuffled, and the first control that takes the click ends the turn;
                // covered ones are passed over.
                foreach (var control in controls)
                    if (TryPress(game, control)) break;
                break;
        }
    }

    bool TryPress(Run game, Control control)
    {
        var name = control.Object.FindDown<Label>()?.Text ?? control.Object.Name;
        try { game.World.Input.Click(control); }
        // Something lies over it.
        catch (InvalidOperationException) { return false; }
        Note($"{UICanvas.main?.GetLastOpened()?.uiName}: {name}");
        return true;
    }

    void Note(string press)
    {
        last.Enqueue(press);
        if (last.Count > 10) last.Dequeue();
    }

    string Tell() => $"After {string.Join(", ", last)}";

    void CompareRecords(Run game)
    {
        List<string> differences = [];
        // The two sides agree only once both queues are flushed and the answers are in, so up to
        // 30 rounds of 0.1 seconds are allowed, and the first without a difference is enough.
        for (var tries = 0; tries < 30; tries++)
        {
            TAssetMan.In.Flush(sync: false);
            ServerMan.In.Flush();
            game.Play(0.1);
            differences = Mirror.FindDifferences(UserDataMan.data, game.Backend.ReadRecord(), TimeSvr.NowJs);
            if (differences.Count == 0) return;
        }
        Assert.Fail($"{Tell()}\n{string.Join('\n', differences)}");
    }

    /// <summary>
    /// Gives high stages and plenty of every listed currency, weapon and stage box, so that few
    /// presses are turned down for want of means.
    /// </summary>
    static void Enrich(UserDataCore record)
    {
        record.stageInfo.UpdateTeamRank(1500);
        foreach (var theme in Themes.Db.data.Keys) record.stageInfo.maxStages[theme] = 300;
        foreach (var kind in new[] { AssetKind.jewel, AssetKind.skullCoin, AssetKind.samReserve }) record.asset.Set(kind, 20_000);
        foreach (var kind in new[] { BigsetKind.essence, BigsetKind.stone, BigsetKind.stoneCw, BigsetKind.hellCoin, BigsetKind.teamCoin })
            record.bigset.Set(kind, 1_000_000);
        foreach (var weapon in Weapon.Db.data.Keys) record.weapons.AddWeapon(weapon, 50);
        foreach (var box in ItemBox.Db.data.Keys.Where(ItemBox.IsStageBox)) record.boxes.Set(box, 20);
    }
}
