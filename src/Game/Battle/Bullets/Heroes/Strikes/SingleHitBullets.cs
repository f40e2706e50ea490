/*
 * These bullets strike from a list of touching units instead of at the touch itself. A strike
 * event sets _canTriggerHurt, enableUpdate lets updateTriggerHurtByUnits act on it, and the clock
 * then calls OnWaited. By default that deletes the bullet, while Hero66Bullet1 uses it twice:
 * first to appear, then to go.
 */
namespace Game.Battle;

/// <summary>Keeps a list of the units that touch it; each strike event hits the first of them.</summary>
public abstract class SingleHitBullet : HeroSkillBullet
{
    public override Vector2 fixtureOffset => new(0, size.Y / 2);

    protected override DamageType DamageType => DamageType.Multiple;

    protected override bool HitsByTouch => false;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    protected override void OnStrike() => _canTriggerHurt = true;

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        // Comes before the clock check, so a strike that is already pending is still dealt with in
        // the bullet's last frame.
        updateTriggerHurtByUnits();
        if (Clock.Passed(dt))
            OnWaited();
    }

    protected virtual void OnWaited() => deleteDirty();
}

/// <summary>One of four blows, picked at random.</summary>
public sealed class DGBullet : SingleHitBullet
{
    protected override void popExtraParts()
    {
        base.popExtraParts();
        Play($"skill{IntConvert.toCCRandomIndex(4) + 1}");
    }
}

/// <summary>A slam that waits invisibly, follows its target sideways and hits the first unit under it.</summary>
public sealed class Hero66Bullet1 : SingleHitBullet
{
    private bool _needMove = true;
    private bool shown;

    public override string zLayer => SortingLayer.GroundEffect;

    protected override DamageType DamageType => DamageType.MultipleOnce;

    protected override void popExtraParts()
    {
        base.popExtraParts();
        ShowFigure(false);
        Disarm();
        Clock.Start(bulletConfig.warningTime);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        // Cleared once the base update has had its chance to use it, so that one strike event does
        // not go on hurting in later frames.
        _canTriggerHurt = false;
        // Only the horizontal place follows the target, through the wait and the animation, until
        // OnStrike fixes it.
        if (_needMove && LiveTarget is { } target)
            node.x = target.xy.X;
    }

    protected override void OnWaited()
    {
        // The first call ends the warning time and finds this false. Play then restarts the clock
        // with the animation, so the second call comes at its end and deletes the bullet.
        if (shown)
        {
            deleteDirty();
            return;
        }

        shown = true;
        ShowFigure(bulletConfig.visible);
        Arm();
        Play(instanceData.ani);
    }

    protected override void OnStrike()
    {
        base.OnStrike();
        _needMove = false;
        GameSoundManager.playSFX("FistHitGround");
        // Put on the parent node, so the crack can play to its end after the bullet is gone.
        var crack = parentNode.PutFigure("eft_impact_12", bodyCenter, SortingLayer.GroundEffect);
        crack?.scaleX = scaleX;
        crack?.runRemoveActionByAnimationAsINode("impact1");
        INodeAction.runDeadWeakShakeAction(battleNode);
    }
}
