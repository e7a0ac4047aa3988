/*
 * Checks which picture DynamicResourceManager returns for a key and what it logs if there is none.
 * One test writes a small content folder through SpriteIndex and opens a World on it, so that each
 * lookup has a known answer. The other uses the default World with the client tables loaded.
 */
using System.Numerics;

namespace LanternMarch.Tests;

public class DynamicResourceManagerTests
{
    [Fact]
    public void Pictures_come_from_their_familys_atlas_and_a_missing_one_is_logged()
    {
        var folder = Directory.CreateTempSubdirectory("content");
        var page = new TexturePage(0, "all.page", 8, 8);
        var sprite = new Sprite
        {
            Name = "one", Page = page, Source = new PixelRect(0, 0, 8, 8), Size = Vector2.One, TrimSize = Vector2.One, Pivot = Vector2.Zero,
        };
        // Both atlases hold the same sprite under different keys: the number 1 must become
        // "weapon_transcend_1" in one and "1st" in the other.
        SpriteAtlas[] atlases =
        [
            new("weaponSlot", new Dictionary<string, Sprite> { ["weapon_transcend_1"] = sprite }),
            new("pvp", new Dictionary<string, Sprite> { ["1st"] = sprite }),
        ];
        SpriteIndex.Write(new SpriteLibrary([page], [sprite], atlases, []), folder.CreateSubdirectory("pictures").FullName);
        using var world = new World(content: new ContentFolder(folder.FullName));
        List<string> log = [];
        world.Journal.Written += record => log.Add(record.Text);

        Assert.Equal("one", DynamicResourceManager.GetWeaponCwFxSprite(1)!.Name);
        Assert.Equal("one", DynamicResourceManager.GetPvpRankingSt(1)!.Name);
        // A rank without a picture is no error: the result is null and the log stays empty.
        Assert.Null(DynamicResourceManager.GetPvpRankingSt(4));
        Assert.Empty(log);

        Assert.Null(DynamicResourceManager.GetWeaponCwFxSprite(3));
        Assert.Null(DynamicResourceManager.GetShopIcons("jewel_01"));
        Assert.Equal(["UnAcceptable cw Lv - 3", "이미지 파일명 에러 jewel_01"], log);
        folder.Delete(recursive: true);
    }

    [Fact]
    public void A_weapon_s_texture_holds_that_weapon_alone()
    {
        using var world = new World();
        Tables.TableMan.Load(Tables.RefKind.Client);
        var sprite = DynamicResourceManager.GetWeaponImage("DK0100")!;
        var texture = Assert.IsType<LivePage>(DynamicResourceManager.GetWeaponTexture(Tables.Weapon.Db.data["DK0100"].spriteName));
        // The texture has the size of the sprite's own rectangle, not of the page it was cut from.
        Assert.Equal((sprite.Source.Width, sprite.Source.Height), (texture.Width, texture.Height));
        // Four bytes make a pixel and the last is its alpha, so one opaque pixel shows that the
        // texture is not blank.
        Assert.Contains(texture.Pixels.Chunk(4), pixel => pixel[3] == 255);
        Assert.Null(DynamicResourceManager.GetWeaponTexture("nothing"));
    }
}
