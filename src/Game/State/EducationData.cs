using EducationUI;

namespace Game.State;

/// <summary>
/// The state hub: screens read the player's state here and change it by its methods. Each feature adds a file of its own. The main screen
/// creates it, sets <see cref="mainNode"/> and calls <see cref="preload"/>; from then on it is updated every frame.
/// </summary>
public partial class EducationData
{
    /// <summary>Raised when the player has returned to the game or to the main screen. Features open their waiting windows then.</summary>
    public event Action? checkPopupAction;

    public EducationNode? mainNode { get; set; }

    private static IEnumerable<IDataHandler> Uploaded =>
        ModuleManager.Instance.moduleDatas.Values.Where(static handler => handler.handleDataType == HandleDataType.PackToSvr);

    public void preload()
    {
        StartSaving();
        Scope.Listen(Global.Instance, it => it.OnFocus += OnFocus);
        StartFeatures();

        var global = Global.Instance;
        foreach (var handler in Uploaded)
            handler.packAction -= global.packValue;
        foreach (var (key, value) in global.packValues)
            Value_PackAction(key, value);
        global.packValues.Clear();
        foreach (var handler in Uploaded)
            Scope.Listen(handler, it => it.packAction += Value_PackAction);
    }

    /// <summary>Called when the main screen is complete.</summary>
    public void preloadOver(bool firstLogin)
    {
        statYYXF();
        statYYMJXF();
    }

    public void update(float dt) => UpdateFeatures(dt);

    /// <summary>Saves the changes of this frame.</summary>
    public void lateUpdate(float dt)
    {
        using var work = SavingWork.Begin();
        lateUpdateRecordCacheData();
        lateUpdateCacheData();
    }

    /// <summary>Saves nothing: changes after the last frame are dropped on purpose, since the player may have changed.</summary>
    public void stop()
    {
        Scope.Clear();
        mainNode = null;
    }

    public void checkPopup()
    {
        checkNextMinds();
        checkPopupAction?.Invoke();
    }

    /// <summary>Saves at once when the player leaves, since he may not come back.</summary>
    private void OnFocus(bool focusStatus)
    {
        Log.Info($"OnFocus {focusStatus}");
        if (focusStatus)
            checkPopup();
        else
            SaveNow();
    }
}
