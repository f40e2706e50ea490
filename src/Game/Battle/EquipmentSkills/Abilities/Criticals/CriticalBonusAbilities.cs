namespace Game.Battle;

/// <summary>At low health, skill hits get more critical chance and critical damage.</summary>
public sealed class EquipmentAbility102 : EquipmentAbility
{
    /// <summary>Whether the ability has raised the hit that is being calculated.</summary>
    private bool _trigger;

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        _trigger = ps.skill && HealthShare < Config.healthRate;
        if (_trigger)
            ps.updateCrit(Config.rate, Config.mul);
    }

    public override void afterTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (_trigger && ps is { skill: true, critical: true })
            triggerEffectDisplay();
        _trigger = false;
    }
}

/// <summary>Critical hits of the first two weapon skills get a critical damage rate of the ability's own.</summary>
public sealed class EquipmentAbility207 : EquipmentAbility
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.skill1Source || ps.skill2Source)
            ps.updateCritDamageRate(ability.finalRate);
    }
}

/// <summary>Normal attacks do more damage and are critical more often, most often from inside a danger mark.</summary>
public sealed class EquipmentAbility319 : EquipmentAbility
{
    public override void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttack)
            ps.extraRate += ability.finalMul;
    }

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttack)
            ps.updateCrit(ability.finalRate + (InDanger ? ability.finalRate1 : 0), 0);
    }
}

/// <summary>Normal attacks get more critical chance and critical damage.</summary>
public sealed class EquipmentAbility322 : EquipmentAbility
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttack)
            ps.updateCrit(Config.rate, Config.mul);
    }
}
