/*
 * Warns first, then plays the blow of the fist together with a figure of cracks on the ground, and
 * hurts from the strike beat on. The clock ends Prepare and Stay, but PrepareOver ends only with
 * the beat in the animation "skill1". popNode creates the ground figure and pushNode removes it,
 * so each use of the bullet has its own.
 */
namespace Game.Battle;

/// <summary>A fist that comes down on marked ground and cracks it.</summary>
public class FoeLDZQBullet : PhasedFoeBullet<FoeLDZQBulletStatus>
{
    /// <summary>The width for which the figure of the cracks is drawn, in metres.</summary>
    private const float DrawnWidth = 5.76f;

    private const int GroundOrder = 10;

    private SkeletonAnimation? _groundSa;

    public override string zLayer => SortingLayer.UnitEffect;

    protected override bool needAnimationEvent => true;

    protected override FoeLDZQBulletStatus FirstPhase => FoeLDZQBulletStatus.Prepare;

    protected override DamageType DamageType => DamageType.MultipleOnce;

    /// <summary>
    /// The flag keeps units unhurt until the strike beat. After that, a unit's ground centre must
    /// lie in the band and the inherited check must agree.
    /// </summary>
    public override bool checkContactUnit(Unit unit) => _canTriggerHurt && InBand(unit.groundCenter) && base.checkContactUnit(unit);

    protected override void popNode()
    {
        base.popNode();
        // The cracks grow with the hit area: a width of 2.88 gives a scale of 0.5. If the source
        // unit faces the negative side, scaleX becomes -0.5, which mirrors them. The fist is
        // mirrored too but keeps the scale 1.
        var scale = size.X / DrawnWidth;
        var side = sourceUnit.scaleX < 0 ? -1 : 1;
        _groundSa = node.PutFigure("eft_skill_3", default, SortingLayer.GroundEffect, GroundOrder, scale: scale);
        if (_groundSa != null)
        {
            _groundSa.scaleX = scale * side;
            // Both figures stay hidden during the warning, until PrepareOver shows them.
            _groundSa.visible = false;
        }

        if (sa == null)
            return;

        sa.enableSort = false;
        sa.scale = 1;
        sa.scaleX = side;
        sa.visible = false;
    }

    protected override void pushNode()
    {
        INodeChild.removeFromParent(ref _groundSa);
        base.pushNode();
    }

    protected override void UpdatePhase(float dt)
    {
        // PrepareOver is missing here on purpose of the sequence: going on by time could end the
        // blow before its beat.
        if (Clock.Passed(dt) && status is FoeLDZQBulletStatus.Prepare or FoeLDZQBulletStatus.Stay)
            status++;
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name != StrikeBeat)
            return;

        _canTriggerHurt = true;
        warningObject.hideWarning();
        INodeAction.runDeadWeakShakeAction(battleNode);
        TapticEngine.TriggerLight();
        GameSoundManager.playSFX("FistHitGround");
        // A further beat repeats the effects above but can't enter Stay a second time.
        if (status == FoeLDZQBulletStatus.PrepareOver)
            status = FoeLDZQBulletStatus.Stay;
    }

    protected override void EnterPhase(FoeLDZQBulletStatus phase)
    {
        switch (phase)
        {
            case FoeLDZQBulletStatus.Prepare:
                Disarm();
                WarnHere();
                break;

            case FoeLDZQBulletStatus.PrepareOver:
                _groundSa?.visible = true;
                SkeletonAnimation.SetAnimation(_groundSa, "skill2");
                ShowFigure(true);
                Clock.Start(playAnime("skill1", false));
                break;

            // Sets no time of its own. The last length given to the clock here is that of
            // "skill1".
            case FoeLDZQBulletStatus.Stay:
                Arm();
                break;

            case FoeLDZQBulletStatus.Over:
                deleteDirty();
                break;
        }
    }
}

public enum FoeLDZQBulletStatus
{
    None = 0,
    Prepare = 1,
    PrepareOver = 2,
    Stay = 3,
    Over = 4,
}
