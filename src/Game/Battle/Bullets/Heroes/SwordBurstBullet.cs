/*
 * Sword energy hangs over one unit and bursts on it. popExtraParts sets the figure's size and
 * layer, while FollowTarget and ShowBurst are left for derived classes to call, to keep the place
 * above the head and to play the effect below. Damage carries the JQYB source, and each success is
 * passed to the hero's triggerJQYBAction.
 */
namespace Game.Battle;

/// <summary>The energy of swords that hangs over a unit's head, follows it, and hurts only it.</summary>
public abstract class SwordBurstBullet : Bullet
{
    /// <summary>The scale of sword and burst: the foe below must stay visible.</summary>
    public const float Size = 0.72f;

    private const float OverHead = 0.8f;
    private const float BurstBelow = 2;

    protected override bool needAnimationEvent => true;

    protected override bool playsAtOnce => false;

    protected override BulletType Shape => BulletType.Circle;

    protected override DamageType DamageType => DamageType.None;

    public override UnitHurtParameters getHurtParameters(Unit unit)
    {
        var parameters = base.getHurtParameters(unit);
        parameters.addHurtSource(UnitHurtSource.JQYB);
        return parameters;
    }

    public override void triggerTargetDamageSucc(Unit unit)
    {
        base.triggerTargetDamageSucc(unit);
        (instanceData.sourceUnit as Hero)?.triggerJQYBAction?.Invoke(instanceData.equipmentSkill, instanceData);
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        if (sa == null)
            return;

        sa.scale = Size;
        sa.zLayer = SortingLayer.UnitEffect;
        sa.zOrder = 0;
    }

    /// <summary>
    /// Once the target is inactive the reference is dropped, so the bullet stays at its last place
    /// and does not jump if that unit becomes active again. The node must have a parent.
    /// </summary>
    protected void FollowTarget()
    {
        if (instanceData.targetUnit is { active: true } target)
            xy = target.getHeadXY(node.parent!, new Vector2(0, OverHead));
        else
            instanceData.targetUnit = null;
    }

    /// <summary>Plays a burst once on the unit below.</summary>
    protected void ShowBurst(SkeletonAnimation? burst, string animation)
    {
        if (burst == null)
            return;

        node.parent!.addChild(burst);
        burst.zLayer = SortingLayer.UnitEffect;
        burst.scale = Size;
        burst.zOrder = 0;
        burst.enableSort = false;
        // Measured from the sword, not the head: with the head at height 3 the sword hangs at 3.8
        // and the burst plays at 1.8.
        burst.xy = xy - new Vector2(0, BurstBelow);
        burst.runRemoveActionByAnimationAsINode(animation);
    }
}
