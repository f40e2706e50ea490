/*
 * Lets a mark follow the target, holds it still for the warning, and then shows the figure and
 * strikes there. EnterPhase prepares each phase, and UpdatePhase ends Aim by its own counter and
 * the later phases by the clock. Phases with no duration are skipped from within EnterPhase. The
 * strike beat damages the shot's target directly, without a test for contact here.
 */
namespace Game.Battle;

/// <summary>Marks the ground under its target, follows him, stops, and strikes.</summary>
public class FoeFGBullet1 : PhasedFoeBullet<FoeFGBullet1Status>
{
    private float _aimTime;
    private float _currentAimTime;

    public override string zLayer => SortingLayer.Unit;

    public override Vector2 fixtureOffset => new(0, size.Y / 2);

    protected override bool needAnimationEvent => true;

    protected override FoeFGBullet1Status FirstPhase => FoeFGBullet1Status.Prepare;

    protected override DamageType DamageType => DamageType.Multiple;

    protected override bool HitsByTouch => false;

    protected override void popNode()
    {
        base.popNode();
        SortFigure();
        node.anchorPoint = new Vector2(0.5f, 1);
    }

    protected override void UpdatePhase(float dt)
    {
        if (status == FoeFGBullet1Status.Aim)
        {
            _currentAimTime += dt;
            // Only the mark moves while aiming. The hidden body is brought after it when Warning
            // begins.
            warningObject.followVec += StepTo(warningObject.followVec, dt);
            if (_currentAimTime >= _aimTime)
                status = FoeFGBullet1Status.Warning;
        }
        else if (status is FoeFGBullet1Status.Warning or FoeFGBullet1Status.StayOver && Clock.Passed(dt))
        {
            status++;
        }
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        // A shot without a target plays its animation but damages nobody.
        if (happened.Name == StrikeBeat && instanceData.targetUnit is { } target)
            triggerTargetDamage(target);
    }

    protected override void EnterPhase(FoeFGBullet1Status phase)
    {
        switch (phase)
        {
            case FoeFGBullet1Status.Prepare:
                Disarm();
                ShowFigure(false);
                // Without a target the mark starts at the position given by the shot.
                warningObject.followVec = instanceData.targetUnit?.footCenter ?? instanceData.pos;
                _currentAimTime = 0;
                // The shot's own warning time replaces aiming: only when it is 0 does the data
                // row's aimTime apply.
                _aimTime = instanceData.warningTime > 0 ? 0 : bulletConfig.aimTime;
                warningObject.showWarning(WarningTime, size.X, UnitWarningFollowType.Position, _aimTime);
                status = FoeFGBullet1Status.Aim;
                break;

            // Taken only when there is no aiming. With a positive time nothing happens here, and
            // UpdatePhase ends the phase.
            case FoeFGBullet1Status.Aim when _aimTime <= 0:
                status = FoeFGBullet1Status.Warning;
                break;

            case FoeFGBullet1Status.Warning:
                // Fixes the place of the strike. The target can still leave it, but the mark no
                // longer follows.
                bodyCenter = warningObject.followVec;
                Clock.Start(WarningTime);
                // Without a warning time the strike begins at once instead of waiting for the next
                // update.
                if (Clock.Length <= 0)
                    status = FoeFGBullet1Status.StayOver;
                break;

            case FoeFGBullet1Status.StayOver:
                ShowFigure(true);
                Arm();
                // The length of the animation sets the length of the phase, after which status++
                // leads to Over.
                Clock.Start(playAnime("skill1", false));
                break;

            case FoeFGBullet1Status.Over:
                deleteDirty();
                break;
        }
    }
}

/// <summary>
/// Warning, StayOver and Over must remain consecutive for status++.
/// </summary>
public enum FoeFGBullet1Status
{
    None = 0,
    Prepare = 1,
    Aim = 2,
    Warning = 3,
    StayOver = 4,
    Over = 5,
}
