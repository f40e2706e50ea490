namespace Game.Battle;

/// <summary>A critical normal attack leaves signs.</summary>
public class EquipmentAbility209 : EquipmentAbilityByCriticalAttack
{
    protected override void OnCriticalAttack(Foe foe) => hero.addSignToUnit(foe, ability.finalSignCount);
}

/// <summary>A critical normal attack leaves signs; the hero also has more critical chance.</summary>
public sealed class EquipmentAbility213 : EquipmentAbility209
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        SetShare(BattleProperty.CritChance, Config.rate);
    }
}

/// <summary>A normal attack from inside a danger mark leaves signs.</summary>
public class EquipmentAbility212 : EquipmentAbility
{
    protected virtual int Signs => Config.count;

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttackOnFoe && InDanger)
            hero.addSignToUnit(ps.targetUnit as Foe, Signs);
    }
}

/// <summary>A normal attack from inside a danger mark leaves signs, and smithing raises their number.</summary>
public sealed class EquipmentAbility220 : EquipmentAbility212
{
    protected override int Signs => ability.finalSignCount;
}
