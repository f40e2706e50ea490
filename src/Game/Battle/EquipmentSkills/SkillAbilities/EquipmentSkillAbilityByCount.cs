namespace Game.Battle;

/// <summary>Ends after so many effects.</summary>
public class EquipmentSkillAbilityByCount : EquipmentSkillAbility
{
    public virtual int maxCount => SkillConfig.count;

    protected int _currentCount { get; set; }

    /// <summary>Counts one effect.</summary>
    public virtual void triggerEffect() => normalOver |= ++_currentCount >= maxCount;
}
