/*
 * Turns a market and a stage into the connection values of one backend project. The base class's
 * Init finds the stage in the loaded configuration and calls SetInfo, which picks the project and
 * hands it to SetConnectInfo to read the device's settings. MakeFirebaseAppOptions packs what was
 * read, so it belongs after Init.
 */
namespace LanternMarch.Network;

/// <summary>
/// A hosted backend's project. Its ids and keys are settings of the device, as backend.LIVE.projectId: the game brings none.
/// </summary>
public sealed class FirebaseConnectSettings : ConnectSettings, ILoggable
{
    public enum FirebaseProject { None = 0, DEV = 1, ALPHA = 2, LIVE = 3 }

    public sealed record AppOptions(string AppId, string ApiKey, string ProjectId, string DatabaseUrl);

    public FirebaseProject firebaseProject { get; private set; }
    public string? projectId { get; private set; }
    public string? appId { get; private set; }
    public string? apiKey { get; private set; }

    /// <summary>Where the functions run.</summary>
    public string? functionRegion { get; private set; }

    public string LogPrefix() => Dbg.Prefix("Svr");

    /// <summary>
    /// Stage.None, and a live stage outside Korea, leave the project and its values as they were:
    /// on a new object, None and null.
    /// </summary>
    public override void SetInfo(Market market, Stage stage)
    {
        if (stage == Stage.live && market != Market.KOREA) this.E("Not supported Market or Stage! - {0}({1}))", market, stage);
        else if (stage != Stage.None) SetConnectInfo(stage switch
        {
            Stage.live => FirebaseProject.LIVE,
            Stage.alpha => FirebaseProject.ALPHA,
            _ => FirebaseProject.DEV,
        });
    }

    public void SetConnectInfo(FirebaseProject project)
    {
        firebaseProject = project;
        var isKnown = project is FirebaseProject.DEV or FirebaseProject.ALPHA or FirebaseProject.LIVE;
        if (!isKnown) this.E("Not supported Firebase Project! - {0}", project);
        // The key holds the names of the enum value and of the property, so ALPHA reads its key
        // from backend.ALPHA.apiKey. Renaming either one makes this look for another setting.
        projectId = Read(nameof(projectId));
        appId = Read(nameof(appId));
        apiKey = Read(nameof(apiKey));
        functionRegion = isKnown ? "asia-northeast1" : null;

        string? Read(string name) => isKnown ? Settings.Current.GetText($"backend.{project}.{name}") : null;
    }

    public override string GetTargetInfo() => $"{base.GetTargetInfo()}, functionRegion: {functionRegion}";

    public AppOptions MakeFirebaseAppOptions() => new(
        appId ?? "", apiKey ?? "", projectId ?? "", $"https://{projectId}.{Settings.Current.GetText("backend.databaseDomain")}/");
}
