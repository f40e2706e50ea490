namespace Game.App;

/// <summary>Sets up the program at the start, and loads the player's data at every login.</summary>
public sealed class SettingManager : SingletonData<SettingManager>
{
    /// <summary>The packages that every screen uses.</summary>
    public static readonly string[] PackageList = ["CommonUI", "CommonNAUI", "ButtonUI", "TitleCommonUI", "NetworkLoadingUI", "GuideUI"];

    private bool hasAwoke;
    private bool hasStarted;

    /// <summary>The player for whom the main scene was last loaded.</summary>
    public string currentSceneName { get; set; } = "main";

    /// <summary>How often the player's data was loaded from the server since he logged in.</summary>
    public int reloadSceneCount { get; private set; }

    public bool hasCommonPackageLoaded { get; private set; }

    public bool firstLogin => reloadSceneCount == 1;

    public void Initialize()
    {
        if (hasAwoke)
            return;

        Log.Info($"version {Device.AppVersion}");
        CustomLoaderBinder.BindAll();
        PackageBinders.BindAll();
        hasAwoke = true;
        currentSceneName = "main";
        reloadSceneCount = 0;
    }

    public void StartServices()
    {
        if (hasStarted)
            return;

        Log.Info($"Global instance {Global.Instance}");
        GameSoundManager.startConfigAll();
        UIDefaults.ButtonSound = GameSoundManager.loadButtonSFX() == null ? null : CommonDefine.ButtonClickSFX;
        hasStarted = true;
    }

    public void AddCommonPackage()
    {
        if (hasCommonPackageLoaded)
            return;

        foreach (var package in PackageList)
            CacheManager.AddPackage(package);
        hasCommonPackageLoaded = true;
    }

    public void RemoveCommonPackage()
    {
        if (!hasCommonPackageLoaded)
            return;

        foreach (var package in PackageList)
            CacheManager.RemovePackage(package);
        hasCommonPackageLoaded = false;
    }

    /// <summary>All languages use the same font.</summary>
    public void SetDefaultFont(string? lang) => UIDefaults.Font = "sans";

    /// <param name="serverUserData">By table; null if the server has no saved game yet.</param>
    public void ReloadGameData(Dictionary<string, object?>? serverUserData)
    {
        ModuleManager.Instance.ReloadGameData(serverUserData);
        reloadSceneCount++;
    }

    public void ReloadCloudData(Dictionary<string, object?>? cloudUserData) => ModuleManager.Instance.ReloadCloudData(cloudUserData);

    /// <summary>Called when the player logs out or another one logs in.</summary>
    public void CleanCacheData()
    {
        currentSceneName = "main";
        reloadSceneCount = 0;
    }

    protected override void OnInit() => UrlUtils.InitServerUrl();
}
