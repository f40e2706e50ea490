/*
 * Applies a set's attack and health rates while the skill runs, and routes the hero's critical and
 * hit events to virtual handlers that subclasses override. reloadParam must supply the suit before
 * startWithUnit reads it. What the start adds is registered with Scope, which also takes it back.
 */
namespace Game.Battle;

/// <summary>The bonus of an equipment set: more attack and health. Each subclass adds one effect.</summary>
public class EquipmentSuitSkill : WornSkill
{
    public EquipmentSuitInstance suit { get; private set; } = null!;

    public override void reloadParam(Dictionary<string, object?>? parameters) =>
        suit = Given<EquipmentSuitInstance>(parameters, "suit");

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it =>
        {
            it.beforeTriggerCriticalAction += beforeTriggerCriticalAction;
            it.hurtFinalStopEvent += hurtFinalStopEvent;
        });
        SetRates(suit.skill.attackRate, suit.skill.healthRate);
        Scope.Defer(() => SetRates(0, 0));
    }

    private void SetRates(float attack, float health)
    {
        // The suffix keeps these entries apart from those a subclass sets under the bare tag;
        // otherwise a set that also raises HealthRate would overwrite its own base bonus.
        hero.setPropertyValue(BattleProperty.AttackRate, tag + "Base", attack);
        hero.setPropertyValue(BattleProperty.HealthRate, tag + "Base", health);
    }
}

/// <summary>A chance that a strike's damage leaps on to other foes.</summary>
public sealed class EquipmentSuitSkill2 : EquipmentSuitSkill
{
    public override void hurtFinalStopEvent(UnitHurtParameters ps)
    {
        // The tests run from left to right, so the chance is rolled only for a normal attack on a
        // foe.
        if (ps.IsNormalAttackOnFoe && FloatConvert.toCCRandom01(1) <= suit.skill.rate && suit.skill.config.bulletConfig is { } leap)
            hero.createTSBullet(ps.targetUnit, leap, suit.skill.config.count, ps);
    }
}
