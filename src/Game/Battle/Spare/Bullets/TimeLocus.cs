namespace Game.Battle;

/// <summary>A path that stays at its place for a time.</summary>
public class TimeLocus : Locus
{
    private readonly PhaseClock clock = new();

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        clock.Start(Way.config?.effectTime ?? 0);
    }

    public override void enableUpdate(float dt)
    {
        if (!clock.Passed(dt))
            return;

        normalOver = true;
        unit.arriveTarget(this);
    }
}
