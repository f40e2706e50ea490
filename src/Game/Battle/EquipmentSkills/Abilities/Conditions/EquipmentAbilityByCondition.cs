namespace Game.Battle;

/// <summary>An ability that looks at a condition from time to time and is in force for as long as it holds.</summary>
/// <param name="interval">Seconds between two looks.</param>
/// <param name="looksAtOnce">The first look is in the first frame, not after an interval.</param>
public abstract class EquipmentAbilityByCondition(float interval, bool looksAtOnce = false) : EquipmentAbility
{
    private readonly PhaseClock clock = new() { Length = interval, Elapsed = looksAtOnce ? interval : 0 };

    /// <summary>It is in force.</summary>
    public bool isRate
    {
        get;
        protected set
        {
            if (field == value)
                return;

            field = value;
            Apply(value);
            if (value)
                triggerEffectDisplay();
        }
    }

    protected abstract bool Holds { get; }

    public override void update(float dt)
    {
        base.update(dt);
        if (!clock.Passed(dt))
            return;

        clock.Elapsed = 0;
        isRate = Holds;
    }

    protected abstract void Apply(bool inForce);
}
