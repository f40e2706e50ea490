namespace EducationUI;

/// <summary>
/// The main screen, which also contains the battle. It exists as long as the player is in the main scene. Each feature adds a file of its own,
/// and is started in <see cref="StartFeatures"/>.
/// </summary>
public partial class EducationNode : UIComponent
{
    private static PerRun<EducationNode> instance;

    private bool hadStopped;

    /// <summary>Raised when the player leaves the main screen, so that everything that belongs to it can unsubscribe.</summary>
    public event Action? onDestroyAction;

    /// <summary>Raised when the first battle of this visit has begun.</summary>
    public event Action? startMainBattleEndEvent;

    /// <summary>Null outside of the main scene, and until the player's state is loaded.</summary>
    public static EducationNode? Instance => instance.Value is { mainData: not null } main ? main : null;

    public bool destroying { get; private set; }

    /// <summary>Whether the first battle has begun. From then on, changes of the player's state also affect the battle.</summary>
    public bool hadStartBattleOver { get; private set; }

    public EducationData mainData { get; set; } = null!;

    public NotificationCenter noticeCenter => NotificationCenter.Default;

    public UIComponent effectLayer => battleNode.stageNode.effectLayer;

    /// <summary>Starts all parts of the main screen. Previews don't call it.</summary>
    public void SetUp()
    {
        AddedToRoot.Add(AddedToStage);
        StartFeatures();
        destroying = false;
        status = EduGameStatus.Prepare;
        UITimers.AddFrame(GameUpdate);
    }

    /// <summary>Called once the scene is complete.</summary>
    public void start()
    {
        unitMgr.start();
        PopupManager.Instance.AddPopupOption(PopupNodeOption.ContinueBattleWindow);
    }

    /// <summary>Called at the end of this visit.</summary>
    public void stop()
    {
        if (hadStopped)
            return;

        hadStopped = destroying = true;
        onDestroyAction?.Invoke();
        Scope.Dispose();
        if (status != EduGameStatus.None)
        {
            UITimers.Remove(GameUpdate);
            battleObject.forceStopBattle();
            status = EduGameStatus.Over;
            StopFeatures();
            AddedToRoot.Remove(AddedToStage);
        }

        if (instance.Value == this)
        {
            Time.Scale = 1; // it may end while the fight is paused, or fast
            GuideAnimeManager.Instance.Clear();
            instance.Value = null;
        }
    }

    public override void Dispose()
    {
        stop();
        base.Dispose();
    }

    protected override void OnCreated() => instance.Value = this;

    private void AddedToStage()
    {
        mainData.checkPopup();
        startMainBattle();
        startMainBattleEndEvent?.Invoke();
        RaiseBattleModeChange();
        hadStartBattleOver = true;
        checkInGameDownload();
    }
}
