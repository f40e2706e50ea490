/*
 * Takes a beam through aiming, filling, opening, a looping attack and a fade. EnterPhase sets up
 * each phase, and UpdatePhase moves the mark and passes to the next one. The virtual members
 * AimTime, FillTime, FollowsWhileFilling and FirstPhase let a subclass change the timing without
 * touching the phases. _curTime runs beside the phase clock and measures how long the beam has
 * been burning.
 */
namespace Game.Battle;

/// <summary>
/// A beam. Its mark follows the foe's target; where the mark stops, the beam hurts repeatedly for the shot's duration.
/// </summary>
public class Foe43Bullet : PhasedFoeBullet<Foe43BulletStatus>
{
    private const float HitInterval = 0.5f;

    /// <summary>
    /// Seconds since Stay was entered; it runs on through Attack, while the clock measures the
    /// opening animation.
    /// </summary>
    private float _curTime;

    public override bool IsPending => status is Foe43BulletStatus.ShowDelay or Foe43BulletStatus.Prepare or Foe43BulletStatus.PrepareOver;

    protected override Foe43BulletStatus FirstPhase => Foe43BulletStatus.Prepare;

    /// <summary>
    /// A warning time given by the shot does away with the aiming: with a warningTime of 1.5 this
    /// is 0, whatever the data row says.
    /// </summary>
    protected virtual float AimTime => instanceData.warningTime > 0 ? 0 : bulletConfig.aimTime;

    protected virtual float FillTime => WarningTime;

    protected virtual bool FollowsWhileFilling => instanceData.followWarning;

    /// <summary>
    /// The figure has two beams: "skill1" and "skill2" show one 4 metres wide, the other opening and "skill4" one of 8.
    /// </summary>
    private bool IsNarrow => instanceData.ani == "skill1";

    protected override BulletType Shape => BulletType.Capsule;

    protected override DamageType DamageType => DamageType.MultipleTimes;

    /// <summary>
    /// The collider's contact is not enough; the unit's ground point must also pass InBand.
    /// </summary>
    public override bool checkContactUnit(Unit unit) => InBand(unit.groundCenter) && base.checkContactUnit(unit);

    protected override void prepareCreate()
    {
        base.prepareCreate();
        fixRotation = 0;
    }

    protected override void popPrepare()
    {
        base.popPrepare();
        _damageObject.damageFrequency = HitInterval;
    }

    protected override void popNode()
    {
        base.popNode();
        // Fits the drawn width to the collider: a size of 6 scales the narrow beam by 1.5 and the
        // wide one by 0.75.
        sa?.scale = size.X / (IsNarrow ? 4 : 8);
        ShowFigure(false);
    }

    protected override void EnterPhase(Foe43BulletStatus phase)
    {
        switch (phase)
        {
            case Foe43BulletStatus.ShowDelay:
                Disarm();
                WaitOrSkip(instanceData.prepareTime, Foe43BulletStatus.Prepare);
                break;
            case Foe43BulletStatus.Prepare:
                Disarm();
                // The mark starts at the shot's own position; updateAim then brings it to the
                // target step by step.
                warningObject.followVec = instanceData.pos;
                warningObject.showWarning(FillTime, size.X, UnitWarningFollowType.Position, AimTime);
                WaitOrSkip(AimTime, Foe43BulletStatus.PrepareOver);
                break;
            case Foe43BulletStatus.PrepareOver:
                WaitOrSkip(FillTime, Foe43BulletStatus.Stay);
                break;
            case Foe43BulletStatus.Stay:
                warningObject.hideWarning();
                ShowFigure(true);
                Arm();
                GameSoundManager.playSFX("SkillWhirl", 1);
                Clock.Start(playAnime(instanceData.ani ?? "", false));
                _curTime = 0;
                break;
            case Foe43BulletStatus.Attack:
                // Replaces the opening with the looping animation of the same width.
                playAnime(IsNarrow ? "skill2" : "skill4", true);
                break;
            case Foe43BulletStatus.AttackOver:
                // The damage ends before the fade starts, so the fading beam does not hurt.
                Disarm();
                Clock.Start(FadeSeconds);
                break;
            case Foe43BulletStatus.Over:
                deleteDirty();
                break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        switch (status)
        {
            case Foe43BulletStatus.ShowDelay:
                GoOn(dt, Foe43BulletStatus.Prepare);
                break;
            case Foe43BulletStatus.Prepare:
                updateAim(dt);
                GoOn(dt, Foe43BulletStatus.PrepareOver);
                break;
            case Foe43BulletStatus.PrepareOver:
                if (FollowsWhileFilling)
                    updateAim(dt);
                GoOn(dt, Foe43BulletStatus.Stay);
                break;
            // The duration covers the opening as well: with a duration of 3 and an opening of 1,
            // the loop gets about 2 seconds. If the duration is shorter than the opening, the beam
            // closes straight from Stay.
            case Foe43BulletStatus.Stay or Foe43BulletStatus.Attack:
                GoOn(dt, Foe43BulletStatus.Attack);
                if ((_curTime += dt) >= instanceData.duration)
                    status = Foe43BulletStatus.AttackOver;
                break;
            case Foe43BulletStatus.AttackOver:
                FadeOut();
                GoOn(dt, Foe43BulletStatus.Over);
                break;
        }
    }

    private void updateAim(float dt)
    {
        // Without a target the beam and its mark stay where they are.
        if (TargetFoot is not { } foot)
            return;

        var way = foot + instanceData.offset - bodyCenter;
        // With followX the vertical part is dropped, so the beam slides sideways and keeps its
        // height.
        MoveWithMark(StepAlong(instanceData.followX ? way with { Y = 0 } : way, dt));
    }
}

/// <summary>
/// The same beam, with the hurt parameters of the base class passed through ByHealth.
/// </summary>
public sealed class Foe43PercentBullet : Foe43Bullet
{
    public override UnitHurtParameters getHurtParameters(Unit unit) => ByHealth(base.getHurtParameters(unit));
}

/// <summary>A beam that takes all its times from the shot, and is invisible for the shot's <c>prepareTime</c>.</summary>
public sealed class Foe98Bullet : Foe43Bullet
{
    protected override Foe43BulletStatus FirstPhase => Foe43BulletStatus.ShowDelay;

    /// <summary>
    /// Unlike in the base class, a warning time does not cancel the aiming, and the data row is no
    /// fallback.
    /// </summary>
    protected override float AimTime => instanceData.aimTime;

    protected override float FillTime => instanceData.warningTime;

    protected override bool FollowsWhileFilling => false;
}

public enum Foe43BulletStatus
{
    None,
    ShowDelay,
    Prepare,
    PrepareOver,
    Stay,
    Attack,
    AttackOver,
    Over,
}
