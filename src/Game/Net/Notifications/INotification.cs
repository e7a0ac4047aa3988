namespace LanternMarch;

/// <summary>The device's notifications, for a player who is not in the game.</summary>
public interface INotification
{
    /// <summary>onRuntime gets the texts of notifications that arrive while the game runs.</summary>
    void Init(Action<string> onRuntime);

    /// <summary>The text of the notification that started the game; empty if the player started it himself.</summary>
    string GetNotificationOnLaunch();

    void RequestPermission(Action<NotificationMan.PermissionStatus> onRes);
    void CheckPermission(Action<NotificationMan.PermissionStatus> onRes);
    void RegisterRemoteNotification(Action<string> onRes);
    void Schedule(NotificationMan.Info info);
    void SetBadgeNumber(int number);
    void CancelAll();
}

/// <summary>For devices without notifications, which is all of them so far.</summary>
public sealed class NotificationEmpty : INotification
{
    public void Init(Action<string> onRuntime) { }
    public string GetNotificationOnLaunch() => "";
    public void RequestPermission(Action<NotificationMan.PermissionStatus> onRes) => onRes(NotificationMan.PermissionStatus.Authorized);
    public void CheckPermission(Action<NotificationMan.PermissionStatus> onRes) => onRes(NotificationMan.PermissionStatus.Authorized);
    public void RegisterRemoteNotification(Action<string> onRes) => onRes("");
    public void Schedule(NotificationMan.Info info) { }
    public void SetBadgeNumber(int number) { }
    public void CancelAll() { }
}
