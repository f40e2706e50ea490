namespace Game.Battle;

/// <summary>Adds damage to a skill hit after all other bonuses.</summary>
public abstract class EquipmentAbilityBySkillDamage : EquipmentAbility
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.skill)
            ps.changeReal(Extra(ps));
    }

    /// <summary>The added damage. Negative, like all damage.</summary>
    protected abstract double Extra(UnitHurtParameters hit);
}

/// <summary>More damage to foes who have wounds.</summary>
public sealed class EquipmentAbility317 : EquipmentAbilityBySkillDamage
{
    protected override double Extra(UnitHurtParameters hit) => hit.targetUnit.isDot ? hit.realBaseAttack * Config.rate : 0;
}

/// <summary>A chance of more damage for the third weapon skill.</summary>
public sealed class EquipmentAbility407 : EquipmentAbilityBySkillDamage
{
    protected override double Extra(UnitHurtParameters hit) =>
        hit.skill3Source && Chance(Config.rate) ? hit.realBaseAttack * Config.mul : 0;
}

/// <summary>A chance of more damage for the first two weapon skills.</summary>
public sealed class EquipmentAbility408 : EquipmentAbilityBySkillDamage
{
    protected override double Extra(UnitHurtParameters hit) =>
        (hit.skill1Source || hit.skill2Source) && Chance(Config.rate) ? hit.realBaseAttack * ability.finalMul : 0;
}

/// <summary>Each weapon skill draws a whole number that multiplies its damage, as long as the player has gold.</summary>
public sealed class EquipmentAbility321 : EquipmentAbilityBySkillDamage
{
    public float mul { get; private set; }

    public bool changeReal { get; private set; }

    public override void skillStartEvent(EquipmentSkill skill)
    {
        mul = IC.GetRandom((int)ability.finalMul, (int)ability.finalMul1);
        changeReal = mainData.totalShowGold > 0;
    }

    protected override double Extra(UnitHurtParameters hit) => changeReal ? hit.realAttack * Math.Max(mul - 1, 0) : 0;
}
