using EducationUI;

namespace Game.State;

/// <summary>
/// The state hub: what the screens read and do goes through here. Each feature adds a file of its own. The main screen makes it, sets
/// <see cref="mainNode"/> and calls <see cref="preload"/>; from then on it runs with every frame.
/// </summary>
public partial class EducationData
{
    private const float FriendGetDelay = 120;

    private float _currentFriendGetDelay;

    /// <summary>The player came back, or the main screen did: whoever has something to show him does so now.</summary>
    public event Action? checkPopupAction;

    public EducationNode? mainNode { get; set; }

    private static IEnumerable<IDataHandler> Uploaded =>
        ModuleManager.Instance.moduleDatas.Values.Where(static handler => handler.handleDataType == HandleDataType.PackToSvr);

    public void preload()
    {
        StartSaving();
        Global.Instance.OnFocus += OnFocus;
        StartFeatures();

        var global = Global.Instance;
        foreach (var handler in Uploaded)
            handler.packAction -= global.packValue;
        foreach (var (key, value) in global.packValues)
            Value_PackAction(key, value);
        global.packValues.Clear();
        foreach (var handler in Uploaded)
            handler.packAction += Value_PackAction;
    }

    /// <summary>The main screen is there.</summary>
    public void preloadOver(bool firstLogin)
    {
        statYYXF();
        statYYMJXF();
    }

    public void update(float dt) => UpdateFeatures(dt);

    /// <summary>Saves what this frame has changed.</summary>
    public void lateUpdate(float dt)
    {
        lateUpdateRecordCacheData(dt);
        lateUpdateCacheData();
    }

    /// <summary>Saves nothing: what changed after the last frame is lost on purpose, since the player may be another one.</summary>
    public void stop()
    {
        foreach (var handler in Uploaded)
            handler.packAction -= Value_PackAction;
        StopFeatures();
        mainNode = null;
        Global.Instance.OnFocus -= OnFocus;
    }

    public void checkPopup()
    {
        checkNextMinds();
        checkPopupAction?.Invoke();
    }

    /// <summary>He may not come back, so what he has is saved at once.</summary>
    private void OnFocus(bool focusStatus)
    {
        Log.Info($"OnFocus {focusStatus}");
        if (focusStatus)
            checkPopup();
        else
            SaveNow();
    }

    private void updateFriend(float dt)
    {
        _currentFriendGetDelay += dt;
        if (_currentFriendGetDelay < FriendGetDelay)
            return;

        _currentFriendGetDelay = 0;
        friendGet();
    }
}
