namespace Game.Net;

/// <summary>The addresses of the server's roles.</summary>
public sealed class UrlConfig : NSConfigObject
{
    /// <summary>The version of the game that they are for, or "default".</summary>
    public string key { get; private set; } = "";

    public string? logicUrl { get; private set; }

    public string? cloudUrl { get; private set; }

    public string? authUrl { get; private set; }

    public string? cdnUrl { get; private set; }

    public override void initialize(string? key, Dictionary<string, object?>? parameters)
    {
        this.key = key ?? "";
        logicUrl = parameters.stringValue("logicUrl", null);
        cloudUrl = parameters.stringValue("cloudUrl", null);
        authUrl = parameters.stringValue("authUrl", null);
        cdnUrl = parameters.stringValue("cdnUrl", null);
    }
}

/// <summary>The system configuration that the server sends for this version of the game: addresses and switches.</summary>
public sealed class SysConfig : NSConfigObject
{
    public Dictionary<string, UrlConfig> url { get; private set; } = null!;

    public UrlConfig? defaultUrl { get; private set; }

    /// <summary>The addresses for this version, or else the default ones.</summary>
    public UrlConfig? curUrl { get; private set; }

    public string updateUrl { get; private set; } = "";

    public string? reviewVersion { get; private set; }

    public bool loginWindow { get; private set; }

    public List<string> hasLoginWindowVersions { get; private set; } = null!;

    public bool guestLogin { get; private set; }

    public string? guestLoginVersion { get; private set; }

    public bool useOldNTPRule { get; private set; }

    /// <summary>Whether the signatures of answers are ignored.</summary>
    public bool disableToken { get; private set; }

    public string? codeVersion { get; private set; }

    public bool hotUpdate { get; private set; }

    public List<string> hotUpdateVersions { get; private set; } = null!;

    public int defaultResVersion { get; private set; }

    public bool needLoginWindow => loginWindow || hasLoginWindowVersions.Contains(Device.AppVersion);

    public bool inReview => IsThis(reviewVersion);

    public bool needGuestLogin => guestLogin || isGuestLoginVersion;

    public bool isGuestLoginVersion => IsThis(guestLoginVersion);

    public bool isCodeVersion => !string.IsNullOrEmpty(codeVersion) && !VersionUtils.CompareAppVersion(codeVersion);

    /// <summary>Never from another machine, since an update's manifest is not signed.</summary>
    public bool enableHotUpdate => !HttpConfig.IsRemote && (hotUpdate || hotUpdateVersions.Contains(Device.AppVersion));

    /// <summary>Replaces everything: a value that the document lacks gets its default, whatever an earlier one contained.</summary>
    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        url = [];
        foreach (var (key, entry) in parameters?.GetValueOrDefault("url") as Dictionary<string, object?> ?? [])
        {
            url[key] = new UrlConfig();
            url[key].initialize(key, entry as Dictionary<string, object?>);
        }

        defaultUrl = url.GetValueOrDefault("default");
        curUrl = url.GetValueOrDefault(Device.AppVersion) ?? defaultUrl;
        loginWindow = parameters.boolValue("loginWindow");
        hasLoginWindowVersions = parameters.stringListValue("hasLoginWindowVersions");
        reviewVersion = parameters.stringValue("reviewVersion", null);
        updateUrl = parameters.stringValue("updateUrl", UrlUtils.GetAppUrl());
        useOldNTPRule = parameters.boolValue("useOldNTPRule");
        guestLogin = parameters.boolValue("guestLogin");
        guestLoginVersion = parameters.stringValue("guestLoginVersion", null);
        disableToken = parameters.boolValue("disableToken");
        codeVersion = parameters.stringValue("codeVersion", null);
        hotUpdate = parameters.boolValue("enableHotUpdate");
        hotUpdateVersions = parameters.stringListValue("hotUpdateVersions");
        defaultResVersion = parameters.intValue("defaultResVersion");
    }

    private static bool IsThis(string? version) => !string.IsNullOrEmpty(version) && version == Device.AppVersion;
}
