namespace Game.Meta;

/// <summary>Holds a property of the hero, which follows the ability's level.</summary>
/// <param name="saName">A figure that flashes when the skill starts.</param>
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
        if (saName != null && !hero.isHidden)
            Flash(saName, "skill2");
    }

    protected override void ValuesChanged() => addProperty();
}

/// <summary>Holds its count in a property.</summary>
public abstract class AbilityCountSkill(string property) : AbilityPropertySkill(property)
{
    public override double propertyValue => abilityData.finalCount;
}

/// <summary>Holds its rate in a property, and shows a figure, while a condition holds.</summary>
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

/// <summary>Its effect is on while the hero stands on ground that a foe has marked for an attack.</summary>
public abstract class AbilityWarningSkill : AbilitySaSkill
{
    protected override bool? Condition => InWarningArea;
}

/// <summary>Holds a property while the hero stands on marked ground.</summary>
public abstract class AbilityWarningPropertySkill(string property, string? aura = null) : AbilityConditionSkill(property, aura)
{
    protected override bool? Condition => InWarningArea;
}
