namespace Game.Battle;

/// <summary>
/// A weapon skill that casts at once and then every interval, and ends one interval after its last cast. It ignores a start meanwhile.
/// </summary>
public abstract class EquipmentSkillByCasts : EquipmentSkill
{
    /// <summary>One of <see cref="EquipmentSkillByCastsStatus"/>.</summary>
    public int skillStatus => Phase.Current;

    public override bool checkNormalOverByDeleteDirty => skillStatus == EquipmentSkillByCastsStatus.None;

    /// <summary>Below 0 it casts behind the hero.</summary>
    protected float _scale { get; private set; } = 1;

    /// <summary>Casts before the current one.</summary>
    protected int _triggerCount { get; private set; }

    /// <summary>The wait for the next cast.</summary>
    protected PhaseClock Clock => Phase.Clock;

    private Phases<int> Phase => field ??= new(EnterPhase);

    public override void skillEffectEvent(EquipmentSkill skill, ESkillEffectParameters ps)
    {
        if (skill == this)
            Begin(ps, 1);
    }

    public override void triggerSkillEffectByOther(ESkillTriggerByOthersParameters request) => Begin(null, request.scale);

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

    /// <summary>Before the first cast.</summary>
    protected virtual void Aim() { }

    protected abstract void Cast();

    /// <summary>For what earlier casts left in the field.</summary>
    protected virtual void UpdateCasts(float dt) { }

    private void Begin(ESkillEffectParameters? strike, float scale)
    {
        if (skillStatus != EquipmentSkillByCastsStatus.None)
            return;

        (_ps, _triggerByOther, _scale) = (strike, strike == null, scale);
        Aim();
        Phase.Enter(EquipmentSkillByCastsStatus.Prepare);
    }

    private void EnterPhase(int phase)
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

public static class EquipmentSkillByCastsStatus
{
    public const int None = 0;
    public const int Prepare = 1;
    public const int Stay = 2;
    public const int Over = 3;
}
