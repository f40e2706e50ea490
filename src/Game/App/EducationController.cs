using System.Collections;
using EducationUI;

namespace Game.App;

/// <summary>The main scene: loads the main screen with its packages, and unloads them again.</summary>
public sealed class EducationController : Component
{
    public const string ResourceName = "EducationAdapterNode";

    /// <summary>The packages that the main screen needs at once. Windows load their own.</summary>
    public static readonly string[] PackageList =
    [
        "CommonUI", "ButtonUI", "EducationUI", "EducationOtherUI", "EventIconUI", "EquipmentSkillUI", "EquipmentSkillUI1", "BookUI",
        "PowerSavingUI", "VipUI", "BattlePassUI",
    ];

    private readonly List<string> addPackageList = [];
    private UIComponent? screen;

    public static void Register() => SceneLoader.Register((int)SceneName.Education, nameof(SceneName.Education), static () =>
    {
        var owner = new SceneObject(nameof(EducationController));
        owner.Add<PretreatEducationController>();
        owner.Add<EducationController>();
    });

    /// <summary>Further calls do nothing.</summary>
    public void RemovePackages()
    {
        foreach (var package in addPackageList)
            CacheManager.RemovePackage(package);
        addPackageList.Clear();
    }

    protected override void OnCreated()
    {
        Global.Instance.CreateGuideLayerNode();
        addPackageList.AddRange(PackageList);
        foreach (var package in addPackageList)
            CacheManager.AddPackage(package);
        GlobalController.FreeAssets();
        Global.Instance.sceneType = GlobalSceneType.SceneTypeEdu;
    }

    protected override void OnStarted() => StartRoutine(Build());

    /// <summary>Builds screen, state and battle in a frame each, while the player still sees the loading screen.</summary>
    private IEnumerator Build()
    {
        screen = UIPackages.Create("EducationUI", ResourceName) as UIComponent;
        if (screen is not EducationAdapterNode { adapterNode: var main })
            yield break;

        Get<PretreatEducationController>()?.educationNode = main;
        yield return NextFrame();
        while (GameName.IsDue) // the fight begins with the next line
            yield return null;
        main.SetUp();
        main.start();
        yield return NextFrame();
        UIRoot.Instance.AddChildAt(screen, 0);
        NotificationCenter.Default.Post(LoadingWindow.LoadingCloseWindowNotification, null, null);
        NotificationCenter.Default.Post(TransitionWindow.TransitionCloseWindowNotification, null, null);
    }

    /// <summary>Waits for the next frame. A routine that starts early in a frame would otherwise continue in the same one.</summary>
    private static IEnumerator NextFrame()
    {
        for (var now = Time.FrameCount; Time.FrameCount == now;)
            yield return null;
    }

    protected override void OnDestroyed()
    {
        GameSoundManager.stopMusic();
        screen?.Dispose();
        RemovePackages();
    }
}
