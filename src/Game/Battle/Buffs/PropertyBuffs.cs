/*
 * Buffs that set the property named in their row to a value while an effect is on, and back to 0
 * when it ends. Most subclasses only supply a Condition on health, automatic fighting or the
 * warning area. The permanent and the cooldown buffs set isEffect themselves instead. addEffect
 * and removeEffect both pass through Hold.
 */
namespace Game.Battle;

/// <summary>Raises the row's property while <see cref="GrowthSkill.isEffect"/> is set.</summary>
public abstract class BuffConditionSkill : BuffSkill
{
    public string? property => Config.property;

    public virtual double propertyValue => Config.rate;

    public override void addEffect() => Hold(propertyValue);

    public override void removeEffect() => Hold(0);

    private void Hold(double value)
    {
        // A row without a property changes nothing here, which lets subclasses use the condition
        // or isEffect for effects of their own.
        if (property != null)
            setProperty(property, value);
    }
}

/// <summary>Raises the property for as long as the hero has the buff.</summary>
public class BuffPropertySkill : BuffConditionSkill
{
    protected override void Begin() => isEffect = true;
}

public sealed class BuffTimePropertySkill : BuffPropertySkill
{
    public override double propertyValue => Config.time;
}

public sealed class BuffAutoAttackSkill : BuffConditionSkill
{
    protected override bool? Condition => battleObject.autoAttacking;
}

public sealed class BuffHighHealthSkill : BuffConditionSkill
{
    /// <summary>
    /// The threshold itself counts: with aRate 0.8, the effect holds at exactly 80% health.
    /// </summary>
    protected override bool? Condition => HealthFraction >= Config.aRate;
}

public class BuffLowHealthSkill : BuffConditionSkill
{
    protected override bool? Condition => HealthFraction <= Config.aRate;
}

public class BuffFullHealthSkill : BuffConditionSkill
{
    protected override bool? Condition => AtFullHealth;
}

public sealed class BuffNotFullHealthSkill : BuffConditionSkill
{
    protected override bool? Condition => !AtFullHealth;
}

public sealed class BuffWarningSkill : BuffConditionSkill
{
    protected override bool? Condition => InWarningArea;
}

/// <summary>For a property that is a number of seconds.</summary>
public abstract class BuffConditionSkillByTime : BuffConditionSkill
{
    public override double propertyValue => Config.time;
}

public sealed class BuffAutoAttackSkillByTime : BuffConditionSkillByTime
{
    protected override bool? Condition => battleObject.autoAttacking;
}

public sealed class BuffHighHealthSkillByTime : BuffConditionSkillByTime
{
    protected override bool? Condition => HealthFraction >= Config.aRate;
}

/// <summary>Raises the property for "time" seconds after a trigger, and then ignores triggers for "aTime" seconds.</summary>
public abstract class BuffCooldownSkill : BuffConditionSkill
{
    /// <summary>
    /// Starts at infinity so that the very first trigger passes the cooldown check.
    /// </summary>
    private float sinceTrigger = float.PositiveInfinity;

    /// <summary>
    /// One clock, counted from the last accepted trigger, serves both the effect and the cooldown.
    /// With time 3 and aTime 5, the effect ends at 3 seconds and triggers are accepted again from
    /// 8.
    /// </summary>
    public override void enableUpdate(float dt) => isEffect = (sinceTrigger += dt) < Config.time;

    protected void Trigger()
    {
        // Triggers during the effect are ignored too, so they neither extend nor restart it.
        if (sinceTrigger >= Config.time + Config.aTime)
            (sinceTrigger, isEffect) = (0, true);
    }
}

public sealed class BuffCooldownSkillByDodge : BuffCooldownSkill
{
    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) => Trigger();
}

public class BuffCooldownSkillByHurt : BuffCooldownSkill
{
    public override void hurtEvent(UnitHurtParameters ps)
    {
        // A dodged hit, or one that changed no health, must not use up the cooldown.
        if (HasLanded(ps))
            Trigger();
    }
}
