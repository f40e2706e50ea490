namespace Game.Net;

/// <summary>The addresses of the server's roles.</summary>
public sealed partial class UrlConfig : NSConfigObject
{
    /// <summary>The version of the game that they are for, or "default".</summary>
    public string key { get; private set; } = "";

    [Read] public string? logicUrl { get; private set; }

    [Read] public string? cloudUrl { get; private set; }

    [Read] public string? authUrl { get; private set; }

    [Read] public string? cdnUrl { get; private set; }

    public override void initialize(string? key, Dictionary<string, object?>? parameters)
    {
        this.key = key ?? "";
        ReadProperties(parameters);
    }
}

/// <summary>The system configuration that the server sends for this version of the game: addresses and switches.</summary>
public sealed partial class SysConfig : NSConfigObject
{
    public Dictionary<string, UrlConfig> url { get; private set; } = null!;

    public UrlConfig? defaultUrl { get; private set; }

    /// <summary>The addresses for this version, or else the default ones.</summary>
    public UrlConfig? curUrl { get; private set; }

    public string updateUrl { get; private set; } = "";

    [Read] public string? reviewVersion { get; private set; }

    [Read] public bool loginWindow { get; private set; }

    [Read] public List<string> hasLoginWindowVersions { get; private set; } = null!;

    [Read] public bool guestLogin { get; private set; }

    [Read] public string? guestLoginVersion { get; private set; }

    /// <summary>Whether the signatures of answers are ignored.</summary>
    [Read] public bool disableToken { get; private set; }

    [Read] public string? codeVersion { get; private set; }

    [Read("enableHotUpdate")] public bool hotUpdate { get; private set; }

    [Read] public List<string> hotUpdateVersions { get; private set; } = null!;

    [Read] public int defaultResVersion { get; private set; }

    public bool needLoginWindow => loginWindow || hasLoginWindowVersions.Contains(Device.AppVersion);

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
        updateUrl = parameters.stringValue("updateUrl", UrlUtils.GetAppUrl());
    }
}
