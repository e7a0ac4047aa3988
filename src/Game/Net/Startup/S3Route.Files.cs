/*
 * Builds the addresses of the service's files and fetches the configuration among them. MakeS3Info
 * turns a region into bucket and host, MakeS3Url joins them, and the addresses of the
 * configuration and the asset bundles extend that base. DownloadS3Data requests the configuration
 * and reports every outcome through one callback.
 */
using System.Globalization;
using System.Text.Json;

namespace LanternMarch.Network;

// Where the service keeps its files. Host and bucket are settings of the device: the game brings none.
public sealed partial class S3Route
{
    static readonly Native.Str fileName = new("aos", "ios");

    public enum Region { None = 0, Seoul = 1 }

    /// <summary>Fetches the configuration. Answers with null if that fails or it can't be read.</summary>
    public static void DownloadS3Data(Region s3Region, Action<S3Route?> onRes, ILoggable loggable)
    {
        ResourceLoader.In.RequestWebStr(MakeS3ConfigUrl(s3Region, addTimestamp: false), json => onRes(Read(json)), error =>
        {
            loggable.L("DownloadS3Route: failed! - msg : {0}", error);
            onRes(null);
        });

        S3Route? Read(string json)
        {
            try
            {
                // The constructor also throws a JsonException for a JSON null and for an entry
                // whose version can't be parsed, so those end as null here too.
                if (json != "") return new S3Route(json);
                loggable.L("DownloadS3Route: failed! - s3Config empty");
            }
            catch (JsonException e) { loggable.L("Decoding s3config failed! - {0}", e.Message); }
            return null;
        }
    }

    /// <summary>
    /// Any zone with "asia" in it, in either case, gives Seoul; null or another zone gives the
    /// default.
    /// </summary>
    public static Region SelectS3RegionByZone(string? zoneName, Region defaultVal) =>
        zoneName?.Contains("asia", StringComparison.OrdinalIgnoreCase) == true ? Region.Seoul : defaultVal;

    public static void MakeS3Info(Region region, out string? bucketName, out string? regionCode)
    {
        (bucketName, regionCode) = (null, null);
        // For any other region, None included, both results stay null, and MakeS3Url would join
        // them as empty parts without complaint.
        if (region != Region.Seoul)
        {
            Log.Svr.E("Not supported S3 Region! - {0}", region);
            return;
        }
        bucketName = Settings.Current.GetText("files.bucket", "game");
        regionCode = Settings.Current.GetText("files.host", "files.invalid");
    }

    /// <summary>
    /// The bucket is the first part of the path, not of the host name. The closing slash matters,
    /// as callers append file names directly.
    /// </summary>
    public static string MakeS3Url(string? regionCode, string? bucketName) => $"https://{regionCode}/{bucketName}/";

    public static string MakeS3Url(Region region)
    {
        MakeS3Info(region, out var bucketName, out var regionCode);
        return MakeS3Url(regionCode, bucketName);
    }

    /// <summary>
    /// With the timestamp, the address changes every second: ?t= and fourteen digits, from year to
    /// second. The invariant culture keeps a device's own calendar out of them.
    /// </summary>
    public static string MakeS3ConfigUrl(Region region, bool addTimestamp) => MakeS3Url(region) + fileName.Get()
        + (addTimestamp ? Time.LocalNow.ToString("'?t='yyyyMMddHHmmss", CultureInfo.InvariantCulture) : "");

    public static string MakeAssetBundleUrl(Region s3Region, string assetbundleVer) =>
        $"{MakeS3Url(s3Region)}assetbundles/{assetbundleVer}/";
}
