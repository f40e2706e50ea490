namespace Game.Battle;

/// <summary>Ends after its duration or so many effects, whichever comes first.</summary>
public class EquipmentSkillAbilityByDurationAndCount : EquipmentSkillAbilityByDuration
{
    public virtual int maxCount => SkillConfig.count;

    protected int _currentCount { get; set; }

    /// <summary>Counts one effect.</summary>
    public virtual void triggerEffect() => normalOver |= ++_currentCount >= maxCount;
}
