using LanternMarch.UI;

namespace LanternMarch.Services;

/// <summary>Stands in for a social network. Every sign-in succeeds, as somebody new after each start of the game.</summary>
sealed class SocialNetwork : ISocialNetwork
{
    public bool IsInitialized { get; private set; }
    public string? AccessToken { get; private set; }

    public void Init(Action onInitialized, Action<bool> onGameShown) => World.Current.Post(() =>
    {
        IsInitialized = true;
        onInitialized();
    });

    public void Activate() { }

    /// <summary>Says first that nobody real is asked, or it would look like a sign-in without a password.</summary>
    public void SignIn(IReadOnlyList<string> permissions, Action onRes) => World.Current.Post(() => PopupMsg.Notice(
        Kit.Say(
            "This is a rehearsal. There is no real Facebook behind it, nobody asks for a password, and nothing leaves this computer.",
            "연습용 연결입니다. 실제 Facebook에 접속하지 않으니 비밀번호도 묻지 않고, 이 컴퓨터 밖으로 나가는 정보도 없습니다."),
        () =>
        {
            AccessToken ??= $"{Guid.NewGuid():N}";
            onRes();
        }));

    public void SignOut() => AccessToken = null;
}
