namespace LanternMarch;

public static partial class Ads
{
    public interface IAdsHandler
    {
        void Init();
        bool IsReady(Kind kind);

        /// <summary>Calls back once the player has earned the reward. The reason is for the log.</summary>
        void Show(Kind kind, Action onSucceeded, string? reason);
    }
}
