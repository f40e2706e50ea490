namespace Game.Battle;

/// <summary>A weapon skill that fires one shot. Subclasses only define that shot.</summary>
public abstract class EquipmentSkillByShot(float delay = 0) : EquipmentSkillByOnce
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        _effectDelay = delay;
    }

    public override void triggerEffect()
    {
        base.triggerEffect();
        hero.createBullet(Shot());
    }

    protected abstract BulletInstanceData Shot();
}
