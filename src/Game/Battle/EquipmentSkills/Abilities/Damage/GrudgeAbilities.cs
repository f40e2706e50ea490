namespace Game.Battle;

/// <summary>Counts the hits that the hero takes, up to a limit. His next skill hit uses up the whole count for a bonus.</summary>
public abstract class EquipmentAbilityByGrudge : EquipmentAbility
{
    private int _count;

    public override void hurtEvent(UnitHurtParameters ps) => _count = Math.Min(_count + 1, Config.count);

    /// <returns>The bonus rate for this hit; 0 if it is no skill hit or nothing was counted.</returns>
    protected float Spend(UnitHurtParameters hit)
    {
        if (!hit.skill || _count < 1)
            return 0;

        var worth = Config.rate * _count;
        _count = 0;
        triggerEffectDisplay();
        return worth;
    }
}

/// <summary>The counted hits raise the skill hit's critical chance.</summary>
public sealed class EquipmentAbility104 : EquipmentAbilityByGrudge
{
    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (Spend(ps) is > 0 and var chance)
            ps.updateCrit(chance, 0);
    }
}

/// <summary>The counted hits raise the skill hit's damage.</summary>
public sealed class EquipmentAbility106 : EquipmentAbilityByGrudge
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps) =>
        ps.changeReal(ps.realBaseAttack * Spend(ps));
}
