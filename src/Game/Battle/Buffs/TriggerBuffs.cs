namespace Game.Battle;

/// <summary>
/// A chance that a weapon skill fires another one, or itself again. Each use of a skill can lead to a chain of up to "count" such
/// shots.
/// </summary>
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

/// <summary>The same, but only if the hero stands in a danger mark when the chain begins.</summary>
public sealed class BuffTriggerSkillByTriggerAndWarningSkill : BuffTriggerSkillByTriggerSkill
{
    protected override bool BeginsChain => InWarningArea;
}

/// <summary>A chance that a normal hit fires a weapon skill.</summary>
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
