namespace Game.Battle;

/// <summary>Adds to a skill hit whose damage is otherwise final.</summary>
public abstract class EquipmentAbilityBySkillDamage : EquipmentAbility
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.skill)
            ps.changeReal(Extra(ps));
    }

    /// <summary>Below 0, as all damage is.</summary>
    protected abstract double Extra(UnitHurtParameters hit);
}

/// <summary>Against the wounded.</summary>
public sealed class EquipmentAbility317 : EquipmentAbilityBySkillDamage
{
    protected override double Extra(UnitHurtParameters hit) => hit.targetUnit.isDot ? hit.realBaseAttack * Config.rate : 0;
}

/// <summary>By chance, for the third weapon skill.</summary>
public sealed class EquipmentAbility407 : EquipmentAbilityBySkillDamage
{
    protected override double Extra(UnitHurtParameters hit) =>
        hit.skill3Source && Chance(Config.rate) ? hit.realBaseAttack * Config.mul : 0;
}

/// <summary>By chance, for the first two weapon skills.</summary>
public sealed class EquipmentAbility408 : EquipmentAbilityBySkillDamage
{
    protected override double Extra(UnitHurtParameters hit) =>
        (hit.skill1Source || hit.skill2Source) && Chance(Config.rate) ? hit.realBaseAttack * ability.finalMul : 0;
}

/// <summary>Each weapon skill draws a whole multiplier for skill damage, as long as the player has gold.</summary>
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
