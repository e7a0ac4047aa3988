/*
 * Checks that gifts opened after the last copy of the saved game can be opened again when the game
 * has to go back to that copy. Three starts share one folder: the first receives a letter, the
 * second opens it, and the third finds a damaged database.
 */
using LanternMarch.Tables;

namespace LanternMarch.Services.Tests;

public sealed class CopyTests : StartTest
{
    [Fact]
    public void Letters_that_the_copy_has_not_seen_opened_can_be_opened_again()
    {
        using (var game = Start())
        {
            LogIn(game);
            Client.In.ClaimGift(Gift.Kind.firstEvent, MsgTemplate.FIRST_LOGIN);
            game.PlayUntil(MailMan.In.SyncIfNeeded, "a letter");
            game.PlayUntil(MailMan.In.HasClaimableLetter, "what is in it");
        }
        // Taken between the two starts, so it holds the letter unopened.
        File.Copy(PathOf("saved.db"), PathOf("older"));
        using (var game = Start())
        {
            LogIn(game);
            MailMan.In.ReceiveAll();
            game.Play(0.5);
            Assert.False(MailMan.In.HasClaimableLetter());
        }
        // The state from before the opening becomes the copy that the third start falls back on.
        File.Move(PathOf("older"), PathOf("saved.db.copy"), overwrite: true);
        File.WriteAllText(PathOf("saved.db"), "damaged");
        using var next = Start();
        LogIn(next);
        MailMan.In.SyncIfNeeded();
        next.Play(0.5);
        Assert.True(MailMan.In.HasClaimableLetter());

        static void LogIn(Run game)
        {
            game.PlayUntil(() => Client.AllReady, "his record");
            MailMan.In.Init();
        }
    }
}
