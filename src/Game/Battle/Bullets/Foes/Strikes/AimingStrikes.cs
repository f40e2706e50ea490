namespace Game.Battle;

/// <summary>
/// A ground strike whose mark first follows the foe's target. If the shot sets a warning time, the mark stands still from the
/// start.
/// </summary>
public class Foe29Bullet : GroundStrikeBullet
{
    protected virtual float AimTime => instanceData.warningTime > 0 ? 0 : bulletConfig.aimTime;

    protected virtual float FillTime => WarningTime;

    protected override void runPrepareAction()
    {
        LieInWait();
        warningObject.followVec = instanceData.pos;
        warningObject.showWarning(FillTime, bulletConfig.range, UnitWarningFollowType.Position, AimTime);
        Wait(AimTime, GroundStrikeStatus.PrepareOver);
    }

    protected override void updatePrepare(float dt)
    {
        MoveWithMark(StepTo(bodyCenter, dt));
        GoOn(dt, GroundStrikeStatus.PrepareOver);
    }

    protected override void runPrepareOverAction() => Wait(FillTime, GroundStrikeStatus.Stay);

    protected virtual void Wait(float seconds, GroundStrikeStatus next) => WaitOrSkip(seconds, next);
}

/// <summary>An aiming ground strike that always takes its times from its data row, not from the shot.</summary>
public class Foe60Bullet : Foe29Bullet
{
    protected override float AimTime => bulletConfig.aimTime;

    protected override float FillTime => bulletConfig.warningTime;
}
