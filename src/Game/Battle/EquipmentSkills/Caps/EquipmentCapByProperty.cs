namespace Game.Battle;

/// <summary>A cap that raises a property of the hero, in some subclasses only with one kind of weapon or at low health.</summary>
public class EquipmentCapByProperty : EquipmentCap
{
    private readonly PhaseClock healthCheck = new() { Length = 0.1f };

    public virtual string propertyType => "";

    public virtual float propertyValue => cap.actualRate;

    public virtual int propertyWeaponCategory => cap.config.weaponCategory;

    /// <summary>Whether the amount is added to the property's extra rate instead of its value.</summary>
    public virtual bool isExtraRate => false;

    /// <summary>Whether the cap only applies while the hero's health, as a share, is below <see cref="healthRate"/>.</summary>
    public virtual bool byHealthRate => false;

    public virtual float healthRate => 0;

    public string? actualPropertyType =>
        propertyWeaponCategory == WeaponCategory.All || hero.hasWeapon(propertyWeaponCategory) ? propertyType : null;

    /// <summary>The property that the cap is raising at the moment.</summary>
    protected string? currentPropertyType => Share.Property;

    private PropertyShare Share => field ??= new(this);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Defer(removeProperty);
        if (!byHealthRate)
            addProperty();
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (!byHealthRate || !healthCheck.Passed(dt))
            return;

        healthCheck.Elapsed = 0;
        if (hero.healthIns.currentHealth / hero.healthIns.maxHealth < healthRate)
            addProperty();
        else
            removeProperty();
    }

    public override void upLevelAction() => addProperty();

    public override void upgradeCapAction(EquipmentCapInstance cap) => addProperty();

    public override void addEquipmentEvent(EquipmentInstance instance)
    {
        if (instance.config.isWeapon && !byHealthRate)
            addProperty();
    }

    public override void removeEquipmentEvent(EquipmentInstance instance)
    {
        // Removing a weapon of the loadout that the hero is not using changes nothing.
        if (instance.config.isWeapon && !byHealthRate && (hero.curWeaponData ?? instance) == instance)
            removeProperty();
    }

    public virtual void addProperty() => Share.Give(actualPropertyType, propertyValue, isExtraRate);

    public virtual void removeProperty() => Share.Withdraw();
}
