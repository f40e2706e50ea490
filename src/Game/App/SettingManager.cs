namespace Game.App;

/// <summary>What is set up once when the program starts, and what is loaded anew with every login.</summary>
public sealed class SettingManager : SingletonData<SettingManager>
{
    /// <summary>What every screen is made of.</summary>
    public static readonly string[] PackageList = ["CommonUI", "CommonNAUI", "ButtonUI", "TitleCommonUI", "NetworkLoadingUI", "GuideUI"];

    private bool hasAwoke;
    private bool hasStarted;

    /// <summary>For whom the main scene was loaded last.</summary>
    public string currentSceneName { get; set; } = "main";

    /// <summary>How often the player's data came from the server since he logged in.</summary>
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

    /// <summary>Every language is written with the same letters.</summary>
    public void SetDefaultFont(string? lang) => UIDefaults.Font = "sans";

    /// <param name="serverUserData">By table; none when the server has no saved game yet.</param>
    public void ReloadGameData(Dictionary<string, object?>? serverUserData)
    {
        ModuleManager.Instance.ReloadGameData(serverUserData);
        reloadSceneCount++;
    }

    public void ReloadCloudData(Dictionary<string, object?>? cloudUserData) => ModuleManager.Instance.ReloadCloudData(cloudUserData);

    /// <summary>The player logs out, or another one comes.</summary>
    public void CleanCacheData()
    {
        currentSceneName = "main";
        reloadSceneCount = 0;
    }

    protected override void OnInit() => UrlUtils.InitServerUrl();
}
