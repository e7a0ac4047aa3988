using LanternMarch.Tables;

namespace LanternMarch;

/// <summary>Chooses the place of each fight, and the music that belongs to it.</summary>
public sealed class BackgroundGenerator : MonoSingleton<BackgroundGenerator>
{
    /// <summary>The look drawn for each stage of this hell. It is kept: a stage looks the same when it is tried again.</summary>
    readonly Dictionary<int, PlaceVariant> looks = [];

    Place? hell;

    /// <summary>The look for the next stage that has none, drawn so early that its pictures are loaded in time.</summary>
    PlaceVariant fresh;

    /// <summary>Shows a stage of a hell in its look.</summary>
    public void GenerateBackground(int stage, SceneObject holder, string stageTheme)
    {
        if (!Enum.TryParse<THEME_TYPE>(stageTheme, ignoreCase: true, out var theme))
        {
            LogEx.W(Log.to, "알수없는 스테이지 테마 {0}", stageTheme);
            return;
        }
        var place = Enter(theme.ToString());
        if (!looks.TryGetValue(stage, out var look)) (looks[stage], look, fresh) = (fresh, fresh, place.DrawLook());
        var scenery = Show(holder, place, SoundId.March, look);
        scenery.Stage = stage;
        scenery.Expect(place, looks.GetValueOrDefault(stage + 1, fresh));
    }

    Place Enter(string name)
    {
        if (hell?.Name == name) return hell;
        looks.Clear();
        hell = Place.Get(name);
        fresh = hell.DrawLook();
        return hell;
    }

    /// <summary>Chooses the look of the first fight while there is time to load its pictures, and returns them.</summary>
    internal List<Sprite> Prepare(string stageTheme)
    {
        var place = Enter(stageTheme);
        return Scenery.PicturesOf(place, fresh);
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
