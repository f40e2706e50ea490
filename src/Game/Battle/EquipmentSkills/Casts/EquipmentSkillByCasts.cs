namespace Game.Battle;

/// <summary>
/// A weapon skill that casts at once and then at every interval, and ends one interval after its last cast. While it runs it
/// cannot be started again.
/// </summary>
public abstract class EquipmentSkillByCasts : EquipmentSkill
{
    public EquipmentSkillByCastsStatus skillStatus => Phase.Current;

    public override bool checkNormalOverByDeleteDirty => skillStatus == EquipmentSkillByCastsStatus.None;

    /// <summary>Multiplies the hero's facing: below 0, the skill casts behind him.</summary>
    protected float _scale { get; private set; } = 1;

    /// <summary>The number of casts before the current one.</summary>
    protected int _triggerCount { get; private set; }

    /// <summary>Counts the time until the next cast.</summary>
    protected PhaseClock Clock => Phase.Clock;

    private Phases<EquipmentSkillByCastsStatus> Phase => field ??= new(EnterPhase);

    public override void update(float dt)
    {
        base.update(dt);
        UpdateCasts(dt);
        if (skillStatus == EquipmentSkillByCastsStatus.Stay && Clock.Passed(dt))
            Phase.Enter(++_triggerCount >= skillIns.triggerCount ? EquipmentSkillByCastsStatus.Over : EquipmentSkillByCastsStatus.Stay);
    }

    public override void stop(bool dispose)
    {
        textObject.removeText(tag);
        base.stop(dispose);
    }

    /// <summary>Called before the first cast.</summary>
    protected virtual void Aim() { }

    protected abstract void Cast();

    /// <summary>Called in each frame for what earlier casts have left in the field.</summary>
    protected virtual void UpdateCasts(float dt) { }

    protected override void Begin(ESkillEffectParameters? strike, float scale)
    {
        if (skillStatus != EquipmentSkillByCastsStatus.None)
            return;

        base.Begin(strike, scale);
        _scale = scale;
        Aim();
        Phase.Enter(EquipmentSkillByCastsStatus.Prepare);
    }

    private void EnterPhase(EquipmentSkillByCastsStatus phase)
    {
        switch (phase)
        {
            case EquipmentSkillByCastsStatus.Prepare:
                _triggerCount = 0;
                triggerEffectDisplay();
                Phase.Enter(EquipmentSkillByCastsStatus.Stay);
                break;

            case EquipmentSkillByCastsStatus.Stay:
                Clock.Length = SkillConfig.interval;
                Cast();
                break;

            case EquipmentSkillByCastsStatus.Over:
                Phase.Reset();
                TellOver();
                break;
        }
    }
}

public enum EquipmentSkillByCastsStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    Over = 3,
}
