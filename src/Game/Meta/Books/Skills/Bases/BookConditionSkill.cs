namespace Game.Battle;

/// <summary>A skill whose effect is on while a condition holds. An aura at the hero's feet may show that.</summary>
/// <param name="aura">One of <see cref="BookAura"/>; null for none.</param>
public abstract class BookConditionSkill(string? aura = null) : BookSaSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        if (aura != null)
            AddSa(aura);
    }

    public override void addEffect() => visible = true;

    public override void removeEffect() => visible = false;
}

/// <summary>Raises one property while its effect is on. The value follows the book's level.</summary>
public abstract class BookConditionPropertySkill(string held, string? aura, BookValue? value) : BookConditionSkill(aura)
{
    public string property => held;

    public double propertyValue => (value ?? BookValue.Rate).Of(bookData);

    public override void addEffect()
    {
        base.addEffect();
        addProperty();
    }

    public override void removeEffect()
    {
        base.removeEffect();
        removeProperty();
    }

    public void addProperty()
    {
        if (isEffect)
            setProperty(property, propertyValue);
    }

    public void removeProperty() => setProperty(property, 0);

    protected override void ValuesChanged() => addProperty();
}

public abstract class BookLowHealthSkill(string held, string? aura = null, BookValue? value = null)
    : BookConditionPropertySkill(held, aura, value)
{
    protected override bool? Condition => AtLowHealth;
}

public abstract class BookFullHealthSkill(string held, string? aura = null) : BookConditionPropertySkill(held, aura, null)
{
    protected override bool? Condition => AtFullHealth;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        isEffect = AtFullHealth;
    }
}

/// <summary>Raises a property while auto-attack is on.</summary>
public abstract class BookAutoSkill(string held, string? aura = null) : BookConditionPropertySkill(held, aura, null)
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        isEffect = battleObject.autoAttacking;
    }

    public override void changeToAutoAttackAction() => isEffect = true;

    public override void changeToManualAttackAction() => isEffect = false;
}

/// <summary>
/// Adds dodge while the total stays below "arate". The total includes this skill's own share, so the effect flickers near the
/// limit.
/// </summary>
public abstract class BookCappedDodgeSkill() : BookConditionPropertySkill(BattleProperty.Dodge, null, null)
{
    protected virtual bool HoldsItsWeapon => true;

    protected override bool? Condition => HoldsItsWeapon && hero.getProperty(property) + propertyValue < BookConfig.aRate;
}
