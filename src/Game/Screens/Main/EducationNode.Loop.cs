namespace EducationUI;

/// <summary>
/// What happens in each frame, in this order: the player's state, the battle, what is saved, and what the screen shows of both.
/// </summary>
public partial class EducationNode
{
    private bool _battleBlocked;

    /// <summary>A question to the hero covers the battle, or has been answered.</summary>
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
        mainData.update(dt);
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
        lateUpdateHeart();
    }
}
