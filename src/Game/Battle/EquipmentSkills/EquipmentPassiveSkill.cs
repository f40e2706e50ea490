namespace Game.Battle;

/// <summary>
/// What abilities and caps have in common: they last while the item is worn, and override the events that they want to hear.
/// </summary>
public abstract class EquipmentPassiveSkill : EquipmentBaseSkill
{
    /// <summary>The least seconds between two displays of its name.</summary>
    protected float _effectDelay { get; set; } = 1;

    /// <summary>Seconds since the last display.</summary>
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

    /// <summary>Shows its name over the hero, unless it did so a moment ago.</summary>
    public virtual void triggerEffectDisplay()
    {
        if (_curEffectDelay < _effectDelay)
            return;

        _curEffectDelay = 0;
        ShowName();
    }

    protected abstract void ShowName();
}
