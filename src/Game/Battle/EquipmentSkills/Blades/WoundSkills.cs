namespace Game.Battle;

/// <summary>Starts its ability, and leaves the weapon's wounds several times on every foe within the strike's reach.</summary>
public abstract class EquipmentSkillWounding<T> : EquipmentSkillStarting<T> where T : EquipmentSkillAbility
{
    protected virtual int WoundCount => SkillConfig.count;

    public override void triggerEffect()
    {
        base.triggerEffect();
        if (_ps == null)
            return;

        var count = WoundCount;
        foreach (var foe in _ps.effectTargets)
            hero.addDotsToUnit(foe, weaponDots, count, DotSource.Skill);
    }
}

public sealed class EquipmentSkill35004 : EquipmentSkillWounding<EquipmentSkillAbility35004>;

public sealed class EquipmentSkill35005 : EquipmentSkillWounding<EquipmentSkillAbility35005>;

public sealed class EquipmentSkill35006 : EquipmentSkillWounding<EquipmentSkillAbility35006>
{
    protected override int WoundCount => base.WoundCount + (hero.triggerDotBySkill35006Func?.Invoke() ?? 0);
}

/// <summary>For a while, wounds of several layers do more damage.</summary>
public class EquipmentSkillAbility35006 : EquipmentSkillAbilityPropertyByDuration
{
    public override string propertyType => BattleProperty.MultiDotDamageRate;

    public override float propertyValue => (float)skillIns.instance.attackRateWithoutBullet;
}

public sealed class EquipmentSkillAbility35004 : EquipmentSkillAbility35006;

public sealed class EquipmentSkillAbility35005 : EquipmentSkillAbility35006;
