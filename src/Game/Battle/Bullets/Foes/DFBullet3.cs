/*
 * Drives a sword through rising, aiming, a still warning and the slash. Rise sets up the mark and
 * the times, enableUpdate moves the mark and decides when a phase ends, and EnterPhase does the
 * work of the next one. Damage depends on the slash animation: its strike beat sets a flag that
 * the next update uses up. The subclasses change only where the sword rises and how its damage is
 * reckoned.
 */
namespace Game.Battle;

/// <summary>A foe's sword. It rises, marks the ground under the foe's target, and falls where the mark comes to rest.</summary>
public class DFBullet3 : FoeBaseBullet
{
    private float _aimTime;
    private float _currentAimTime;

    public DFBullet3Status status => Phase.Current;

    public override string zLayer => SortingLayer.Unit;

    public override Vector2 fixtureOffset => new(0, size.Y / 2);

    protected override bool needAnimationEvent => true;

    protected override DamageType DamageType => DamageType.Multiple;

    protected override bool HitsByTouch => false;

    /// <summary>The sword's place relative to its foe's feet, while it rises.</summary>
    protected Vector2 _offset { get; set; }

    private Phases<DFBullet3Status> Phase => field ??= new(EnterPhase, Clock);

    public void updateAim(float dt)
    {
        if (_aimTime <= 0)
            return;

        // Counts during the rise as well as in Aim. With an aim time of 1.5 seconds and a rise of
        // 1 second, Aim lasts only another 0.5.
        _currentAimTime += dt;
        warningObject.followVec += StepTo(warningObject.followVec, dt);
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        SortFigure();
        _offset = bodyCenter - sourceUnit.footCenter;
        Phase.Current = DFBullet3Status.Prepare;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        // Uses the flag set by the strike beat and then clears it, so one beat serves one update.
        // Clearing it first would lose the hit.
        updateTriggerHurtByUnits();
        _canTriggerHurt = false;
        // Carries the sword along with its foe while it rises. If the foe falls, the sword stays
        // where it is.
        if (status == DFBullet3Status.Prepare && sourceUnit.active)
            bodyCenter = sourceUnit.footCenter + _offset;
        if (status is DFBullet3Status.Prepare or DFBullet3Status.Aim)
            updateAim(dt);
        // Aim ends by its own counter, the other phases by the clock. Prepare names its successor
        // because the enum has a gap after 1, where adding one would give no phase.
        if (status == DFBullet3Status.Aim ? _currentAimTime >= _aimTime : Clock.Passed(dt))
            Phase.Current = status == DFBullet3Status.Prepare ? DFBullet3Status.Aim : status + 1;
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name != StrikeBeat)
            return;

        _canTriggerHurt = true;
        warningObject.hideWarning();
    }

    private void Rise()
    {
        Disarm();
        Clock.Start(playAnime("skillup1", false));
        var ground = node.PutFigure("eft_skill_76", Vector2.Zero, SortingLayer.GroundEffect);
        ground?.scale = sa?.scale ?? 1;
        ground?.runRemoveActionByAnimationAsINode("skilldown1");
        // The mark starts at the shot's target, else at the foe's current target, else under the
        // sword itself.
        warningObject.followVec = instanceData.targetUnit?.footCenter ?? TargetFoot ?? footCenter;
        // A shot with its own warning time does not aim. With 0.8 on the shot and an aimTime of 2,
        // the mark stands still and warns for 0.8 seconds.
        _aimTime = instanceData.warningTime > 0 ? 0 : bulletConfig.aimTime;
        warningObject.showWarning(WarningTime, size.X, UnitWarningFollowType.Position, _aimTime);
    }

    private void EnterPhase(DFBullet3Status phase)
    {
        switch (phase)
        {
            case DFBullet3Status.Prepare:
                Rise();
                break;

            // Without aiming the phase is passed through at once. Otherwise no case matches, and
            // enableUpdate ends Aim.
            case DFBullet3Status.Aim when _aimTime <= 0:
                Phase.Current++;
                break;

            case DFBullet3Status.Warning:
                // The mark has come to rest, so the sword is moved to the place where it will
                // strike.
                bodyCenter = warningObject.followVec;
                Clock.Start(WarningTime);
                if (Clock.Length <= 0)
                    Phase.Current++;
                break;

            case DFBullet3Status.StayOver:
                Arm();
                Clock.Start(playAnime(DFBullet.BeginSlash(), false));
                break;

            case DFBullet3Status.Over:
                deleteDirty();
                break;
        }
    }
}

/// <summary>A sword that rises exactly at its foe's feet.</summary>
public class DFBullet4 : DFBullet3
{
    protected override void popExtraParts()
    {
        // The base call derives an offset from the sword's own place. Both values are replaced
        // afterwards, so that the sword keeps to the feet while it rises.
        base.popExtraParts();
        (bodyCenter, _offset) = (sourceUnit.footCenter, Vector2.Zero);
    }
}

/// <summary>A sword that takes a share of the target's maximum health.</summary>
public sealed class DFPercentBullet4 : DFBullet4
{
    public override UnitHurtParameters getHurtParameters(Unit unit) => ByHealth(base.getHurtParameters(unit));
}

/// <summary>
/// From Aim on the values must stay consecutive, because the code steps through them by adding one.
/// </summary>
public enum DFBullet3Status
{
    None = 0,
    Prepare = 1,
    Aim = 4,
    Warning = 5,
    StayOver = 6,
    Over = 7,
}
