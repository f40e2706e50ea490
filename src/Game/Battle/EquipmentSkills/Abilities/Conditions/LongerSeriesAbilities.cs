namespace Game.Battle;

/// <summary>While the condition holds, each series of the item's weapon skills has a multiple of its usual hits.</summary>
public abstract class EquipmentAbilityByTriggerCount(bool looksAtOnce) : EquipmentAbilityByCondition(0.1f, looksAtOnce)
{
    public override void stop(bool dispose)
    {
        isRate = false;
        base.stop(dispose);
    }

    protected override void Apply(bool inForce) => equipmentIns.setTriggerCountRate(inForce ? (int)MathF.Round(Config.mul) : 1);
}

/// <summary>Longer series while the hero's health is low.</summary>
public sealed class EquipmentAbility105() : EquipmentAbilityByTriggerCount(looksAtOnce: false)
{
    protected override bool Holds => HealthShare <= Config.healthRate;
}

/// <summary>Longer series while the hero's health is full.</summary>
public sealed class EquipmentAbility108() : EquipmentAbilityByTriggerCount(looksAtOnce: true)
{
    protected override bool Holds => Mathd.isZero(heroData.maxHealth - heroData.currentHealth);
}
