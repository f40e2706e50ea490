namespace Game.Battle;

/// <summary>Whenever a wound does damage, a second hit may follow.</summary>
public abstract class EquipmentAbilityBySecondHit(params UnitHurtType[] hurtTypes) : EquipmentAbility
{
    /// <summary>A second hit that counts as a wound sets off the next one; such a chain ends here.</summary>
    public const int MaxLinks = 20;

    private int links;

    /// <summary>The second hit's damage as a share of the first.</summary>
    protected abstract float Strength { get; }

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (!ps.dot || ps.targetUnit is not { active: true } target || links >= MaxLinks || !Chance(Config.rate))
            return;

        links++;
        new UnitHurtParameters(hurtTypes)
        {
            sourceUnit = hero, targetUnit = target, change = ps.change * Strength, triggerSound = false,
        }.hurt();
        links--;
        triggerEffectDisplay();
    }
}

/// <summary>The second hit is an inner injury.</summary>
public sealed class EquipmentAbility307() : EquipmentAbilityBySecondHit(UnitHurtType.Inner)
{
    protected override float Strength => Config.rate1;
}

/// <summary>The second hit counts as a wound and an inner injury, so that another one may follow it.</summary>
public sealed class EquipmentAbility316() : EquipmentAbilityBySecondHit(UnitHurtType.Dot, UnitHurtType.Inner)
{
    protected override float Strength => 1;
}
