namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe32Attack1"/>: one lunge for each entry. <c>moveDistance</c> has the lengths of the lunges.
/// </summary>
public sealed partial class Foe32Attack1Config : FoeAttackConfig
{
    [Read] public List<float> warningTimes { get; private set; } = [];

    /// <summary>Seconds of each lunge; 0 for one that arrives at once.</summary>
    [Read] public List<float> moveTimes { get; private set; } = [];

    [Read] public List<float> warningHeights { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        limits.NotEmpty(warningTimes);
        limits.Holds(moveTimes, warningTimes.Count);
        limits.Holds(warningHeights, warningTimes.Count);
        limits.Holds(moveDistance, warningTimes.Count);
    }
}

/// <summary>Settings of <see cref="Foe32Attack2"/>: one ring for each entry of <see cref="warningTimes"/>.</summary>
public sealed partial class Foe32Attack2Config : FoeAttackConfig
{
    [Read] public List<float> warningTimes { get; private set; } = [];

    /// <summary>The inner and the outer width of each ring.</summary>
    [Read] public List<List<float>> ranges { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        limits.NotEmpty(warningTimes);
        limits.Holds(ranges, warningTimes.Count);
        RingBlow.StateLimits(limits, ranges);
    }
}
