namespace Game.Battle;

/// <summary>
/// Pauses the game while the player is busy elsewhere, in a window or on another tab, and for half a second more, so that the
/// fight does not go on for a moment between two windows.
/// </summary>
public sealed class AutoAttackPauseObject : EducationObject
{
    private const float Aftermath = 0.5f;

    /// <summary>Those who want the pause.</summary>
    private readonly HashSet<string> keys = [];

    /// <summary>Real seconds since the last of them went: the game's own time stands still.</summary>
    private float waited;

    /// <summary>Whether this object has paused the game.</summary>
    public bool inPause { get; private set; }

    public AutoAttackPauseStatus status =>
        keys.Count > 0 ? AutoAttackPauseStatus.Stay : inPause ? AutoAttackPauseStatus.StayOver : AutoAttackPauseStatus.Over;

    public override void start()
    {
        base.start();
        UITimers.AddFrame(EndAftermath);
    }

    public override void stop()
    {
        UITimers.Remove(EndAftermath);
        base.stop();
    }

    /// <summary>Called when the attack button is touched.</summary>
    public void onClick() { }

    /// <param name="key">The caller that wants the pause, or no longer wants it.</param>
    public void pause(string key, bool value)
    {
        if (!value)
        {
            keys.Remove(key);
            return;
        }

        keys.Add(key);
        waited = 0;
        if (inPause)
            return;

        inPause = true;
        mainNode.increasePauseCount();
    }

    private void EndAftermath()
    {
        if (status != AutoAttackPauseStatus.StayOver || (waited += UITimers.Delta) < Aftermath)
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
