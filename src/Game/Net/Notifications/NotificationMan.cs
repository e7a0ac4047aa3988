namespace LanternMarch;

/// <summary>Asks for permission to send notifications, and schedules them. The game sends none yet.</summary>
public sealed partial class NotificationMan : SingletonMono<NotificationMan>
{
    public enum PermissionStatus { NotDetermined = 0, Denied = 1, Authorized = 2 }

    const string AskedKey = "ReqPerm_notification";

    public INotification notification { get; } = new NotificationEmpty();
    public PermissionStatus permissionStatus { get; private set; }

    /// <summary>Always off for now, whatever the player allows.</summary>
    public bool isActivated => false;

    public static bool hasAskedUserPermission
    {
        get => Settings.Current.GetInt(AskedKey) == 1;
        set => Settings.Current.Set(AskedKey, value ? 1 : 0);
    }

    protected override void OnAwake()
    {
        notification.Init(OnRuntimeNotification);
        if (hasAskedUserPermission) notification.CheckPermission(ActivateWithPermission);
    }

    public void ActivateWithPermission(PermissionStatus status)
    {
        permissionStatus = status;
        if (status != PermissionStatus.NotDetermined) hasAskedUserPermission = true;
    }

    public void RequestPermission() => notification.RequestPermission(ActivateWithPermission);

    public void RegisterRemoteNotification(Action<string> onRes)
    {
        if (isActivated) notification.RegisterRemoteNotification(onRes);
    }

    public void OnRuntimeNotification(string content) => UI.ShortMsg.Show(content);

    /// <summary>Cancels all scheduled notifications.</summary>
    public void Clear()
    {
        if (!isActivated) return;
        notification.CancelAll();
        notification.SetBadgeNumber(0);
    }

    /// <summary>Schedules what the device shall show while the player is away.</summary>
    public void RegisterNotifications()
    {
        if (!isActivated) return;
        Clear();
        if (!Client.AllReady) return;
        var infos = MakeNotiInfo();
        foreach (var info in infos.OrderBy(info => info.remainedSec)) notification.Schedule(info);
        notification.SetBadgeNumber(infos.Count);
    }

    /// <summary>The game has nothing to notify of yet.</summary>
    static List<Info> MakeNotiInfo() => [];

    protected override void OnBackground(bool isHidden)
    {
        if (isHidden) RegisterNotifications();
    }

    protected override void OnQuit()
    {
        base.OnQuit();
        RegisterNotifications();
    }
}
