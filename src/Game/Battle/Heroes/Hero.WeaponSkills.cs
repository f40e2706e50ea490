/*
 * Keeps the weapon skills that are ready and counts the strikes that must pass before the hero may
 * change his weapon. addESkill fills eSkills; enterAttackState puts the one with the highest
 * skillOrder into currentESkill, and the start, effect and stop calls reach listeners only for
 * that skill. The toggle runs from Prepare through Stay to Over, and strikes count only in Stay.
 * startSkill begins with an empty list, and stopSkill empties it again and drops the listeners of
 * start, effect and stop.
 */
namespace Game.Battle;

/// <summary>
/// Skills of his weapon that are ready wait here for his next strike. After so many strikes he may also change the weapon.
/// </summary>
public partial class Hero
{
    /// <summary>
    /// Strikes needed before a change, read from the config on entering Stay; 0 means no wait.
    /// </summary>
    private int _toggleCount;
    /// <summary>
    /// Strikes that have hit during Stay; entering a phase sets it to 0. With a cooldown of 10, 3
    /// strikes leave toggleProgress at (10 - 3) / 10 = 0.7.
    /// </summary>
    private int _currentToggleCount;

    /// <summary>A skill is ready.</summary>
    public event Action<EquipmentSkill>? eSkillAddEvent;

    public event Action<EquipmentSkill>? eSkillStartEvent;

    public event Action<EquipmentSkill>? eSkillStopEvent;

    /// <summary>A skill of his equipment took effect.</summary>
    public event Action<EquipmentSkill, ESkillEffectParameters>? eSkillEffectEvent;

    /// <summary>Those that are ready.</summary>
    public List<EquipmentSkill> eSkills { get; private set; } = [];

    /// <summary>The one that he strikes with now.</summary>
    public EquipmentSkill? currentESkill { get; private set; }

    /// <summary>One of <see cref="HeroToggleStatus"/>.</summary>
    public int toggleStatus
    {
        get => TogglePhase.Current;
        set => TogglePhase.Current = value;
    }

    private Phases<int> TogglePhase => field ??= new(EnterTogglePhase);

    /// <summary>What is left of the wait, from 1 to 0.</summary>
    public float toggleProgress =>
        _toggleCount == 0 ? 0 : Math.Clamp((_toggleCount - _currentToggleCount) / (float)_toggleCount, 0, 1);

    /// <summary>May change what he wears now.</summary>
    public bool canToggle => toggleStatus == HeroToggleStatus.Over && tryUseType == TryUseType.None;

    public void enterToggleStay() => toggleStatus = HeroToggleStatus.Over;

    public void addEquipmentToggleCount()
    {
        // Called by triggerOnAttack when a strike hits its first foe. With a cooldown of 3, the
        // third such strike ends the wait; outside Stay the counter is not touched.
        if (toggleStatus == HeroToggleStatus.Stay && ++_currentToggleCount >= _toggleCount)
            toggleStatus = HeroToggleStatus.Over;
    }

    public void addESkill(EquipmentSkill skill)
    {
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

        // Listeners run while the skill is still in eSkills. Only then does it go back to Prepare
        // and leave the list, so that the next strike cannot choose it again.
        eSkillStopEvent?.Invoke(skill);
        skill.status = EquipmentSkillStatus.Prepare;
        removeESkill(skill);
    }

    /// <summary>All skills of his equipment count from the beginning again.</summary>
    public void resetEquipmentSkill()
    {
        // Ready skills go first; otherwise the next strike could still use one whose count starts
        // again here.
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
            // Clearing the list alone would leave a waiting skill marked as Stay.
            if (skill.status == EquipmentSkillStatus.Stay)
                skill.status = EquipmentSkillStatus.Prepare;
        }

        eSkills.Clear();
    }

    private void BattleObject_resetTriggerNumEvent() => resetEquipmentSkill();

    private void EnterTogglePhase(int phase)
    {
        _currentToggleCount = 0;
        if (phase == HeroToggleStatus.Prepare)
        {
            // Prepare passes straight on to Stay, and a cooldown of 0 passes on from there to
            // Over.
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
