/*
 * Flies in the phase Stay until arriveTarget switches it to StayOver, where it loses its speed, is
 * disarmed and fades out for FadeSeconds; Over then deletes it. Arrival ends the flight and
 * enableUpdate ends the fade, both by setting status, while EnterPhase does the work that belongs
 * to each phase.
 */
namespace Game.Battle;

/// <summary>The edge of a swung sword. It flies through everybody, as far as the mark on the ground reaches.</summary>
public class FoeJQBullet : LineBullet
{
    /// <summary>The attack's mark, which is removed with the last of the attack's bullets.</summary>
    public UnitWarningObject? warningObject { get; set; }

    public FoeJQBulletStatus status
    {
        get => Phase.Current;
        private set => Phase.Enter(value);
    }

    private Phases<FoeJQBulletStatus> Phase => field ??= new(EnterPhase, Clock);

    protected override bool playsAtOnce => false;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    public override bool checkContactUnit(Unit unit) => InBand(unit.groundCenter) && base.checkContactUnit(unit);

    public override void arriveTarget()
    {
        base.arriveTarget();
        // Only an arrival during the flight counts, so a further one can't start the fade again.
        if (status == FoeJQBulletStatus.Stay)
            status = FoeJQBulletStatus.StayOver;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        status = FoeJQBulletStatus.Stay;
    }

    protected override void pushExtraParts(bool dispose)
    {
        // A bullet that is removed in mid-flight has not been through StayOver, so it lets go of
        // the mark here. After StayOver the reference is already null and this does nothing.
        HideWarning();
        base.pushExtraParts(dispose);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (status != FoeJQBulletStatus.StayOver)
            return;

        // The result is kept until after FadeOut, so that the frame in which the time ends still
        // fades before Over deletes the bullet.
        var passed = Clock.Passed(dt);
        FadeOut();
        if (passed)
            status = FoeJQBulletStatus.Over;
    }

    private void HideWarning()
    {
        warningObject?.hideWarning();
        warningObject = null;
    }

    private void EnterPhase(FoeJQBulletStatus phase)
    {
        switch (phase)
        {
            case FoeJQBulletStatus.Stay:
                playAnime("skill1", false);
                break;

            case FoeJQBulletStatus.StayOver:
                HideWarning();
                removeLinearVelocity();
                Disarm();
                Clock.Start(FadeSeconds);
                break;

            case FoeJQBulletStatus.Over:
                deleteDirty();
                break;
        }
    }
}

public enum FoeJQBulletStatus
{
    Stay = 0,
    StayOver = 1,
    Over = 2,
}
