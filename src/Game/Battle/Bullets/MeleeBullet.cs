namespace Game.Battle;

/// <summary>
/// A melee strike. It reaches everybody whom the hit boxes of its unit's figure touch. Foes' strikes do damage by themselves; for
/// the hero's it only reports whom he reached, and he does the damage.
/// </summary>
public class MeleeBullet : Bullet
{
    public override bool needSkeletonIgnoreBody => true;

    protected override BulletType Shape => BulletType.Sa;

    protected override void popExtraParts()
    {
        base.popExtraParts();
        Clock.Start(instanceData.duration);
        _damageObject.damageType = instanceData.damageType;
        skeletonBody.addGroup(instanceData.boxSa);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (instanceData.duration > 0 && Clock.Passed(dt))
            deleteDirty();
    }

    public override void triggerTargetDamage(Unit unit)
    {
        if (instanceData.sourceUnit is HealthUnit { group: not UnitGroup.Foe } striker)
            striker.triggerTargetDamageByMeleeBullet(unit);
        else
            base.triggerTargetDamage(unit);
    }

    public override UnitHurtParameters getHurtParameters(Unit unit)
    {
        var parameters = base.getHurtParameters(unit);
        parameters.addHurtSource(UnitHurtSource.Normal);
        return parameters;
    }

    protected override void pushExtraParts(bool dispose)
    {
        skeletonBody.removeGroup(instanceData.boxSa);
        base.pushExtraParts(dispose);
    }
}
