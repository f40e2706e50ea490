namespace Game.Battle;

/// <summary>
/// The base of abilities and caps: they last while the item is worn. Subclasses override the events they need.
/// </summary>
public abstract class EquipmentPassiveSkill : EquipmentBaseSkill
{
    /// <summary>Minimum seconds between two displays of the skill's name.</summary>
    protected float _effectDelay { get; set; } = 1;

    /// <summary>Seconds since the skill's name was last shown.</summary>
    protected float _curEffectDelay { get; set; } = 1;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        ListenToHero();
    }

    public override void update(float dt)
    {
        base.update(dt);
        _curEffectDelay += dt;
    }

    public override void addUnitHurtType(IHurtParameters parameters) => parameters.addHurtType(UnitHurtType.Skill);

    /// <summary>Shows the skill's name over the hero, unless it was shown a moment ago.</summary>
    public virtual void triggerEffectDisplay()
    {
        if (_curEffectDelay < _effectDelay)
            return;

        _curEffectDelay = 0;
        ShowName();
    }

    protected abstract void ShowName();
}
