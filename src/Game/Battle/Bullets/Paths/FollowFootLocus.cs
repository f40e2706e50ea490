/*
 * Steers feet to feet, and can arrive only once the chased unit is gone.
 */
namespace Game.Battle;

/// <summary>Chases a unit along the ground, to its feet.</summary>
public class FollowFootLocus : ChaseLocus
{
    protected override Vector2 Own => unit.footCenter;

    protected override Vector2 PointOf(Unit target) => target.footCenter;

    public override void enableUpdate(float dt)
    {
        if (_over)
            return;

        if (Watches())
        {
            // Without a time step the speed is not cut near the point.
            FlyTo(PointOf(_targetUnit!));
            return;
        }

        FlyTo(_targetVec);
        ArriveWithin(2);
    }
}
