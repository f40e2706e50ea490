namespace Game.Battle;

/// <summary>A normal attack may hold its target in place and leap on to hold others.</summary>
public sealed class EquipmentAbility120704 : EquipmentAbility
{
    private readonly LockingStrike strike = new();

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps) => strike.Draw(hero, Config, ps, ps.IsNormalAttack);

    public override void hurtFinalStopEvent(UnitHurtParameters ps) => strike.LeapOn(hero, Config, ps);
}

/// <summary>A normal attack may hold its target in place and leap on to hold others. The ability costs the hero health.</summary>
public sealed class EquipmentAbility130504 : EquipmentAbilityBySacrifice
{
    private readonly LockingStrike strike = new();

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps) => strike.Draw(hero, Config, ps, ps.IsNormalAttack);

    public override void hurtFinalStopEvent(UnitHurtParameters ps) => strike.LeapOn(hero, Config, ps);
}

/// <summary>Remembers from the start of a hit to its end whether it was chosen to hold its target.</summary>
internal sealed class LockingStrike
{
    private bool needTriggerEffect;

    public void Draw(Hero hero, EquipmentAbilityConfig config, UnitHurtParameters hit, bool isNormalAttack)
    {
        needTriggerEffect = isNormalAttack && FloatConvert.toCCRandom01(1) < config.rate;
        if (needTriggerEffect)
            hit.lockTime = config.time + (float)hero.dingShenTime;
    }

    public void LeapOn(Hero hero, EquipmentAbilityConfig config, UnitHurtParameters hit)
    {
        if (!needTriggerEffect || hit.targetUnit.group != UnitGroup.Foe)
            return;

        needTriggerEffect = false;
        hero.createTSBullet(hit.targetUnit, config.bulletConfig!, config.count, hit, config.time);
    }
}
