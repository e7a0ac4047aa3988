using System.Numerics;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch;

/// <summary>The story of how it all began, in four pictures.</summary>
public sealed class IntroAnim : Component
{
    const float SecondsEach = 5.5f;

    /// <summary>The part of its time in which a picture fades in.</summary>
    const float FadeShare = 0.15f;

    readonly List<(Opacity Light, SceneObject Layers, Label Words)> pictures = [];

    Image lastEmber;
    Timeline render;

    /// <summary>Raised at the end of the story.</summary>
    public event Action? close;

    protected override void Build()
    {
        this.Fill().With(
            Picture(1, Say("One night the lanterns went out, one by one. The dead could no longer find their way.",
                "어느 밤, 이승의 등불이 하나둘 꺼졌습니다. 망자들은 길을 잃었습니다."), "sky", "last_ember", "frame"),
            Picture(2, Say("The lantern bearer took the last ember and walked down.", "등불지기는 마지막 불씨를 들고 아래로 내려갔습니다."), "sky"),
            Picture(3, Say("Those who had business down there came along.", "그 아래에 볼일이 있던 이들이 따라나섰습니다."), "sky"),
            Picture(4, Say("So they march, and fetch the light back, soul by soul.", "그렇게 행군하며, 영혼을 하나씩 거두어 빛을 되찾습니다."), "sky"));
        render = Object.Add<Timeline>();
        render.Enabled = false;
        render.Add("event_01", SecondsEach * pictures.Count, share => Pose(share * pictures.Count)).At(1, () => close?.Invoke());
    }

    public void Init() => render.Enabled = true;

    Component Picture(int number, string words, params ReadOnlySpan<string> layers)
    {
        var (sheet, picture) = (Area().Fill(), Area().Fill());
        foreach (var layer in layers)
        {
            var image = Parts.Picture(World.Current.Content.Sprites.Find($"intro_{number}/{layer}"));
            picture.With(image);
            if (layer == "last_ember") lastEmber = image;
        }
        var caption = Label(words, Theme.Name.Inked()).At(Align.Bottom, 0, 36);
        pictures.Add((sheet.Object.Add<Opacity>(), picture.Object, caption));
        return sheet.With(picture, caption);
    }

    /// <summary>
    /// Each picture fades in over the one before, and slowly grows; its words fade out before the next. In the first, the last ember in the
    /// lantern goes out.
    /// </summary>
    void Pose(float time)
    {
        for (var i = 0; i < pictures.Count; i++)
        {
            pictures[i].Light.Value = Math.Clamp((time - i) / FadeShare, 0, 1);
            pictures[i].Words.SetAlpha(Math.Clamp((i + 1 - time) / FadeShare, 0, 1));
            pictures[i].Layers.LocalScale = new Vector3(1 + 0.04f * Math.Clamp(time - i, 0, 1 + FadeShare));
        }
        lastEmber.SetAlpha(Math.Clamp((0.8f - time) / 0.3f, 0, 1));
    }
}
