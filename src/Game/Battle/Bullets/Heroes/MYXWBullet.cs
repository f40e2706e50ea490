/*
 * Leads a whirl of two figures, the bullet's own and _upSa in the unit effect layer, through the
 * phases of its status. popExtraParts enters Prepare, and a strike beat of the animation, not the
 * clock, starts Stay. From then on enableUpdate lets the clock step through Disappear to Over,
 * where the bullet is deleted. EnterPhase does the work of each step, so a change of status is
 * enough to arm, time or end the whirl.
 */
namespace Game.Battle;

/// <summary>A whirl that rises, repeatedly hurts everybody inside it, and disappears.</summary>
public class MYXWBullet : Bullet
{
    private const float DrawnWidth = 9;
    private const float FadeTime = 0.5f;

    private SkeletonAnimation? _upSa;

    public MYXWBulletStatus status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    private Phases<MYXWBulletStatus> Phase => field ??= new(EnterPhase, Clock);

    public override string zLayer => SortingLayer.GroundEffect;

    protected override bool needAnimationEvent => true;

    protected override bool playsAtOnce => false;

    protected override BulletType Shape => BulletType.Circle;

    protected override DamageType DamageType => DamageType.MultipleTimes;

    protected override void popNode()
    {
        base.popNode();
        _upSa = node.PutFigure("eft_skill_124", default, SortingLayer.UnitEffect, scale: size.X / DrawnWidth);
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        sa?.scale = size.X / DrawnWidth;
        _damageObject.damageFrequency = bulletConfig.interval;
        status = MYXWBulletStatus.Prepare;
    }

    protected override void pushExtraParts(bool dispose)
    {
        // In None, neither enableUpdate nor AnimationEvent moves the phase on; that waits for the
        // next popExtraParts.
        Phase.Reset(MYXWBulletStatus.None);
        base.pushExtraParts(dispose);
    }

    protected override void pushNode()
    {
        INodeChild.removeFromParent(ref _upSa);
        base.pushNode();
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (status is not (MYXWBulletStatus.Stay or MYXWBulletStatus.Disappear))
            return;

        var passed = Clock.Passed(dt);
        if (status == MYXWBulletStatus.Disappear)
        {
            FadeOut();
            _upSa?.setAlpha(1 - Clock.Progress);
        }

        if (passed)
            status++;
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        // Beats after the first are ignored, or one during the fade would send the whirl back to
        // Stay.
        if (happened.Name == StrikeBeat && status == MYXWBulletStatus.Prepare)
            status = MYXWBulletStatus.Stay;
    }

    private void EnterPhase(MYXWBulletStatus phase)
    {
        switch (phase)
        {
            case MYXWBulletStatus.Prepare:
                Disarm();
                playAnime(bulletConfig.ani + "down", false);
                SkeletonAnimation.SetAnimation(_upSa, bulletConfig.ani + "up");
                break;

            case MYXWBulletStatus.Stay:
                Arm();
                // The fade is part of the row's time: a time of 3 gives 2.5 seconds here and 0.5
                // for Disappear.
                Clock.Start(bulletConfig.time - FadeTime);
                break;

            case MYXWBulletStatus.Disappear:
                Clock.Start(FadeTime);
                break;

            case MYXWBulletStatus.Over:
                sa?.setAlpha(0);
                deleteDirty();
                break;
        }
    }
}

/// <summary>
/// Stay, Disappear and Over must follow each other without gaps, since enableUpdate moves on with
/// status++.
/// </summary>
public enum MYXWBulletStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    Disappear = 3,
    Over = 4,
}
