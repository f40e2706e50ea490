/*
 * Pauses the unit's state machine and sets its time scale to 0 until effectTime has passed, then
 * stop sets both back to running. startWithUnit and resetElapsed share Read, which takes the
 * duration from the current config and restarts the count.
 */
namespace Game.Battle;

/// <summary>Freezes a unit. Another frost restarts the time.</summary>
public class UnitFreezeSkill : UnitBaseSkill
{
    private float delay;
    private float currentDelay;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Read();
        unit.stateMachine.paused = true;
        unit.timeScaleRate = 0;
    }

    /// <summary>
    /// With an effectTime of 2 s, a reset after 1.5 s makes the frost last 3.5 s in all. The unit
    /// is still paused, so only the time has to be set.
    /// </summary>
    public override void resetElapsed(Dictionary<string, object?>? parameters)
    {
        base.resetElapsed(parameters);
        Read();
    }

    public override void enableUpdate(float dt)
    {
        currentDelay += dt;
        if (currentDelay >= delay)
            normalOver = true;
    }

    public override void stop(bool dispose)
    {
        unit.stateMachine.paused = false;
        unit.timeScaleRate = 1;
        base.stop(dispose);
    }

    private void Read()
    {
        delay = currentConfig.floatValue("effectTime");
        currentDelay = 0;
    }
}
