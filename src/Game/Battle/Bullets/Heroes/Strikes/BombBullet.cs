/*
 * A circular blast runs through three states: Prepare shows the warning, Stay hurts, and Over lets
 * the rest of the explosion play harmlessly. popExtraParts enters Prepare or, without a
 * preparation time, goes straight to Stay. From there enableUpdate moves the state on, using the
 * one Clock that times first the warning and then the boom.
 */
namespace Game.Battle;

/// <summary>Marks a circle, then explodes and hurts everybody who is inside during the first half second.</summary>
public sealed class BombBullet : HeroSkillBullet
{
    private const float HurtTime = 0.5f;

    public BombBulletStatus status { get; private set; }

    public override string zLayer => SortingLayer.GroundEffect;

    protected override BulletType Shape => BulletType.Circle;

    protected override DamageType DamageType => DamageType.Multiple;

    protected override void popExtraParts()
    {
        base.popExtraParts();
        if (bulletConfig.prepareTime > 0)
            Warn();
        else
            Explode();
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        // Asked once, ahead of the branches, because it takes in the frame's time: inside the
        // conditions it would be skipped during Stay, and Elapsed would stand still.
        var over = Clock.Passed(dt);
        if (status == BombBulletStatus.Prepare && over)
        {
            Explode();
        }
        else if (status == BombBulletStatus.Stay && Clock.Elapsed >= HurtTime)
        {
            // A boom of 1.2 seconds thus hurts for the first 0.5 and is only watched for the other
            // 0.7.
            status = BombBulletStatus.Over;
            Disarm();
        }
        else if (status == BombBulletStatus.Over && over)
        {
            deleteDirty();
        }
    }

    private void Warn()
    {
        status = BombBulletStatus.Prepare;
        Disarm();
        Clock.Start(bulletConfig.prepareTime);
        if (bulletConfig.prepareSa.Length > 0)
            AddFigure(bulletConfig.prepareSa, SortingLayer.GroundEffect)?.setAnimation("impact1", false);
        Scope.Defer(battleObject.getWarningCircleBg(parentNode, size.X, xy).removeFromParent);
        var bar = battleObject.getWarningCircleBar(parentNode, size.X, xy);
        // The bar's own scale is kept before it is zeroed, as the size to which it grows by the
        // end of the warning.
        var full = bar.scale;
        bar.scale = 0;
        INodeAction.scaleTo(bar, full, Clock.Length);
        Scope.Defer(bar.removeFromParent);
        Scope.Defer(() => INodeAction.stopAllActions(bar));
    }

    private void Explode()
    {
        status = BombBulletStatus.Stay;
        Scope.Clear();
        Arm();
        Play("boom");
    }
}

public enum BombBulletStatus
{
    Prepare = 1,
    Stay = 2,
    Over = 3,
}
