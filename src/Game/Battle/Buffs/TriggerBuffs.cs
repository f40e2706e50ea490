namespace Game.Battle;

/// <summary>A weapon skill may set off another, or itself again: up to "count" times for each of its own uses.</summary>
public class BuffTriggerSkillByTriggerSkill : BuffSkill
{
    private int chained;

    protected virtual bool BeginsChain => true;

    public override void eSkillTriggerOverAction(EquipmentSkill skill, bool triggerByOther)
    {
        if (triggerByOther ? chained >= Math.Max(Config.count, 1) : !BeginsChain)
            return;

        if (!triggerByOther)
            chained = 0;
        if (!Happens(Config.rate))
            return;

        chained++; // first, since the skill may be over before the call returns
        hero.eSkillByOthersTriggerAction?.Invoke(new() { order = Config.skillOrder != 0 ? Config.skillOrder : skill.skillOrder });
    }
}

/// <summary>The same, but a chain begins only on marked ground.</summary>
public sealed class BuffTriggerSkillByTriggerAndWarningSkill : BuffTriggerSkillByTriggerSkill
{
    protected override bool BeginsChain => InWarningArea;
}

/// <summary>A normal hit may set off a weapon skill.</summary>
public sealed class BuffTriggerSkillByNormalHurtSkill : BuffSkill
{
    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (!IsNormalHit(ps) || !Happens(Config.aRate))
            return;

        for (var left = Math.Max(Config.count, 1); left > 0; left--)
            hero.eSkillByOthersTriggerAction?.Invoke(new() { order = Math.Max(Config.skillOrder, 1) });
    }
}
