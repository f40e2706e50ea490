namespace Game.Meta;

/// <summary>Raises a property of the hero. The value follows the ability's level.</summary>
/// <param name="saName">A skeleton animation that flashes when the skill starts; null for none.</param>
public abstract class AbilityPropertySkill(string? property, string? saName = null) : AbilitySaSkill
{
    public string? property { get; } = property;

    public virtual double propertyValue => abilityData.finalRate;

    public virtual void addProperty()
    {
        if (property != null)
            setProperty(property, propertyValue);
    }

    protected override void Begin()
    {
        addProperty();
        if (saName != null)
            FlashSa(saName);
    }

    protected override void ValuesChanged() => addProperty();
}

/// <summary>Raises a property by the ability's "count".</summary>
public abstract class AbilityCountSkill(string property) : AbilityPropertySkill(property)
{
    public override double propertyValue => abilityData.finalCount;
}

/// <summary>Raises a property by the ability's rate, and shows an aura, while a condition holds.</summary>
public abstract class AbilityConditionSkill(string property, string? aura = null) : AbilitySaSkill
{
    public override void addEffect() => ValuesChanged();

    public override void removeEffect() => ValuesChanged();

    protected override void Begin()
    {
        if (aura != null)
            AddSa(aura);
    }

    protected override void ValuesChanged()
    {
        setProperty(property, isEffect ? abilityData.finalRate : 0);
        visible = isEffect;
    }
}

/// <summary>The effect is on while the hero stands in a warning area: ground that a foe is about to attack.</summary>
public abstract class AbilityWarningSkill : AbilitySaSkill
{
    protected override bool? Condition => InWarningArea;
}

/// <summary>Raises a property while the hero stands in a warning area.</summary>
public abstract class AbilityWarningPropertySkill(string property, string? aura = null) : AbilityConditionSkill(property, aura)
{
    protected override bool? Condition => InWarningArea;
}
