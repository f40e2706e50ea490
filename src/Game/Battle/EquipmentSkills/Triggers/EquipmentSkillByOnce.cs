namespace Game.Battle;

/// <summary>A weapon skill with one effect, after a delay.</summary>
public class EquipmentSkillByOnce : EquipmentSkill
{
    public EquipmentSkillByOnceStatus skillStatus
    {
        get => Phase.Current;
        protected set => Phase.Current = value;
    }

    public override bool checkNormalOverByDeleteDirty => skillStatus != EquipmentSkillByOnceStatus.Effect && _bullets.Count == 0;

    /// <summary>Seconds from the strike to the effect.</summary>
    protected float _effectDelay { get; set; }

    private Phases<EquipmentSkillByOnceStatus> Phase => field ??= new(_ => Phase.Clock.Length = _effectDelay);

    public override void update(float dt)
    {
        base.update(dt);
        if (skillStatus != EquipmentSkillByOnceStatus.Effect || !Phase.Clock.Passed(dt))
            return;

        triggerEffect();
        skillStatus = EquipmentSkillByOnceStatus.Over;
        TellOver();
    }

    /// <summary>Announces the skill. Overrides call this first and then add their effect.</summary>
    public virtual void triggerEffect() => ShowSkill();

    public override void stop(bool dispose)
    {
        textObject.removeText(tag);
        base.stop(dispose);
    }

    protected override void Begin(ESkillEffectParameters? strike, float scale)
    {
        base.Begin(strike, scale);
        skillStatus = EquipmentSkillByOnceStatus.Effect;
    }
}

public enum EquipmentSkillByOnceStatus
{
    None = 0,
    Effect = 2,
    Over = 4,
}
