using LanternMarch.UI;

namespace LanternMarch;

/// <summary>What differs from platform to platform. Here its alerts are the game's own dialogs.</summary>
public abstract class Native : ILoggable
{
    public const int SYSLANG_CONFIRM = 1110, SYSLANG_CANCEL = 1120, SYSLANG_YES = 1150, SYSLANG_NO = 1160;

    static readonly WorldLocal<Native> instance = new(static () => new NativeVakt());

    public static Native In => instance.Value;

    public enum Kind { android = 0, ios = 1 }

    public static Kind kind => Kind.android;
    public static bool isAndroidDevice => kind == Kind.android;
    public static bool isIOSDevice => kind == Kind.ios;

    public static string applicationId => AppSettings.In.applicationIdentifier;

    public virtual string LogPrefix() => Dbg.Prefix(GetType().Name);

    public virtual void HandleOnAppInit() { }

    /// <summary>Opens the game's page in the store.</summary>
    public virtual void OpenStoreLink() => Device.Current.OpenAddress("market://details?id=" + applicationId);

    public abstract void ShareURL(string shareMsg, string shareUrl);
    public abstract void Alert(string title, string content, string button, Action? onClick);
    public abstract void Dialog(string title, string content, Action<int>? onComplete, params string[] buttons);

    public void AlertConfirm(string title, string content, Action? onComplete) =>
        Alert(title, content, StringTools.ToLangSys(SYSLANG_CONFIRM), onComplete);

    /// <summary>The yes is the first button here, but as in every question the no is highlighted.</summary>
    public void DialogConfirmCancel(string title, string content, Action? onConfirm, Action? onCancel) => PopupMsg.In.Open(
        PopupMsg.Set(title, content, idx => (idx == 0 ? onConfirm : onCancel)?.Invoke(),
            StringTools.ToLangSys(SYSLANG_CONFIRM), StringTools.ToLangSys(SYSLANG_CANCEL)) with { isModal = false, lit = 1 });

    /// <summary>A value for each platform.</summary>
    public record Val<T>(T aos, T ios)
    {
        public T Get() => isAndroidDevice ? aos : ios;
    }

    public sealed record Str(string aos, string ios) : Val<string>(aos, ios);
}

sealed class NativeVakt : Native
{
    /// <summary>Only logs, as a desktop has no sharing.</summary>
    public override void ShareURL(string shareMsg, string shareUrl) => this.L("ShareURL - {0}\n{1}", shareMsg, shareUrl);

    public override void Alert(string title, string content, string button, Action? onClick) =>
        PopupMsg.DialogOne(title, content, button, onClick);

    public override void Dialog(string title, string content, Action<int>? onComplete, params string[] buttons) =>
        PopupMsg.Dialog(title, content, onComplete, buttons);
}
