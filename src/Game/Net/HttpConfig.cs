namespace Game.Net;

/// <summary>The servers' roles. The subject of a call decides which one answers it.</summary>
public enum ServerType { Logic, Cloud, Auth, CDN }

/// <summary>The server's addresses, and the data about the player that every call contains.</summary>
public static class HttpConfig
{
    public const int appId = 10001;

    /// <summary>Time limit for the connection, in seconds.</summary>
    public const int connectTimeOut = 20;

    /// <summary>Time limit for a whole call, in seconds.</summary>
    public static int timeOut { get; internal set; } = 60;

    /// <summary>Each address ends with a slash. They change when the system configuration contains others.</summary>
    public static string BaseLogicUrl { get; set; } = "";

    public static string BaseCloudUrl { get; set; } = "";

    public static string BaseAuthUrl { get; set; } = "";

    public static string BaseChatUrl { get; private set; } = "";

    public static string BaseCDNUrl { get; set; } = "";

    /// <summary>Whether the server runs on another machine. Then the game keeps the player's address, and downloads no content from it.</summary>
    public static bool IsRemote { get; private set; }

    public static string userId { get; set; } = "";

    /// <summary>Identifies the caller. Every login gives a new one.</summary>
    public static string userToken { get; set; } = "";

    public static string region { get; set; } = "";

    public static string language { get; set; } = "";

    public static string accountId { get; set; } = "";

    public static string accountType { get; set; } = "";

    public static string userName { get; set; } = "";

    /// <summary>
    /// Sets the server's address. Called before the first call to the server.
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
