using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>Chooses the place of each fight, and the music that belongs to it.</summary>
public sealed class BackgroundGenerator : MonoSingleton<BackgroundGenerator>
{
    /// <summary>Drawn a stage ahead, so that its pictures are there in time.</summary>
    (Place place, PlaceVariant look)? next;

    /// <summary>A look of that hell.</summary>
    public void GenerateBackground(SceneObject holder, string stageTheme)
    {
        if (!Enum.TryParse<THEME_TYPE>(stageTheme, ignoreCase: true, out var hell))
        {
            LogEx.W(Log.to, "알수없는 스테이지 테마 {0}", stageTheme);
            return;
        }
        var place = Place.Get(hell.ToString());
        var look = next is { } drawn && drawn.place == place ? drawn.look : place.DrawLook();
        var scenery = Show(holder, place, SoundId.March, look);
        next = (place, place.DrawLook());
        scenery.Expect(place, next.Value.look);
    }

    /// <summary>Chooses the look of the first fight while there is time to load its pictures, and returns them.</summary>
    internal List<Sprite> Prepare(string stageTheme)
    {
        var place = Place.Get(stageTheme);
        next = (place, place.DrawLook());
        return Scenery.PicturesOf(place, next.Value.look);
    }

    public void GenerateBackgroundPVP(SceneObject holder) => Show(holder, Place.Get("duel"), SoundId.Duel);
    public void GenerateBackgroundDun(SceneObject holder) => Show(holder, Place.Get("dungeon"), SoundId.Dungeon);

    static Scenery Show(SceneObject holder, Place place, int music, PlaceVariant? look = null)
    {
        SoundMan.In.PlayBgmFadeInOut(music);
        var scenery = Scenery.Make(place, look ?? place.Variants[0], Battle.Main.CamController?.UsualHeight ?? 0);
        scenery.Object.SetParent(holder);
        return scenery;
    }
}
