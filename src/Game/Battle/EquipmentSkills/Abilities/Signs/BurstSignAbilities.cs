namespace Game.Battle;

/// <summary>A burst leaves a share of its signs on the foe.</summary>
public sealed class EquipmentAbility208 : EquipmentAbility
{
    public override void triggerJQYBAction(EquipmentSkill? skill, BulletInstanceData instanceData)
    {
        if (instanceData.jqybSignCount > 0)
            hero.addSignToUnit(instanceData.targetUnit as Foe, SignCountObject.RoundUp(Config.rate * instanceData.jqybSignCount));
    }
}

/// <summary>Once in a wave, a burst may leave all its signs on the foe.</summary>
public sealed class EquipmentAbility211 : EquipmentAbility
{
    public override void BattleObject_waveStartEvent() => hero.equipmentAbility211TriggerCount = 0;

    public override void triggerJQYBAction(EquipmentSkill? skill, BulletInstanceData instanceData)
    {
        if (hero.equipmentAbility211TriggerCount > 0 || instanceData.jqybSignCount < 1 || !Chance(Config.rate))
            return;

        hero.addSignToUnit(instanceData.targetUnit as Foe, instanceData.jqybSignCount);
        hero.equipmentAbility211TriggerCount++;
    }
}
