/*
 * Answers questions about the machine from three sources: Sdl for battery, clipboard and graphics
 * limits, the .NET runtime for system and processor, and the window for its picture and textures.
 * Nothing is kept here, so each read asks again.
 */
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace LanternMarch.Desktop;

/// <summary>The machine that the window stands on.</summary>
sealed class ThisDevice(WorldWindow window) : Device
{
    public override float? BatteryLevel => Sdl.GetBattery().Level;
    public override bool IsCharging => Sdl.GetBattery().IsCharging;
    public override string Clipboard { get => Sdl.Clipboard; set => Sdl.Clipboard = value; }

    public override DeviceFacts Facts
    {
        get
        {
            // The screen's size below is that of the back buffer, the picture being drawn, not of
            // the monitor.
            var (adapter, picture) = (GraphicsAdapter.DefaultAdapter, window.GraphicsDevice.PresentationParameters);
            var (maker, largestTexture) = Sdl.GetGraphics();
            // For Memory, the shift by 20 turns bytes into mebibytes: 8,589,934,592 becomes 8192.
            return new()
            {
                Model = RuntimeInformation.RuntimeIdentifier,
                Name = Environment.MachineName,
                Kind = "Desktop",
                System = RuntimeInformation.OSDescription,
                Memory = GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20,
                Processors = Environment.ProcessorCount,
                Processor = RuntimeInformation.ProcessArchitecture.ToString(),
                ScreenWidth = picture.BackBufferWidth,
                ScreenHeight = picture.BackBufferHeight,
                DotsPerInch = Sdl.DotsPerInch,
                IsFullScreen = picture.IsFullScreen,
                GraphicsCard = adapter.Description ?? "",
                GraphicsMaker = maker,
                LargestTexture = largestTexture,
                TextureMemory = window.TextureMemory,
            };
        }
    }

    /// <summary>
    /// Only notes the path: the window writes the file at the end of a later Draw, and a second
    /// call before that replaces the first.
    /// </summary>
    public override void SavePicture(string path) => window.SavePicture(path);
    public override void OpenAddress(string url) => Sdl.OpenAddress(url);
}
