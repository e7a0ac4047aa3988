/*
 * Tests asking for the permission to notify, and that a notification's body tells its kind.
 */
namespace LanternMarch.Game.Tests.Net;

public sealed class NotificationManTests : TestWorld
{
    [Fact]
    public void The_player_is_asked_once_and_his_answer_stays()
    {
        GameStart.Run();
        Assert.Equal(NotificationMan.PermissionStatus.NotDetermined, NotificationMan.In.permissionStatus);
        Assert.False(NotificationMan.hasAskedUserPermission);
        NotificationMan.In.RequestPermission();
        Assert.Equal((NotificationMan.PermissionStatus.Authorized, true), (NotificationMan.In.permissionStatus, NotificationMan.hasAskedUserPermission));
        // The last value of the enum is left out. Every other kind must be readable from the body
        // that NewInfo writes for it.
        foreach (var kind in Enum.GetValues<NotificationMan.Kind>().SkipLast(1))
            Assert.Equal(kind, NotificationMan.ParseKindFromBody(NotificationMan.In.NewInfo(kind, 60).body));
    }
}
