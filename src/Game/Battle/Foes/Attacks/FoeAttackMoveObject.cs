namespace Game.Battle;

/// <summary>Moves a foe while an animation says so, or for a fixed time from its start.</summary>
public sealed class FoeAttackMoveObject
{
    private readonly StatusObject<FoeAttackMoveStatus> statusObj = new();
    private float _currentMoveTime;

    /// <param name="setOver">Called when the movement ends.</param>
    /// <param name="fixUpdateStay">Moves the foe by one physics step.</param>
    public FoeAttackMoveObject(Action setOver, Action<float> fixUpdateStay)
    {
        statusObj.statusActions[FoeAttackMoveStatus.Prepare] = () => baseStatus = FoeAttackMoveStatus.Stay;
        statusObj.statusActions[FoeAttackMoveStatus.Stay] = () => _currentMoveTime = 0;
        statusObj.statusActions[FoeAttackMoveStatus.Over] = () =>
        {
            setOver();
            baseStatus = FoeAttackMoveStatus.None;
        };
        statusObj.fixUpdateActions[FoeAttackMoveStatus.Stay] = dt =>
        {
            if (stopByTime && TimeIsUp)
                return;

            fixUpdateStay(dt);
            _currentMoveTime += dt;
        };
        statusObj.updateActions[FoeAttackMoveStatus.Stay] = _ =>
        {
            if (stopByTime && TimeIsUp)
                baseStatus = FoeAttackMoveStatus.Over;
        };
    }

    /// <summary>The movement lasts for <see cref="moveTime"/>, whatever the animation says of its end.</summary>
    public bool stopByTime { get; set; }

    public float moveTime { get; set; }

    public FoeAttackMoveStatus baseStatus
    {
        get => statusObj.status;
        set => statusObj.status = value;
    }

    /// <summary>Compares whole milliseconds, because the sum of the steps has rounding errors.</summary>
    private bool TimeIsUp => MathF.Round(_currentMoveTime * 1000) >= MathF.Round(moveTime * 1000);

    public void start()
    {
        stopByTime = false;
        baseStatus = FoeAttackMoveStatus.None;
    }

    /// <summary>Lets the next movement last for a fixed time, whatever the animation says of its end.</summary>
    public void StopAfter(float seconds) => (stopByTime, moveTime) = (true, seconds);

    public void stop() => baseStatus = FoeAttackMoveStatus.None;

    public void update(float dt) => statusObj.update(dt);

    public void fixUpdate(float dt) => statusObj.fixUpdate(dt);
}

public enum FoeAttackMoveStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    Over = 3,
}
