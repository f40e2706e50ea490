namespace Game.Battle;

/// <summary>
/// A weapon skill with a series of effects, one at each interval. Starting it again replaces the running series.
/// </summary>
public class EquipmentSkillByMore : EquipmentSkill
{
    public EquipmentSkillByMoreStatus skillStatus
    {
        get => Phase.Current;
        protected set => Phase.Current = value;
    }

    public virtual int totalTriggerCount => skillIns.triggerCount;

    public override bool checkNormalOverByDeleteDirty => skillStatus != EquipmentSkillByMoreStatus.Effect && _bullets.Count == 0;

    /// <summary>Multiplies the hero's facing: below 0, the series goes backwards.</summary>
    protected float _scale { get; private set; } = 1;

    /// <summary>1 when the series goes to the right, else -1.</summary>
    protected float Forward => hero.scaleX * _scale > 0 ? 1 : -1;

    /// <summary>The number of effects so far in this series.</summary>
    protected int _currentTriggerCount { get; set; }

    /// <summary>Seconds since the last effect.</summary>
    protected float _currentInterval { get; set; }

    /// <summary>Seconds from the strike to the first effect.</summary>
    protected float _effectDelay { get; set; }

    private Phases<EquipmentSkillByMoreStatus> Phase => field ??= new(EnterPhase);

    public override void update(float dt)
    {
        base.update(dt);
        if (skillStatus == EquipmentSkillByMoreStatus.Prepare)
        {
            if ((Phase.Clock.Elapsed += dt) >= _effectDelay)
                skillStatus = EquipmentSkillByMoreStatus.Effect;
        }
        else if (skillStatus == EquipmentSkillByMoreStatus.Effect && (_currentInterval += dt) >= SkillConfig.interval)
        {
            triggerEffect();
            _currentInterval = 0;
            if (++_currentTriggerCount >= totalTriggerCount)
                triggerEffectStop();
        }
    }

    public virtual void triggerEffectPrepare() { }

    /// <summary>The first effect follows in the next frame, unless an override sets <see cref="_currentInterval"/> to 0.</summary>
    public virtual void triggerEffectStart()
    {
        ShowSkill();
        RewindSeries();
    }

    public virtual void triggerEffect() { }

    public virtual void triggerEffectStop()
    {
        skillStatus = EquipmentSkillByMoreStatus.Over;
        TellOver();
    }

    public override void stop(bool dispose)
    {
        textObject.removeText(tag);
        base.stop(dispose);
    }

    protected void RewindSeries() => (_currentTriggerCount, _currentInterval) = (0, SkillConfig.interval);

    protected override void Begin(ESkillEffectParameters? strike, float scale)
    {
        base.Begin(strike, scale);
        _scale = scale;
        skillStatus = EquipmentSkillByMoreStatus.Prepare;
    }

    private void EnterPhase(EquipmentSkillByMoreStatus phase)
    {
        if (phase == EquipmentSkillByMoreStatus.Prepare)
            triggerEffectPrepare();
        else if (phase == EquipmentSkillByMoreStatus.Effect)
            triggerEffectStart();
    }
}

public enum EquipmentSkillByMoreStatus
{
    None = 0,
    Prepare = 1,
    Effect = 2,
    Over = 4,
}
