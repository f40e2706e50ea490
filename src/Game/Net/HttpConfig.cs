namespace Game.Net;

/// <summary>What a call is about decides who answers it.</summary>
public enum ServerType { Logic, Cloud, Auth, CDN }

/// <summary>Where the server is, and what every call says of the player.</summary>
public static class HttpConfig
{
    public const int appId = 10001;

    /// <summary>Seconds for a call's connection.</summary>
    public const int connectTimeOut = 20;

    /// <summary>Seconds for a whole call.</summary>
    public static int timeOut { get; internal set; } = 60;

    /// <summary>Each ends with a slash. They change when the system configuration names others.</summary>
    public static string BaseLogicUrl { get; set; } = "";

    public static string BaseCloudUrl { get; set; } = "";

    public static string BaseAuthUrl { get; set; } = "";

    public static string BaseChatUrl { get; private set; } = "";

    public static string BaseCDNUrl { get; set; } = "";

    /// <summary>The server is another machine's. The game keeps the address that the player gave, and takes no content from it.</summary>
    public static bool IsRemote { get; private set; }

    public static string userId { get; set; } = "";

    /// <summary>Proves who calls. Every login gives a new one.</summary>
    public static string userToken { get; set; } = "";

    public static string region { get; set; } = "";

    public static string language { get; set; } = "";

    public static string accountId { get; set; } = "";

    public static string accountType { get; set; } = "";

    public static string userName { get; set; } = "";

    /// <summary>
    /// The program calls it with the address that it has found, before the first call. Until then nobody is called.
    /// </summary>
    public static void UseServer(string address, bool isRemote = false)
    {
        IsRemote = isRemote;
        BaseLogicUrl = $"{address}/logic/api/v1/";
        BaseCloudUrl = $"{address}/cloud/api/v1/";
        BaseAuthUrl = $"{address}/auth/api/v1/";
        BaseChatUrl = $"{address}/chat/api/v1/";
        BaseCDNUrl = $"{address}/cdn/";
    }

    public static string getUrl(ServerType type) => type switch
    {
        ServerType.Cloud => BaseCloudUrl,
        ServerType.Auth => BaseAuthUrl,
        ServerType.CDN => BaseCDNUrl,
        _ => BaseLogicUrl,
    };
}
