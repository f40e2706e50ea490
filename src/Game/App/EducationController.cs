using System.Collections;
using EducationUI;

namespace Game.App;

/// <summary>The main scene: brings the main screen with all that it is drawn from, and takes it away again.</summary>
public sealed class EducationController : Component
{
    public const string ResourceName = "EducationAdapterNode";

    /// <summary>What the main screen needs at once. Windows bring their own packages.</summary>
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

    /// <summary>Once, however often it is called.</summary>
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

    /// <summary>Screen, state and battle take a frame each, behind the picture that the player sees meanwhile.</summary>
    private IEnumerator Build()
    {
        screen = UIPackages.Create("EducationUI", ResourceName) as UIComponent;
        if (screen is not EducationAdapterNode { adapterNode: var main })
            yield break;

        Get<PretreatEducationController>()?.educationNode = main;
        yield return NextFrame();
        main.SetUp();
        main.start();
        yield return NextFrame();
        UIRoot.Instance.AddChildAt(screen, 0);
        NotificationCenter.Default.Post(LoadingWindow.LoadingCloseWindowNotification, null, null);
        NotificationCenter.Default.Post(TransitionWindow.TransitionCloseWindowNotification, null, null);
    }

    /// <summary>A routine that begins early in a frame would go on later in the same one.</summary>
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
