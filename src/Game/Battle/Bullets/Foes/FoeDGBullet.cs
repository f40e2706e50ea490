/*
 * Warns on the ground, then plays one of several strike animations and removes itself.
 * PhasedFoeBullet supplies the phases, EnterPhase starts the clock for the warning and the strike,
 * and UpdatePhase moves on when it runs out. The strike beat of the animation opens the hit for
 * one update.
 */
using System.Globalization;

namespace Game.Battle;

/// <summary>A strike out of marked ground.</summary>
public class FoeDGBullet : PhasedFoeBullet<FoeDGBulletStatus>
{
    private const int Variants = 4;

    public override Vector2 fixtureOffset => new(0, size.Y / 2);

    protected override bool needAnimationEvent => true;

    protected override FoeDGBulletStatus FirstPhase => FoeDGBulletStatus.Prepare;

    protected override DamageType DamageType => DamageType.Multiple;

    protected override bool HitsByTouch => false;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    protected override void UpdatePhase(float dt)
    {
        if (status is FoeDGBulletStatus.Prepare or FoeDGBulletStatus.Stay && Clock.Passed(dt))
            status++;
        // The flag must be cleared after the hurt check, or the strike beat would have no effect.
        updateTriggerHurtByUnits();
        _canTriggerHurt = false;
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name != StrikeBeat)
            return;

        _canTriggerHurt = true;
        warningObject.hideWarning();
    }

    protected override void EnterPhase(FoeDGBulletStatus phase)
    {
        switch (phase)
        {
            case FoeDGBulletStatus.Prepare:
                // Harmless during the warning; Stay arms it again.
                Disarm();
                WarnHere();
                break;

            case FoeDGBulletStatus.Stay:
                Arm();
                // Turns an index that begins at 0 into a name that begins at 1: index 0 plays
                // "skill1", index 3 "skill4".
                var variant = IntConvert.toCCRandomIndex(Variants) + 1;
                Clock.Start(playAnime("skill" + variant.ToString(CultureInfo.InvariantCulture), false));
                break;

            case FoeDGBulletStatus.Over:
                deleteDirty();
                break;
        }
    }
}

/// <summary>
/// UpdatePhase uses status++, so the order is the sequence of the attack.
/// </summary>
public enum FoeDGBulletStatus
{
    None,
    Prepare,
    Stay,
    Over,
}
