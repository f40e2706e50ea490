namespace Game.Battle;

/// <summary>
/// A ground strike whose mark first creeps after the foe's target. A shot with a warning time of its own doesn't aim.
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

/// <summary>Takes its times from its row, whatever the shot says.</summary>
public class Foe60Bullet : Foe29Bullet
{
    protected override float AimTime => bulletConfig.aimTime;

    protected override float FillTime => bulletConfig.warningTime;
}
