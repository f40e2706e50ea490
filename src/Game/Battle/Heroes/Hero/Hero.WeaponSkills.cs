/*
 * Keeps the charged weapon skills in eSkills, tells listeners how the current one proceeds, and
 * runs the wait before the hero may change his loadout. A skill enters through addESkill and
 * leaves through triggerESkillStop, removeESkill or a reset; the trigger methods act only for
 * currentESkill. The wait goes from Prepare through Stay to Over, and addEquipmentToggleCount
 * advances it. startSkill begins with nothing charged, and stopSkill drops what is left.
 */
namespace Game.Battle;

/// <summary>
/// Charged weapon skills wait here for the hero's next strike. After a number of strikes he may also change his weapon.
/// </summary>
public partial class Hero
{
    /// <summary>
    /// How many counted calls end the wait; taken from the hero's config on entering Stay.
    /// </summary>
    private int _toggleCount;
    private int _currentToggleCount;

    /// <summary>Raised when a weapon skill is charged.</summary>
    public event Action<EquipmentSkill>? eSkillAddEvent;

    public event Action<EquipmentSkill>? eSkillStartEvent;

    public event Action<EquipmentSkill>? eSkillStopEvent;

    /// <summary>Raised when a skill of the equipment took effect.</summary>
    public event Action<EquipmentSkill, ESkillEffectParameters>? eSkillEffectEvent;

    /// <summary>The charged weapon skills.</summary>
    public List<EquipmentSkill> eSkills { get; private set; } = [];

    /// <summary>The weapon skill of the current strike.</summary>
    public EquipmentSkill? currentESkill { get; private set; }

    public HeroToggleStatus toggleStatus
    {
        get => TogglePhase.Current;
        set => TogglePhase.Current = value;
    }

    /// <summary>
    /// Made on first use, because a field initializer cannot refer to the instance method
    /// EnterTogglePhase.
    /// </summary>
    private Phases<HeroToggleStatus> TogglePhase => field ??= new(EnterTogglePhase);

    /// <summary>The share of the waiting time that is left, from 1 to 0.</summary>
    public float toggleProgress =>
        _toggleCount == 0 ? 0 : Math.Clamp((_toggleCount - _currentToggleCount) / (float)_toggleCount, 0, 1);

    /// <summary>Whether the hero may change his loadout now.</summary>
    public bool canToggle => toggleStatus == HeroToggleStatus.Over && tryUseType == TryUseType.None;

    public void enterToggleStay() => toggleStatus = HeroToggleStatus.Over;

    public void addEquipmentToggleCount()
    {
        // Calls count only during Stay. With a cooldown of 3, the third call raises the count to 3
        // and ends the wait.
        if (toggleStatus == HeroToggleStatus.Stay && ++_currentToggleCount >= _toggleCount)
            toggleStatus = HeroToggleStatus.Over;
    }

    public void addESkill(EquipmentSkill skill)
    {
        // Added before the event, so that listeners already find the skill in eSkills.
        eSkills.Add(skill);
        eSkillAddEvent?.Invoke(skill);
    }

    public void removeESkill(EquipmentSkill skill) => eSkills.Remove(skill);

    public void triggerESkillStart(EquipmentSkill skill)
    {
        if (skill == currentESkill)
            eSkillStartEvent?.Invoke(skill);
    }

    public void triggerESkillEffect(EquipmentSkill skill, ESkillEffectParameters parameters)
    {
        if (skill == currentESkill)
            eSkillEffectEvent?.Invoke(skill, parameters);
    }

    public void triggerESkillStop(EquipmentSkill skill)
    {
        if (skill != currentESkill)
            return;

        // Listeners run first, while the skill is still in eSkills and has its old status.
        eSkillStopEvent?.Invoke(skill);
        skill.status = EquipmentSkillStatus.Prepare;
        removeESkill(skill);
    }

    /// <summary>Resets the charges of all weapon skills.</summary>
    public void resetEquipmentSkill()
    {
        forgetReadySkills();
        foreach (var skill in equipmentInsList.SelectMany(static worn => worn.skills.Values))
            skill.resetTriggerNum();
    }

    public override void startSkill()
    {
        base.startSkill();
        eSkills = [];
        currentESkill = null;
        if (!isShadow && !isAIOnlyAtk)
            triggerSkillInterval(nameof(HeroHealthSkill), Core.Tag.HealthDisplay);
        triggerSkillInterval(nameof(HeroAdventureEffect), Core.Tag.Display);
        triggerSkillInterval(nameof(HeroStunSkill), Core.Tag.Stun);
    }

    public override void stopSkill()
    {
        // Removed in the reverse order of startSkill. The health tag is removed for shadows too,
        // although they were given no health skill.
        removeSkillByTag(Core.Tag.Stun);
        removeSkillByTag(Core.Tag.Display);
        removeSkillByTag(Core.Tag.HealthDisplay);
        removeStageSkill();
        eSkills.Clear();
        currentESkill = null;
        eSkillStartEvent = null;
        eSkillEffectEvent = null;
        eSkillStopEvent = null;
        base.stopSkill();
    }

    private void forgetReadySkills()
    {
        currentESkill = null;
        foreach (var skill in eSkills)
        {
            // Only skills in Stay go back to Prepare; any other status is left as it is.
            if (skill.status == EquipmentSkillStatus.Stay)
                skill.status = EquipmentSkillStatus.Prepare;
        }

        eSkills.Clear();
    }

    private void BattleObject_resetTriggerNumEvent() => resetEquipmentSkill();

    private void EnterTogglePhase(HeroToggleStatus phase)
    {
        _currentToggleCount = 0;
        if (phase == HeroToggleStatus.Prepare)
        {
            // Prepare leads straight on to Stay, so setting Prepare restarts the wait. With a
            // cooldown of 0, Stay leads on to Over at once and no strike is needed.
            toggleStatus = HeroToggleStatus.Stay;
        }
        else if (phase == HeroToggleStatus.Stay)
        {
            _toggleCount = heroConfig.toggle.cooldown;
            if (_toggleCount == 0)
                toggleStatus = HeroToggleStatus.Over;
        }
    }
}
