using System.Globalization;
using LanternMarch.Desktop;

namespace LanternMarch.Gallery;

static class Program
{
    static int Main(string[] args) => Host.Run(() =>
    {
        if (args is ["--pictures", var folder, .. var names]) new Album(folder, names).Save();
        else if (args is ["--film", var reel, var kind, var speed, var from, var to, var every, .. var hunters])
            Film.Save(reel, kind, Number(speed), Number(from), Number(to), Number(every), hunters);
        else if (args is ["--page", var one, var target, var moment]) Showcase.Save(one, target, Number(moment));
        else Host.Play(Showcase.Open);
    });

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
