/*
 * Checks that each kind of request has a packet and, but for a known few, a function, and that
 * packets leave out what is empty. Write turns a packet into JSON with the options of PacketJson,
 * so the tests compare the exact text.
 */
using LanternMarch.Network;
using LanternMarch.Network.Packet;

namespace LanternMarch.Services.Tests;

public class PacketTests
{
    [Fact]
    public void Every_kind_of_request_is_registered_and_answered()
    {
        PacketDef.WarmUp();
        // None, Debug and MAX are no requests. A new kind has to be registered, or this comparison
        // fails.
        var kinds = Enum.GetValues<PID>().Except([PID.None, PID.Debug, PID.MAX]);
        Assert.Equal(kinds, PacketDef.Init().Keys.Order());

        // The game answers these itself, with the backend's documents. WeaponEquip is never sent: it travels in WeaponCombo.
        PID[] withoutFunction =
        [
            PID.TeamPreset, PID.WeaponEquip, PID.WeaponPresetSave, PID.PostQuests, PID.ConsumeTAsset, PID.ClaimRanking, PID.ClaimMails,
            PID.UserProfile, PID.QueryTs,
        ];
        // Compares in order, so the list above must follow the order of the enum. A kind without a
        // function "OnCall" plus its name must be in it.
        Assert.Equal(withoutFunction, kinds.Where(kind => !FunctionTable.All.ContainsKey($"OnCall{kind}")));
    }

    [Fact]
    public void What_a_request_has_nothing_to_say_about_stays_out()
    {
        // Empty parts are left out, but the souls are written even at zero.
        Assert.Equal("""{"soul":{"v":0,"u":0},"stage":3}""", Write(new StageClearReq { stage = 3 }));
        Assert.Equal("""{"product":"a","buy":"soul","rtype":"ts"}""", Write(new BuyStuffReq { product = "a", buy = BuyKind.soul, rtype = ShopRecType.ts }));
        Assert.Equal("""{"dosan":["witch"]}""", Write(new TeamPresetReq { theme = "dosan", hunters = ["witch"] }.MakeDic()));
        Assert.Equal("""{"pvp":{"weapons":["DK0100"]}}""", Write(new WeaponPresetSaveReq { key = "pvp", alias = "", weapons = ["DK0100"] }.MakeDic()));
        // What is consumed becomes a negative addition: 3 turns into Plus(-3), while 0 and -2 are
        // dropped.
        Assert.Equal(new() { ["a"] = new Plus(-3) }, new ConsumeTAssetReq { tasset = new() { ["a"] = 3, ["b"] = 0, ["c"] = -2 } }.MakeDic());
    }

    static string Write(object packet) => System.Text.Json.JsonSerializer.Serialize(packet, packet.GetType(), PacketJson.options);
}
