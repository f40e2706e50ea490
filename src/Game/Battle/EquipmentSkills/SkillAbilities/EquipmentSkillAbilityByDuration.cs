/*
 * Runs a timed ability through two phases, Prepare and Stay, and sets normalOver once Stay has
 * lasted longer than the skill's duration. Assigning skillStatus enters a phase, and EnterPhase
 * then calls runPrepare or runStay, which subclasses override to delay or act on it.
 */
namespace Game.Battle;

/// <summary>Ends after the skill's duration. Time spent preparing does not count.</summary>
public class EquipmentSkillAbilityByDuration : EquipmentSkillAbility
{
    /// <summary>Setting the same one again runs its step again.</summary>
    public EquipmentSkillAbilityByDurationStatus skillStatus
    {
        get => Phase.Current;
        set => Phase.Enter(value);
    }

    /// <summary>Seconds, as <see cref="_finalDuration"/>.</summary>
    protected float _currentDuration { get; set; }

    protected float _finalDuration { get; set; }

    private Phases<EquipmentSkillAbilityByDurationStatus> Phase => field ??= new(EnterPhase);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        (_currentDuration, _finalDuration) = (0, (float)skillIns.instance.finalDuration);
        // Must come after the timers are set: by default runPrepare moves straight on to Stay, so
        // runStay already runs inside this call.
        skillStatus = EquipmentSkillAbilityByDurationStatus.Prepare;
    }

    public virtual void runPrepare() => skillStatus = EquipmentSkillAbilityByDurationStatus.Stay;

    public virtual void runStay() { }

    public override void enableUpdate(float dt)
    {
        // With a duration of 5, a total of exactly 5 goes on; the next positive step ends it.
        if (skillStatus == EquipmentSkillAbilityByDurationStatus.Stay && (_currentDuration += dt) > _finalDuration)
            normalOver = true;
    }

    private void EnterPhase(EquipmentSkillAbilityByDurationStatus phase)
    {
        if (phase == EquipmentSkillAbilityByDurationStatus.Prepare)
            runPrepare();
        else if (phase == EquipmentSkillAbilityByDurationStatus.Stay)
            runStay();
    }
}

public enum EquipmentSkillAbilityByDurationStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
}
