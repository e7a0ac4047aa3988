/*
 * Holds the fixed vocabulary shared with the SDK, as enums grouped by subject, with those for one
 * system nested in Android and iOS. PropertyBuilder casts several of them to int, so there the
 * numbers are what counts and must not shift when members are added or dropped.
 */
namespace LanternMarch.ZorbePlus.Vakt;

/// <summary>The words and numbers that the publisher's SDK agreed on with its games.</summary>
public static partial class Constants
{
    /// <summary>The object that the SDK sends its messages to.</summary>
    public const string ZORBEPLUS_OBJECT = "ZorbePlus";

    public enum TargetServer { None = 0, QUON_QA = 3, QUON_LIVE = 4 }

    public enum LogLevel { DEBUG = 0, ERROR = 1 }

    /// <summary>
    /// KAKAO is 0, so 0 is a real choice here and not an unset value.
    /// PropertyBuilder.ExternalPlatformCode doesn't write NONE as -1 but takes the whole key out.
    /// </summary>
    public enum PlatformCode { NONE = -1, KAKAO = 0, T_GAME_CENTER = 1, DAUM = 2, NAVER = 3, BAND = 4 }

    // These are sent by their names.
    public enum DeviceCd { IPHONE, IPAD, ANDROID, WEB, WP, WINDOWS, WINPC }

    public enum PlatformCd { IPHONE, IPAD, ANDROID, WEB, WP, WINDOWS }

    public enum LocalCd { KOR, JPN, CHN, GLOBAL }

    public enum Locale { KR, EN, JP }

    public enum ServiceProvider { facebook, google, naver, kakao, zorbeplus, bbm, gamecenter }

    public enum SnsCd
    {
        TWT, FB, GOOGLE, WEIBO, KAIXIN, ZORBE, RENREN, CONTACT, KAKAO, SHARE, GOLFZON, DAUM, NAVER, CASHSLIDE, ITEMBAY, BAND, MOBIRIX,
        GMARKET, BEATMUSIC, OKCASHBACK, TMONEY,
    }

    public static class Android
    {
        public enum Market
        {
            /// <summary>
            /// The number is what PropertyBuilder.AndroidMarket stores, so ONESTORE has to stay 5
            /// whatever happens to the members before it.
            /// </summary>
            GOOGLEPLAY = 0, TSTORE_deprecate = 1, OLLEHMARKET_deprecate = 2, OZSTORE_deprecate = 3, NSTORE_deprecate = 4, ONESTORE = 5,
        }

        public enum ScreenOrientation { LANDSCAPE = 0, PORTRAIT = 1, SENSOR_LANDSCAPE = 2 }

        public enum Permission
        {
            READ_CALENDAR, WRITE_CALENDAR, CAMERA, READ_CONTACTS, WRITE_CONTACTS, GET_ACCOUNTS, ACCESS_FINE_LOCATION,
            ACCESS_COARSE_LOCATION, RECORD_AUDIO, READ_PHONE_STATE, CALL_PHONE, READ_CALL_LOG, WRITE_CALL_LOG, ADD_VOICEMAIL, USE_SIP,
            PROCESS_OUTGOING_CALLS, BODY_SENSORS, SEND_SMS, RECEIVE_SMS, READ_SMS, RECEIVE_WAP_PUSH, RECEIVE_MMS, READ_EXTERNAL_STORAGE,
            WRITE_EXTERNAL_STORAGE,
        }
    }

    public static class iOS
    {
        /// <summary>
        /// Powers of two, so that orientations can be combined: both landscapes are 4 + 8 = 12, and
        /// ALL is 1 + 2 + 4 + 8 = 15.
        /// </summary>
        [Flags]
        public enum SupportedScreenOrientation
        {
            PORTRAIT = 1, PORTRAITUPSIDEDOWN = 2, LANDSCAPELEFT = 4, LANDSCAPERIGHT = 8, ALL = 15,
        }

        public enum PurchaseVersion { V2 = 2, V3 = 3 }
    }
}
