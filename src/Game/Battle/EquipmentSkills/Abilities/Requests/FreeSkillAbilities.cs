namespace Game.Battle;

/// <summary>Each effect of the item's first two skills also fires the third one, which uses a share of the signs.</summary>
public sealed class EquipmentAbility205 : EquipmentAbility
{
    public override void skillEffectEvent(EquipmentSkill skill, ESkillEffectParameters ps)
    {
        if (!IsOwn(skill) || skill.skillOrder == 3)
            return;

        AskSkill(3, rate: 1 - Config.rate);
        triggerEffectDisplay();
    }
}

/// <summary>Each dodge fires the second weapon skill.</summary>
public sealed class EquipmentAbility304 : EquipmentAbility
{
    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData)
    {
        AskSkill(2, Config.count);
        triggerEffectDisplay();
    }
}

/// <summary>Each dodge fires the third weapon skill.</summary>
public sealed class EquipmentAbility403 : EquipmentAbility
{
    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData)
    {
        AskSkill(3);
        triggerEffectDisplay();
    }
}

/// <summary>Throwing foes into the air may fire the third weapon skill.</summary>
public class EquipmentAbility404 : EquipmentAbility
{
    public override void triggerEnemyHitflyAction(ESkillEffectParameters ps)
    {
        if (!Chance(Config.rate))
            return;

        AskSkill(3);
        triggerEffectDisplay();
    }
}

public sealed class EquipmentAbility411 : EquipmentAbility404;

/// <summary>A critical normal attack may fire the third weapon skill.</summary>
public sealed class EquipmentAbility409 : EquipmentAbilityByCriticalAttack
{
    protected override void OnCriticalAttack(Foe foe)
    {
        if (!Chance(Config.rate))
            return;

        AskSkill(3);
        triggerEffectDisplay();
    }
}
