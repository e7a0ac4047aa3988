using LanternMarch.Network;
using LanternMarch.Network.Packet;

namespace LanternMarch.Services.Tests;

public class PacketTests
{
    [Fact]
    public void Every_kind_of_request_can_be_written_and_read()
    {
        Assert.Equal(33, PacketDef.Init().Count);
        PacketDef.WarmUp();
    }

    [Fact]
    public void What_a_request_has_nothing_to_say_about_stays_out()
    {
        Assert.Equal("""{"soul":{"v":0,"u":0},"stage":3}""", Write(new StageClearReq { stage = 3 }));
        Assert.Equal("""{"product":"a","buy":"soul","rtype":"ts"}""", Write(new BuyStuffReq { product = "a", buy = BuyKind.soul, rtype = ShopRecType.ts }));
        Assert.Equal("""{"dosan":["witch"]}""", Write(new TeamPresetReq { theme = "dosan", hunters = ["witch"] }.MakeDic()));
        Assert.Equal("""{"pvp":{"weapons":["DK0100"]}}""", Write(new WeaponPresetSaveReq { key = "pvp", alias = "", weapons = ["DK0100"] }.MakeDic()));
        Assert.Equal(new() { ["a"] = new Plus(-3) }, new ConsumeTAssetReq { tasset = new() { ["a"] = 3, ["b"] = 0, ["c"] = -2 } }.MakeDic());
    }

    static string Write(object packet) => System.Text.Json.JsonSerializer.Serialize(packet, packet.GetType(), PacketJson.options);
}
