namespace Game.Battle;

/// <summary>A chain of charges, to the target or away from it, each wound up anew with a warning of its own.</summary>
public abstract class FoeBaseDashChainAttack : FoeBaseDashAttack
{
    /// <summary>
    /// The configured speed is for charges of this length. Longer ones are faster, so that all take the same time.
    /// </summary>
    private const float UsualDistance = 5;

    public override float attackRange => base.attackRange + _distance;

    protected override bool WindsUpAgain => true;

    public override void runAtkAction()
    {
        BeginStrike();
        Clock.Start(config.atkTime);
    }

    /// <summary>Only the first charge is shortened for a boss that strikes back as soon as it gets up.</summary>
    protected override float Capped(float time) => _currentCount == 0 ? base.Capped(time) : time;

    /// <param name="direction">Below 1, the charge goes away from the target.</param>
    /// <param name="steepest">The smallest angle between the charge and the vertical, in radians.</param>
    protected void WindUpCharge(float distance, int direction, float steepest, float prepareTime, float warningTime)
    {
        _distance = distance;
        Aim(steepest, away: direction < 1);
        _speed = distance / UsualDistance * config.speed;
        enemy.resetDirection(_targetPos);
        BeginWindUp();
        WindUp(prepareTime);
        WarnAhead(Capped(warningTime), attackRange);
        warningObject.targetVec = _targetPos;
    }
}
