namespace EducationUI;

/// <summary>Pauses the game for as long as any caller needs it.</summary>
public partial class EducationNode
{
    private int _pauseCount;
    private bool _paused;

    /// <summary>The pause that windows and tabs use.</summary>
    public AutoAttackPauseObject? autoAttackPauseObj { get; private set; }

    public int pauseCount
    {
        get => _pauseCount;
        set
        {
            _pauseCount = value;
            paused = value > 0;
        }
    }

    public bool paused
    {
        get => _paused;
        set
        {
            if (_paused == value)
                return;

            _paused = value;
            if (value)
                pauseGame();
            else
                resumeGame();
        }
    }

    public void increasePauseCount() => pauseCount++;

    public void decreasePauseCount() => pauseCount--;

    public void pauseGame()
    {
        unitMgr.pauseAllUnits();
        powerSavingObject?.pauseGame();
        Time.Scale = 0;
    }

    public void resumeGame()
    {
        unitMgr.resumeAllUnits();
        powerSavingObject?.resumeGame();
        Time.Scale = Math.Max(1, battleObject?.playSpeed ?? 1);
    }

    public void startAutoAttack()
    {
        autoAttackPauseObj = new AutoAttackPauseObject { mainNode = this };
        autoAttackPauseObj.start();
        Scope.Defer(stopAutoAttack);
    }

    public void stopAutoAttack()
    {
        autoAttackPauseObj?.stop();
        autoAttackPauseObj = null;
    }
}
