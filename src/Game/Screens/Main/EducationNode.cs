namespace EducationUI;

/// <summary>
/// The main screen, which also hosts the battle. It lives as long as the player stays in the main scene. Each feature adds a file of its own,
/// and has its place in <see cref="StartFeatures"/>.
/// </summary>
public partial class EducationNode : UIComponent
{
    private static EducationNode? instance;
    private static int run;

    private bool hadStopped;

    /// <summary>The player leaves the main screen. Whoever belongs to it lets go.</summary>
    public event Action? onDestroyAction;

    /// <summary>The first battle of this visit has begun.</summary>
    public event Action? startMainBattleEndEvent;

    /// <summary>None while the player is elsewhere, and until it has his state.</summary>
    public static EducationNode? Instance => run == GameLoop.Run && instance?.mainData != null ? instance : null;

    public bool destroying { get; private set; }

    /// <summary>The battle has begun, so whatever changes now may change it, too.</summary>
    public bool hadStartBattleOver { get; private set; }

    public EducationData mainData { get; set; } = null!;

    /// <summary>News for those who are part of this visit of the main screen.</summary>
    public NotificationCenter noticeCenter { get; } = new();

    // Layers of the screen that lie right over the field.
    public UIComponent downLayer => battleNode.stageNode.downLayer;

    public UIComponent effectLayer => battleNode.stageNode.effectLayer;

    public UIComponent numberLayer => battleNode.stageNode.numberLayer;

    /// <summary>Everything that is part of the main screen begins. A preview shows it without.</summary>
    public void SetUp()
    {
        AddedToRoot.Add(AddedToStage);
        StartFeatures();
        destroying = false;
        status = EduGameStatus.Prepare;
        UITimers.AddFrame(GameUpdate);
    }

    /// <summary>Once the scene is complete.</summary>
    public void start()
    {
        unitMgr.start();
        PopupManager.Instance.AddPopupOption(PopupNodeOption.ContinueBattleWindow);
    }

    /// <summary>The end of this visit.</summary>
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

        if (instance == this)
            instance = null;
    }

    public override void Dispose()
    {
        stop();
        base.Dispose();
    }

    protected override void OnCreated() => (instance, run) = (this, GameLoop.Run);

    private void stopNotification() => noticeCenter.RemoveRegister(this);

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
