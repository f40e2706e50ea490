namespace Game.Battle;

/// <summary>Circles on an ellipse for the shot's duration and then fades, even if its foe has fallen.</summary>
public abstract class Foe84Bullet : RoamingBullet<RoamingStatus>
{
    protected abstract LocusData? Orbit();

    protected override void EnterPhase(RoamingStatus phase)
    {
        switch (phase)
        {
            case RoamingStatus.Prepare:
                Fly(nameof(LineLocus), instanceData.locus);
                break;
            case RoamingStatus.Stay:
                Fly(nameof(RoundEllipseLocus), Orbit());
                Clock.Start(instanceData.duration - FadeSeconds);
                break;
            case RoamingStatus.StayOver:
                Clock.Start(FadeSeconds);
                break;
            case RoamingStatus.Over:
                removeSkillByTag(Tag.Locus);
                deleteDirty();
                break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        if (status == RoamingStatus.StayOver)
            FadeOut();
        if (status is RoamingStatus.Stay or RoamingStatus.StayOver && Clock.Passed(dt))
            status = status == RoamingStatus.Stay ? RoamingStatus.StayOver : RoamingStatus.Over;
    }
}

/// <summary>Flies out before it circles. The sign of the shot's <c>direction</c> gives the sense of rotation.</summary>
public sealed class Foe84CircleBullet : Foe84Bullet
{
    protected override RoamingStatus FirstPhase => RoamingStatus.Prepare;

    public override void arriveTarget()
    {
        if (status == RoamingStatus.Prepare)
            status = RoamingStatus.Stay;
    }

    protected override LocusData Orbit()
    {
        var way = WayAroundFoe();
        way.speed *= instanceData.direction;
        way.targetRadian = instanceData.locus?.targetRadian ?? 0;
        return way;
    }
}

/// <summary>Circles at once, on the path that the shot names.</summary>
public class Foe91Circle1Bullet : Foe84Bullet
{
    /// <summary>The mark of the foe's attack. The last hoop hides it when it ends.</summary>
    public UnitWarningObject? warningObject { get; set; }

    public override string ignoreColliderName => Lowercase.LandBody;

    protected override RoamingStatus FirstPhase => RoamingStatus.Stay;

    protected override LocusData? Orbit() => instanceData.locus;

    protected override void popNode()
    {
        base.popNode();
        sa?.scale = size.X;
    }

    protected override void pushExtraParts(bool dispose)
    {
        if (!dispose)
            warningObject?.hideWarning();
        warningObject = null;
        base.pushExtraParts(dispose);
    }
}

public sealed class Foe91PercentCircle1Bullet : Foe91Circle1Bullet
{
    public override UnitHurtParameters getHurtParameters(Unit unit) => ByHealth(base.getHurtParameters(unit));
}
