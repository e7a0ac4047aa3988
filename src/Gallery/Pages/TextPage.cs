/*
 * Tries out text on one sheet: the theme's sizes, tags and contours, and boxes of equal size in
 * which texts wrap, are cut, shrink, align or type themselves. Build lists the samples, Boxed
 * gives each its titled panel, and Typist supplies the one that moves.
 */
using LanternMarch.UI;
using static LanternMarch.Gallery.Sheet;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Gallery;

/// <summary>How texts look, break and fit.</summary>
static class TextPage
{
    /// <summary>
    /// Mixes English and Korean, so that line breaks are tried in both scripts. Two boxes use it
    /// twice over, to have more text than fits.
    /// </summary>
    const string Long =
        "The lantern bearer leads a procession of hunters through five hells. 등불을 든 이가 사냥꾼의 행렬을 이끌고 다섯 지옥을 지난다.";

    /// <summary>
    /// In the tag sample, "5 &lt; 6" holds a bare sign that opens no tag and has to stay visible.
    /// </summary>
    [Page("text")]
    internal static void Build() => Show("글 Text",
        Section("Sizes",
            Label("40 달빛", Theme.Moment), Label("32 야시장", Theme.ScreenTitle), Label("28 무기고", Theme.PopupTitle),
            Label("24 Name", Theme.Name), Label("22 Heading", Theme.Heading), Label("20 Button", Theme.Button),
            Label("18 12,840", Theme.Number), Label("16 Text", Theme.Text), Label("16 Body", Theme.Body), Label("14 Small", Theme.Small)),
        Section("Tags and contours",
            Label("Earn <color=#FFD27A>1,250</color> souls, <size=28>big</size> and <b>bold</b>, 5 < 6", Theme.Body),
            Label("1,284", Theme.PopupTitle.Inked(3)), Label("312", Theme.Button.Inked()), Label("회피", Theme.Name.In(Theme.Ice).Inked(3))),
        Row(gap: 24).With(
            Boxed("Wraps", Label(Long, Theme.Body)),
            Boxed("Is cut", Part<Label>(l => (l.Style, l.Text, l.Cut) = (Theme.Body, Long + " " + Long, true))),
            Boxed("Shrinks", Part<Label>(l => (l.Style, l.Text, l.SmallestSize) = (Theme.Body, Long + " " + Long, 14))),
            Boxed("Empty", Label("", Theme.Body))),
        Row(gap: 24).With(
            Boxed("One line", Label("한 줄에 다 들어가지 않는 아주 긴 이름", Theme.Name).OneLine(smallest: 16)),
            Boxed("Middle", Label("가운데\nin the middle", Theme.Body).Aligned(Align.Centre)),
            Boxed("Lower right", Label("아래 오른쪽\nlower right", Theme.Body).Aligned(Align.BottomRight)),
            Boxed("Typed", Part<Typist>())));

    /// <summary>
    /// A margin of 16 on each side leaves 248 by 100 for the text. It takes any Component, so
    /// Typist fits in as well as a label.
    /// </summary>
    static Column Boxed(string title, Component text) =>
        Column(gap: 8).With(Label(title, Theme.Text.In(Theme.Lantern)), Kit.Panel().Size(280, 132).With(text.Fill(16)));

    sealed class Typist : Component
    {
        /// <summary>
        /// The label is made here, on Typist's own object, so it takes the place that Boxed gives
        /// to that object. The easing reaches 1 at half the run, 1.5 of 3, and stays there.
        /// </summary>
        protected override void Awake()
        {
            var label = Object.Add<Label>(l => l.Style = Theme.Body);
            // The whole text stands for half of the time, before it begins again.
            label.TypeText("<color=#8FD3E8>달빛사냥</color>: 보스 같이 잡을 사람? Anyone for the boss?", 3).Ease(t => Math.Min(1, t * 2)).Loop();
        }
    }
}
