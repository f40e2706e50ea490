namespace Game.Battle;

/// <summary>Acts each time that weapon skills have started "acount" times, and once when a wave's fighting begins.</summary>
public abstract class BookSkillByESkillCount : BookSkill
{
    private int currentCount;

    public virtual int maxCount => BookConfig.aCount;

    public virtual bool needTriggerEffectByWaveStart => true;

    public virtual bool checkCanTriggerEffect() => true;

    /// <param name="skill">The weapon skill; null at the beginning of a wave.</param>
    public abstract void triggerEffect(EquipmentSkill? skill);

    public override void skillStartEvent(EquipmentSkill skill)
    {
        if (checkCanTriggerEffect() && Counted(ref currentCount, maxCount))
            triggerEffect(skill);
    }

    public override void BattleObject_waveStayEvent()
    {
        if (needTriggerEffectByWaveStart)
            triggerEffect(null);
    }
}

/// <summary>Acts at every "acount"-th normal attack that hits.</summary>
public abstract class BookSkillByNormalAttackCount : BookSkill
{
    private int battleCount;

    public virtual int maxBattleCount => BookConfig.aCount;

    public virtual bool checkCanTriggerEffect() => true;

    public abstract void triggerEffect(Foe? foe);

    public override void heroOnAttackEvent(Foe foe)
    {
        if (checkCanTriggerEffect() && Counted(ref battleCount, maxBattleCount))
            triggerEffect(foe);
    }
}
