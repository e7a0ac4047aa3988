using System.Globalization;
using LanternMarch.Desktop;
using Microsoft.Xna.Framework;

namespace LanternMarch.Gallery;

static class Program
{
    static int Main(string[] args) => Host.Run(() =>
    {
        if (args is ["--pictures", var album, "--size", var size, .. var some]) new Album(album, Window(size), some).Save();
        else if (args is ["--pictures", var folder, .. var names]) new Album(folder, Album.UsualWindow, names).Save();
        else if (args is ["--film", var reel, var kind, var speed, var from, var to, var every, .. var hunters])
            Film.Save(reel, kind, Number(speed), Number(from), Number(to), Number(every), hunters);
        else if (args is ["--page", var one, var target, var moment]) Showcase.Save(one, target, Number(moment));
        else Host.Play(Showcase.Open);
    });

    /// <summary>From "1920x1080".</summary>
    static Point Window(string size) => size.Split('x') is [var width, var height] ? new((int)Number(width), (int)Number(height)) : Album.UsualWindow;

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
