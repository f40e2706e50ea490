namespace Game.Battle;

/// <summary>A path that stays at its place for a time.</summary>
public class TimeLocus : Locus
{
    private float _currentDelay;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        _currentDelay = 0;
    }

    public override void enableUpdate(float dt)
    {
        _currentDelay += dt;
        if (_currentDelay < (Way.config?.effectTime ?? 0))
            return;

        normalOver = true;
        unit.arriveTarget(this);
    }
}
