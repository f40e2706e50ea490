/*
 * Adds one amount to one hero property for as long as the cap runs. The constructor argument picks
 * the property, and propertyValue supplies the amount from the cap's config. Starting the cap
 * writes that amount under the skill's tag, and a step deferred to Scope writes 0 under the same
 * tag.
 */
namespace Game.Battle;

/// <summary>A costume's cap that raises a property of the hero.</summary>
public abstract class VanityCapByProperty(string propertyType) : VanityCap
{
    /// <summary>
    /// Read once, at the start, so a later change of the config does not reach the hero.
    /// </summary>
    public virtual float propertyValue => cap.rate;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Set(propertyValue);
        // Zero replaces the tagged amount: a cap with rate 0.1 sets 0.1 here, then 0.
        Scope.Defer(() => Set(0));
    }

    private void Set(float amount) => hero.setPropertyValue(propertyType, tag, amount, source: BattlePropertySource.Education);
}

public sealed class VanityCapByAttack() : VanityCapByProperty(BattleProperty.Attack)
{
    /// <summary>
    /// Takes the amount from count, because the inherited getter would return rate.
    /// </summary>
    public override float propertyValue => cap.count;
}

public sealed class VanityCapByHealth() : VanityCapByProperty(BattleProperty.Health)
{
    public override float propertyValue => cap.count;
}

public sealed class VanityCapByHealthRate() : VanityCapByProperty(BattleProperty.HealthRate);

public sealed class VanityCapByESkill() : VanityCapByProperty(BattleProperty.SkillDamageRate);

public sealed class VanityCapByESkill1() : VanityCapByProperty(BattleProperty.Skill1DamageRate);

public sealed class VanityCapByESkill2() : VanityCapByProperty(BattleProperty.Skill2DamageRate);

public sealed class VanityCapByESkill3() : VanityCapByProperty(BattleProperty.Skill3DamageRate);

public sealed class VanityCapByHitflyDamage() : VanityCapByProperty(BattleProperty.HitFlyDamage);

public sealed class VanityCapByNormalDamage() : VanityCapByProperty(BattleProperty.NormalDamageRate);

public sealed class VanityCap350002() : VanityCapByProperty(BattleProperty.MultiDotDamageRate);

public sealed class VanityCap850003() : VanityCapByProperty(BattleProperty.SkillDamageRate);
