namespace Game.Battle;

/// <summary>A cut that flashes up and then flies at its target, or straight on without one.</summary>
public class JQBullet1 : Bullet
{
    public JQBullet1Status status
    {
        get => Phase.Current;
        private set => Phase.Enter(value);
    }

    private Phases<JQBullet1Status> Phase => field ??= new(EnterPhase, Clock);

    protected override bool playsAtOnce => false;

    /// <summary>Mirrored instead of turned over, so that the figure stays above its path on the ground to the left, too.</summary>
    protected override FixAngleType Turning => FixAngleType.Skeleton;

    /// <summary>Length of the flash in seconds.</summary>
    protected virtual float FlashTime => 0.1f;

    protected virtual string LocusClass => instanceData.targetUnit != null ? nameof(FollowLocus) : nameof(LineLocus);

    protected override void popExtraParts()
    {
        base.popExtraParts();
        moveType = UnitMoveType.Position;
        status = JQBullet1Status.Prepare;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (status == JQBullet1Status.Prepare && Clock.Passed(dt))
            status = JQBullet1Status.Move;
    }

    private void Flash()
    {
        var length = playAnime("skill1", false);
        if (sa != null && length > 0)
            sa.timeScale = length / FlashTime;
        Clock.Start(FlashTime);
        Disarm(); // so that a foe who stands right there is touched when the cut sets out
        updateLinearVelocity(0, instanceData.locus?.radian ?? 0);
    }

    private void Fly()
    {
        Arm();
        startLocus(LocusClass);
    }

    private void EnterPhase(JQBullet1Status phase)
    {
        if (phase == JQBullet1Status.Prepare)
            Flash();
        else
            Fly();
    }
}

public enum JQBullet1Status
{
    Prepare = 0,
    Move = 1,
}
