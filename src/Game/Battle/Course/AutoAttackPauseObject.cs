namespace Game.Battle;

/// <summary>
/// Pauses the game while the player is busy elsewhere, in a window or on another tab, and for half a second more, so that the
/// fight does not go on for a moment between two windows.
/// </summary>
public sealed class AutoAttackPauseObject : EducationObject
{
    private const float Aftermath = 0.5f;

    private readonly StatusObject<AutoAttackPauseStatus> statusObj = new();
    private readonly MultiplyObjectByBool boolObj = new(false, UnitCalculate.Or);

    /// <summary>Whether this object has paused the game.</summary>
    public bool inPause { get; private set; }

    public AutoAttackPauseStatus status => statusObj.status;

    public override void start()
    {
        base.start();
        statusObj.status = AutoAttackPauseStatus.Over;
        statusObj.ignoreSameState = true;
        statusObj.statusActions[AutoAttackPauseStatus.Stay] = runStay;
        statusObj.statusActions[AutoAttackPauseStatus.StayOver] = runStayOver;
        statusObj.statusActions[AutoAttackPauseStatus.Over] = runOver;
        statusObj.updateActions[AutoAttackPauseStatus.StayOver] = dt => statusObj.GoOn(dt, AutoAttackPauseStatus.Over);
        boolObj.valueChangeEvent += onBoolChange;
        UITimers.AddFrame(Advance);
    }

    public override void stop()
    {
        boolObj.valueChangeEvent -= onBoolChange;
        UITimers.Remove(Advance);
        base.stop();
    }

    /// <summary>Called when the attack button is touched.</summary>
    public void onClick() { }

    /// <param name="key">The caller that wants the pause, or no longer wants it.</param>
    public void pause(string key, bool value) => boolObj.set(key, value);

    /// <summary>Advances by real time, because the game's own time stands still.</summary>
    private void Advance() => statusObj.update(UITimers.Delta);

    private void onBoolChange()
    {
        if (boolObj.result)
            statusObj.status = AutoAttackPauseStatus.Stay;
        else if (statusObj.status == AutoAttackPauseStatus.Stay)
            statusObj.status = AutoAttackPauseStatus.StayOver;
    }

    private void runStay()
    {
        if (inPause)
            return;

        inPause = true;
        mainNode.increasePauseCount();
    }

    private void runStayOver() => statusObj.Clock.Start(Aftermath);

    private void runOver()
    {
        if (!inPause)
            return;

        inPause = false;
        mainNode.decreasePauseCount();
    }
}

public enum AutoAttackPauseStatus
{
    /// <summary>The game is paused.</summary>
    Stay = 1,

    /// <summary>No caller wants the pause any more; it ends after a short delay.</summary>
    StayOver = 2,

    /// <summary>The game runs.</summary>
    Over = 3,
}
