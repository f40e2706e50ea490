namespace Game.Meta;

/// <summary>More attack.</summary>
public class AbilitySkill9008() : AbilityPropertySkill(BattleProperty.AttackRate, Aura)
{
    /// <summary>The skeleton animation of abilities that make the hero stronger.</summary>
    public const string Aura = "eft_skill_24";
}

public sealed class AbilitySkill9009 : AbilitySkill9008;

/// <summary>Raises the attack at full health.</summary>
public sealed class AbilitySkill9011() : AbilityConditionSkill(BattleProperty.AttackRate, AbilitySkill9008.Aura)
{
    protected override bool? Condition => AtFullHealth;
}

/// <summary>Raises the attack at low health.</summary>
public sealed class AbilitySkill9012() : AbilityConditionSkill(BattleProperty.AttackRate, AbilitySkill9008.Aura)
{
    protected override bool? Condition => HealthFraction <= Config.aHealthRate;
}

public sealed class AbilitySkill9013() : AbilityWarningPropertySkill(BattleProperty.AttackRate, AbilitySkill9008.Aura);

/// <summary>Raises the attack and lowers the health.</summary>
public class AbilitySkill9017 : AbilitySkill9008
{
    public override void addProperty()
    {
        base.addProperty();
        setProperty(BattleProperty.HealthRate, -Config.aRate);
    }
}

/// <summary>Raises attack and dodge and lowers the health.</summary>
public sealed class AbilitySkill9018 : AbilitySkill9017
{
    public override void addProperty()
    {
        base.addProperty();
        setProperty(BattleProperty.Dodge, Config.aRate1);
    }
}

/// <summary>Each attack raises the hero's attack. When he is hurt, the bonus is lost and a cooldown begins.</summary>
public sealed class AbilitySkill9021() : AbilityPropertySkill(null, AbilitySkill9008.Aura)
{
    private double rate;
    private float cooling;

    public override void heroOnAttackEvent(Foe foe)
    {
        if (cooling > 0 || rate >= abilityData.finalRate)
            return;

        setProperty(BattleProperty.AttackRate, rate = Math.Min(rate + Config.aRate, abilityData.finalRate));
        Announce("战斗大师", 1.5f);
    }

    public override void hurtEvent(UnitHurtParameters ps)
    {
        if (!ps.isHurt || cooling > 0)
            return;

        setProperty(BattleProperty.AttackRate, rate = 0);
        cooling = Config.aCooldown;
    }

    public override void enableUpdate(float dt) => cooling -= dt;
}
