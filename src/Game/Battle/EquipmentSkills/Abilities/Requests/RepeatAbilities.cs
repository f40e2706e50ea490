namespace Game.Battle;

/// <summary>May fire a weapon skill of its item once more when it has ended. A repeated skill is never repeated again.</summary>
public abstract class EquipmentAbilityByRepeat : EquipmentAbility
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.eSkillTriggerOverAction += eSkillTriggerOverAction);
    }

    public void eSkillTriggerOverAction(EquipmentSkill skill, bool triggerByOther)
    {
        if (!triggerByOther && IsOwn(skill))
            MayRepeat(skill.skillOrder);
    }

    protected abstract void MayRepeat(int order);
}

/// <summary>A chance to repeat any of the item's weapon skills.</summary>
public class EquipmentAbility111 : EquipmentAbilityByRepeat
{
    protected override void MayRepeat(int order)
    {
        if (!Chance(Config.rate))
            return;

        AskSkill(order, Config.count);
        triggerEffectDisplay();
    }
}

public sealed class EquipmentAbility410 : EquipmentAbility111;

public sealed class EquipmentAbility430404 : EquipmentAbility111;

/// <summary>Repeats the third weapon skill while the hero's health is low.</summary>
public sealed class EquipmentAbility412 : EquipmentAbilityByRepeat
{
    protected override void MayRepeat(int order)
    {
        if (order != 3 || HealthShare >= Config.healthRate)
            return;

        AskSkill(order);
        triggerEffectDisplay();
    }
}

/// <summary>Repeats the third weapon skill of a fist weapon until the hero takes his first hit of the wave.</summary>
public sealed class EquipmentAbility120504 : EquipmentAbilityByRepeat
{
    private bool wasHit;

    public override void BattleObject_waveStartEvent() => wasHit = false;

    public override void hurtEvent(UnitHurtParameters ps) => wasHit = true;

    protected override void MayRepeat(int order)
    {
        if (order == 3 && !wasHit && hero.hasFist)
            AskSkill(order);
    }
}
