namespace Game.Battle;

/// <summary>
/// Turns hits of one kind into certain critical hits by chance, with a critical damage rate of the ability's own.
/// </summary>
public abstract class EquipmentAbilityByCertainCritical : EquipmentAbility
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (!Fits(ps) || ps.critical || !Chance(Config.rate))
            return;

        ps.updateCritChance(1);
        ps.updateCritDamageRate(Config.rate1);
        triggerEffectDisplay();
    }

    protected abstract bool Fits(UnitHurtParameters hit);
}

/// <summary>Certain critical hits for all weapon skills.</summary>
public sealed class EquipmentAbility107 : EquipmentAbilityByCertainCritical
{
    protected override bool Fits(UnitHurtParameters hit) => hit.skill1Source || hit.skill2Source || hit.skill3Source;
}

/// <summary>Certain critical hits for blows that throw a foe into the air.</summary>
public sealed class EquipmentAbility306 : EquipmentAbilityByCertainCritical
{
    protected override bool Fits(UnitHurtParameters hit) => hit.hitfly;
}

/// <summary>Certain critical hits for the first two weapon skills.</summary>
public sealed class EquipmentAbility309 : EquipmentAbilityByCertainCritical
{
    protected override bool Fits(UnitHurtParameters hit) => hit.skill1Source || hit.skill2Source;
}
