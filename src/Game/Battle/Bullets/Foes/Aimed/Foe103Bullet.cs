/*
 * Plays the phases that DroppingBullet shares out, with the times of the data row. The mark
 * follows the target during Appear and stands still during Warning, then the seal drops in Stay.
 * UpdatePhase moves the phases on by the clock, except for Stay, which the base class ends at the
 * animation's beat.
 */
namespace Game.Battle;

/// <summary>A seal that drops on its mark, stands there for the <c>duration</c> of its data row and fades.</summary>
public sealed class Foe103Bullet : DroppingBullet
{
    protected override void EnterPhase(DroppingStatus phase)
    {
        switch (phase)
        {
            case DroppingStatus.Appear:
                LieInWait();
                // Both times are handed over here, as the mark is shown once for aiming and
                // filling; Warning merely starts its own clock.
                warningObject.showWarning(bulletConfig.warningTime, size.X, UnitWarningFollowType.Position, bulletConfig.aimTime);
                WaitOrSkip(bulletConfig.aimTime, DroppingStatus.Warning);
                break;
            case DroppingStatus.Warning:
                Clock.Start(bulletConfig.warningTime);
                break;
            case DroppingStatus.Stay:
                Drop();
                break;
            case DroppingStatus.StayOver:
                Arm();
                // The fade is taken out of the duration, so StayOver and Disappear together last
                // bulletConfig.duration.
                Clock.Start(bulletConfig.duration - FadeSeconds);
                break;
            case DroppingStatus.Disappear:
                Clock.Start(FadeSeconds);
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
        switch (status)
        {
            case DroppingStatus.Appear:
                updateAim(dt);
                bodyCenter = warningObject.followVec;
                GoOn(dt, DroppingStatus.Warning);
                break;
            case DroppingStatus.Warning:
                GoOn(dt, DroppingStatus.StayPrepare);
                break;
            case DroppingStatus.StayPrepare:
                status = DroppingStatus.Stay;
                break;
            case DroppingStatus.StayOver:
                GoOn(dt, DroppingStatus.Disappear);
                break;
            case DroppingStatus.Disappear:
                // The alpha is the number of seconds left, limited to 1: with 0.3 seconds to go
                // the seal is drawn at 0.3.
                sa?.setAlpha(Math.Clamp(Clock.Length - Clock.Elapsed, 0, 1));
                GoOn(dt, DroppingStatus.Over);
                break;
        }
    }
}
