namespace Game.Battle;

/// <summary>An ability that is active while a condition holds. It checks the condition at an interval.</summary>
/// <param name="interval">Seconds between two checks.</param>
/// <param name="looksAtOnce">The first check happens in the first frame, not after an interval.</param>
public abstract class EquipmentAbilityByCondition(float interval, bool looksAtOnce = false) : EquipmentAbility
{
    private readonly PhaseClock clock = new() { Length = interval, Elapsed = looksAtOnce ? interval : 0 };

    /// <summary>Whether the condition held at the last check.</summary>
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
