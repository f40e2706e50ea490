namespace Game.Battle;

/// <summary>Strikes in each frame while an animation says so, until one strike hits.</summary>
/// <param name="triggerAttackEvent">One strike; says whether it hit.</param>
public sealed class FoeAttackAtkObject(Func<bool> triggerAttackEvent)
{
    public FoeAttackAtkStatus baseStatus { get; set; }

    public void start() => baseStatus = FoeAttackAtkStatus.None;

    public void stop() => baseStatus = FoeAttackAtkStatus.None;

    public void update()
    {
        if (baseStatus == FoeAttackAtkStatus.Stay && triggerAttackEvent())
            baseStatus = FoeAttackAtkStatus.None;
    }
}

public enum FoeAttackAtkStatus
{
    None = 0,
    Stay = 1,
}
