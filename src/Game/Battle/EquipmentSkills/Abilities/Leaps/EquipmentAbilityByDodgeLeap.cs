namespace Game.Battle;

/// <summary>After so many dodges, the damage of the next normal attack leaps on to other foes.</summary>
public abstract class EquipmentAbilityByDodgeLeap : EquipmentAbility
{
    private int _currentCount;
    private bool _needTriggerEffect;

    protected abstract int DodgesNeeded { get; }

    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) =>
        _needTriggerEffect |= CountUp(ref _currentCount, DodgesNeeded);

    public override void hurtFinalStopEvent(UnitHurtParameters ps)
    {
        if (!_needTriggerEffect || !ps.IsNormalAttackOnFoe)
            return;

        _needTriggerEffect = false;
        hero.createTSBullet(ps.targetUnit, Config.bulletConfig!, Leaps(), ps);
    }

    protected abstract int Leaps();
}

/// <summary>Attacks leap on after dodges; the hero also dodges more and his normal attacks do more damage.</summary>
public class EquipmentAbility112 : EquipmentAbilityByDodgeLeap
{
    protected override int DodgesNeeded => Config.maxCount;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        SetShare(BattleProperty.Dodge, Config.rate);
        upgradeLevelAction();
    }

    public override void upgradeLevelAction() => SetShare(BattleProperty.NormalDamageRate, ability.finalMul);

    protected override int Leaps() => Config.count;
}

public sealed class EquipmentAbility130404 : EquipmentAbility112;
