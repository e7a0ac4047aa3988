/*
 * Prepares the hunters' page for the tests that derive from this class. The constructor makes the
 * player rich in a short first game, starts a second game on the same backend, opens the page and
 * presses the Knight's face. Tests then press by text or by component and read the outcome from
 * the static record. They may end by restarting the game and comparing records. The backend
 * outlives each game, so it is disposed last.
 */
using LanternMarch.Network;
using LanternMarch.Playthrough;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.Services.Tests;

/// <summary>The hunters' page, pressed as a player presses it who has come far.</summary>
public abstract class HuntersPageTest : IDisposable
{
    protected const string Knight = "darkKnight";

    readonly EmbeddedBackend backend = EmbeddedBackend.Open(folder: null, seed: 1);
    private protected PlayedGame game;

    protected HuntersPageTest()
    {
        // The riches are written in a game that ends before the tested one begins, so the second
        // game has to get them back through the shared backend.
        using (var first = new PlayedGame(backend)) first.Change(MakeRich);
        game = new(backend);
        game.Begin();
        _ = new SceneObject("Camera").Add<Camera>();
        UICanvas.Make();
        UIID.Pan_Hunters.Open();
        Press(Face(Knight));
    }

    protected static UserDataCore Record => UserDataMan.data;

    /// <summary>
    /// Relies on the page listing its faces in the order of CollectAllHunters with the bearer
    /// included. An unknown hunter gives index -1, which makes the lookup throw.
    /// </summary>
    protected static HunterFace Face(string hunter) =>
        UICanvas.main!.Object.FindAllDown<HunterFace>()[Hunters.CollectAllHunters(combatOnly: false).IndexOf(hunter)];

    protected void Press(string text) => Press(() => game.World.Input.Click(text));
    protected void Press(Component on) => Press(() => game.World.Input.Click(on));

    void Press(Action click)
    {
        // The first pause lets the previous step settle before the click, the second lets the
        // click take effect before anything is asserted.
        game.Play(0.3);
        click();
        game.Play(0.3);
    }

    /// <summary>All of it is there when the player comes back.</summary>
    protected void RestartAndCompare()
    {
        // Both are read before the game is disposed, because Record goes through a static that the
        // next game fills anew. Starting at the same time keeps the passing of time out of the
        // comparison.
        var (left, now) = (Record, game.World.Clock.UtcNow);
        game.Dispose();
        game = new(backend, now);
        Assert.Empty(Mirror.FindDifferences(left, Record, TimeSvr.NowJs));
    }

    static void MakeRich(UserDataCore record)
    {
        (record.asset.jewel, record.bigset.essence, record.bigset.stone, record.bigset.stoneCw) = (9000, 9000, 90_000, 9000);
        foreach (var weapon in Weapon.GetWeaponsHunters(Knight)) record.weapons.AddWeapon(weapon, 200);
        record.weapons.AddWeapon("AS0603", 200);
        record.stageInfo.UpdateMaxStage("dosan", 700);
        record.stageInfo.UpdateTeamRank(700);
    }

    public void Dispose()
    {
        game.Dispose();
        backend.Dispose();
    }
}
