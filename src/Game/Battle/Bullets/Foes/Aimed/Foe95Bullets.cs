/*
 * Two blades share the fall and differ in how they aim. The first goes from Appear straight to
 * Warning and follows the target there, then waits in WarningOver. The second follows in Aim,
 * stands still in Warning and skips WarningOver. From StayPrepare on both run the code of
 * Foe95Bullet1, which stretches the strike to the wanted duration by changing the animation's
 * rate.
 */
namespace Game.Battle;

/// <summary>A blade that drops. Its mark follows the target during the whole warning, then stands still for a moment.</summary>
public class Foe95Bullet1 : DroppingBullet
{
    public const int FlyHeight = 7;

    private const float StandTime = 0.5f;
    private const float ShortestStrike = 0.1f;

    /// <summary>The share of the animation after which the blade no longer hurts.</summary>
    private const float StrikeShare = 0.8f;

    /// <summary>
    /// The position within the "atk1" animation in seconds; it grows by scaled time, so it keeps
    /// pace with a slowed figure.
    /// </summary>
    private float _curAnimeDelay;
    private float _animeDelay;

    protected override void EnterPhase(DroppingStatus phase)
    {
        switch (phase)
        {
            case DroppingStatus.Appear:
                LieInWait();
                playAnime("appear", false);
                Clock.Start(0);
                break;
            case DroppingStatus.Warning:
                playAnime("hold", true);
                Clock.Start(WarningTime);
                warningObject.showWarning(Clock.Length, size.X, UnitWarningFollowType.Position);
                break;
            case DroppingStatus.WarningOver:
                Clock.Start(StandTime);
                break;
            case DroppingStatus.StayPrepare:
                ShowFigure(true);
                Clock.Start(playAnime("atkpre1", false));
                // Hangs the blade 7 above its mark; Drop later sets the body onto the mark itself.
                bodyCenter = warningObject.followVec + new Vector2(0, FlyHeight);
                break;
            case DroppingStatus.Stay:
                (_curAnimeDelay, _animeDelay) = (0, Drop());
                break;
            case DroppingStatus.StayOver:
                Arm();
                Clock.Start(instanceData.duration > 0 ? instanceData.duration : bulletConfig.duration);
                // The length is a divisor below, so it must not be zero.
                if (FloatConvert.isZero(Clock.Length))
                    Clock.Start(ShortestStrike);
                // Spreads the animation from the beat to its 80% point over the whole duration.
                // For a 1 second animation with the beat at 0.3 and a duration of 2, the rate is
                // (0.8 - 0.3) / 2 = 0.25. Disappear then plays the last 0.2 seconds at rate 1. A
                // beat after the 80% point gives rate 0, and the figure stands still.
                timeScaleRate = Math.Max(StrikeShare * _animeDelay - _curAnimeDelay, 0) / Clock.Length;
                break;
            case DroppingStatus.Disappear:
                Clock.Start(_animeDelay - _curAnimeDelay);
                timeScaleRate = 1;
                Disarm();
                warningObject.hideWarning();
                break;
            case DroppingStatus.Over:
                deleteDirty();
                break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        if (status >= DroppingStatus.Stay)
            _curAnimeDelay += timeScaleRate * dt;
        if (status == DroppingStatus.Warning)
            updateAim(dt);
        // Stay is left out because the animation's beat ends it, not the clock. Appear names its
        // successor, as status + 1 would be Aim, which this class does not handle.
        if (status is not (DroppingStatus.Stay or DroppingStatus.Over))
            GoOn(dt, status == DroppingStatus.Appear ? DroppingStatus.Warning : status + 1);
    }
}

/// <summary>A dropping blade whose mark follows the target only while it aims, and fills where it has stopped.</summary>
public sealed class Foe95Bullet2 : Foe95Bullet1
{
    protected override void EnterPhase(DroppingStatus phase)
    {
        switch (phase)
        {
            case DroppingStatus.Appear:
                LieInWait();
                // Enters Aim from within Appear, so nothing that belongs to Appear may follow this
                // line.
                status = DroppingStatus.Aim;
                break;
            case DroppingStatus.Aim:
                playAnime("hold", true);
                Clock.Start(instanceData.aimTime > 0 ? instanceData.aimTime : bulletConfig.aimTime);
                warningObject.showWarning(WarningTime, size.X, UnitWarningFollowType.Position, Clock.Length);
                break;
            case DroppingStatus.Warning:
                Clock.Start(WarningTime);
                break;
            default:
                base.EnterPhase(phase);
                break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        switch (status)
        {
            case DroppingStatus.Aim:
                updateAim(dt);
                GoOn(dt, DroppingStatus.Warning);
                break;
            case DroppingStatus.Warning:
                GoOn(dt, DroppingStatus.StayPrepare);
                break;
            default:
                // Needed from Stay on as well, since the base class counts the animation time
                // there.
                base.UpdatePhase(dt);
                break;
        }
    }
}
