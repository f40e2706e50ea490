/*
 * Drops a bullet on marked ground: the mark follows the target, stands still, and then the figure
 * falls and hurts during a short span of its animation. Enter does the work at the start of a
 * phase, and enableUpdate measures the time and assigns the next one. One clock, started in Fall,
 * runs on through Stay, Attack and AttackOver, so these phases must not restart it. Subclasses can
 * change the aim time, the fall and the attack.
 */
namespace Game.Battle;

/// <summary>Arrows, stones or fire that fall on marked ground.</summary>
public partial class FoeFallBullet : FoeBaseBullet
{
    // Seconds after the fall began between which the bullet hurts.
    private const float BlowBegins = 1 / 6f;
    /// <summary>
    /// The span from 1/6 to 11/30 lasts 0.2 seconds, about 12 frames at 60 per second.
    /// </summary>
    private const float BlowEnds = 11 / 30f;

    public FoeFallBulletStatus status
    {
        get => Phase.Current;
        protected set => Phase.Current = value;
    }

    /// <summary>
    /// Becomes false once the fall begins, so an interrupted attack no longer removes the bullet.
    /// </summary>
    public override bool IsPending => status is FoeFallBulletStatus.Prepare or FoeFallBulletStatus.PrepareOver;

    private Phases<FoeFallBulletStatus> Phase => field ??= new(Enter);

    /// <summary>Seconds for which the mark follows the target.</summary>
    protected virtual float AimTime => instanceData.warningTime > 0 ? 0 : bulletConfig.aimTime;

    protected override BulletType Shape => BulletType.None; // its figure has hit boxes

    /// <summary>
    /// Touching the figure is not enough: the unit's ground point must also pass InBand.
    /// </summary>
    public override bool checkContactUnit(Unit unit) => InBand(unit.groundCenter) && base.checkContactUnit(unit);

    protected override void prepareCreate()
    {
        base.prepareCreate();
        fixRotation = 0;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        status = FoeFallBulletStatus.Prepare;
    }

    protected override void pushExtraParts(bool dispose)
    {
        Phase.Reset(FoeFallBulletStatus.None);
        removeSkillByTag(Core.Tag.Locus);
        base.pushExtraParts(dispose);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        switch (status)
        {
            case FoeFallBulletStatus.Prepare:
                // The step is taken from the bullet's place and applied to bullet and mark alike,
                // which keeps them together. With a followSpeed of 3 and a frame of 0.02 seconds
                // it is at most 0.06.
                var step = StepTo(xy, dt);
                xy += step;
                warningObject.followVec += step;
                if (Clock.Passed(dt))
                    status = FoeFallBulletStatus.PrepareOver;
                break;

            case FoeFallBulletStatus.PrepareOver:
                if (Clock.Passed(dt))
                    status = FoeFallBulletStatus.Stay;
                break;

            case FoeFallBulletStatus.Stay:
                // Compares the elapsed time with a fixed moment, because the clock's length is
                // that of the whole animation.
                if ((Clock.Elapsed += dt) >= BlowBegins)
                    status = FoeFallBulletStatus.Attack;
                break;

            case FoeFallBulletStatus.Attack:
                UpdateAttack(dt);
                break;

            case FoeFallBulletStatus.AttackOver:
                // Waits only for the rest of the animation. If that lasts 1 second, the bullet
                // stops hurting at about 0.37 and is deleted at 1.
                if (Clock.Passed(dt))
                    status = FoeFallBulletStatus.Over;
                break;
        }
    }

    /// <summary>Called in each frame in which the bullet hurts.</summary>
    protected virtual void UpdateAttack(float dt)
    {
        if ((Clock.Elapsed += dt) >= BlowEnds)
            status = FoeFallBulletStatus.AttackOver;
    }

    /// <summary>Called when the bullet begins to fall.</summary>
    protected virtual void Fall()
    {
        // The data row can keep the figure hidden even during the fall.
        ShowFigure(bulletConfig.visible);
        Clock.Start(playAnime(instanceData.ani ?? "", false));
        startLocus(nameof(LineLocus));
        if (instanceData.locus != null)
            moveType = UnitMoveType.Position;
    }

    private void Enter(FoeFallBulletStatus entered)
    {
        switch (entered)
        {
            case FoeFallBulletStatus.Prepare:
                Disarm();
                ShowFigure(false);
                Clock.Start(AimTime);
                warningObject.followVec = instanceData.pos;
                // The mark covers the whole row of bullets. Three bullets at an interval of 2 and
                // a size of 1 give 2 * 2 + 1 = 5. A count of 0 is treated like 1.
                var width = bulletConfig.bulletInterval * Math.Max(bulletConfig.bulletCount - 1, 0) + size.X;
                warningObject.showWarning(WarningTime, width, UnitWarningFollowType.Position, Clock.Length);
                // Without an aim time the mark goes straight on to its still phase.
                if (Clock.Length <= 0)
                    status = FoeFallBulletStatus.PrepareOver;
                break;

            case FoeFallBulletStatus.PrepareOver:
                Clock.Start(WarningTime);
                // Without a warning the fall begins at once.
                if (Clock.Length <= 0)
                    status = FoeFallBulletStatus.Stay;
                break;

            case FoeFallBulletStatus.Stay:
                Fall();
                break;

            case FoeFallBulletStatus.Attack:
                // The bullet is armed only from here until AttackOver, so the early fall and the
                // end of the animation do not hurt.
                Arm();
                break;

            case FoeFallBulletStatus.AttackOver:
                Disarm();
                warningObject.hideWarning();
                break;

            case FoeFallBulletStatus.Over:
                deleteDirty();
                break;
        }
    }
}

public enum FoeFallBulletStatus
{
    None,

    /// <summary>The mark follows the target.</summary>
    Prepare,

    /// <summary>The mark stands still.</summary>
    PrepareOver,

    /// <summary>The bullet falls.</summary>
    Stay,

    Attack,
    AttackOver,
    Over,
}
