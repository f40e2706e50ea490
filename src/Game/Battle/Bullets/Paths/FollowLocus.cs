/*
 * Steers body to body, and can arrive only once the chased unit is gone.
 */
namespace Game.Battle;

/// <summary>Chases a unit, to the middle of its body.</summary>
public class FollowLocus : ChaseLocus
{
    protected override Vector2 Own => unit.bodyCenter;

    protected override Vector2 PointOf(Unit target) => target.bodyCenter;

    public override void fixedUpdate(float dt)
    {
        if (_over)
            return;

        if (Watches())
        {
            // The time step caps the speed at distance / dt, against overshooting.
            FlyTo(PointOf(_targetUnit!), dt);
            return;
        }

        FlyTo(_targetVec, dt);
        ArriveWithin(0.5f);
    }
}
