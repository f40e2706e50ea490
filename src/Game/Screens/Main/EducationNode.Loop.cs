namespace EducationUI;

/// <summary>
/// The order of each frame: the player's state, the battle, saving, and the display of both.
/// </summary>
public partial class EducationNode
{
    private bool _battleBlocked;

    /// <summary>Raised when a question to the player begins or ceases to cover the battle.</summary>
    public event Action? battleBlockedChangeEvent;

    public EduGameStatus status { get; set; }

    public bool battleBlocked
    {
        get => _battleBlocked;
        set
        {
            if (_battleBlocked == value)
                return;

            _battleBlocked = value;
            powerSavingObject?.blockStatusChange();
            battleBlockedChangeEvent?.Invoke();
        }
    }

    public void GameUpdate()
    {
        update(Time.Delta);
        lateUpdate(Time.Delta);
    }

    public void update(float dt)
    {
        mainData.update(Time.UnscaledDelta); // the state's timers go on while a window pauses the battle
        switch (status)
        {
            case EduGameStatus.Prepare:
                status = EduGameStatus.Start;
                break;
            case EduGameStatus.Start:
                status = EduGameStatus.Progress;
                break;
            case EduGameStatus.Progress:
                progressUpdate(dt);
                break;
        }
    }

    public void progressUpdate(float dt)
    {
        battleObject.update(dt);
        updateSticker(Time.UnscaledDelta);
        updateMind(Time.UnscaledDelta);
        updateClan(Time.UnscaledDelta);
    }

    public void lateUpdate(float dt)
    {
        mainData.lateUpdate(dt);
        lateUpdateUI(dt);
    }
}
