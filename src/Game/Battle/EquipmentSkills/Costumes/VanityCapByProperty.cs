namespace Game.Battle;

/// <summary>A costume's cap that raises a property of the hero.</summary>
public abstract class VanityCapByProperty(string propertyType) : VanityCap
{
    public virtual float propertyValue => cap.rate;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Set(propertyValue);
        Scope.Defer(() => Set(0));
    }

    private void Set(float amount) => hero.setPropertyValue(propertyType, tag, amount, source: BattlePropertySource.Education);
}

public sealed class VanityCapByAttack() : VanityCapByProperty(BattleProperty.Attack)
{
    public override float propertyValue => cap.count;
}

public sealed class VanityCapByHealth() : VanityCapByProperty(BattleProperty.Health)
{
    public override float propertyValue => cap.count;
}

public sealed class VanityCapByHealthRate() : VanityCapByProperty("healthRate");

public sealed class VanityCapByESkill() : VanityCapByProperty("skillDamageRate");

public sealed class VanityCapByESkill1() : VanityCapByProperty("skill1DamageRate");

public sealed class VanityCapByESkill2() : VanityCapByProperty("skill2DamageRate");

public sealed class VanityCapByESkill3() : VanityCapByProperty("skill3DamageRate");

public sealed class VanityCapByHitflyDamage() : VanityCapByProperty("hitFlyDamage");

public sealed class VanityCapByNormalDamage() : VanityCapByProperty("normalDamageRate");

public sealed class VanityCap350002() : VanityCapByProperty("multiDotDamageRate");

public sealed class VanityCap850003() : VanityCapByProperty("skillDamageRate");
