namespace Game.Battle;

/// <summary>Lunges, one for each warning time; <c>moveDistance</c> has their ways.</summary>
public sealed class Foe32Attack1Config : FoeAttackConfig
{
    public List<float> warningTimes { get; private set; } = [];

    /// <summary>0 for a lunge that is there at once.</summary>
    public List<float> moveTimes { get; private set; } = [];

    public List<float> warningHeights { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        warningTimes = parameters.floatListValue("warningTimes");
        moveTimes = parameters.floatListValue("moveTimes");
        warningHeights = parameters.floatListValue("warningHeights");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.NotEmpty(warningTimes);
        limits.Holds(moveTimes, warningTimes.Count);
        limits.Holds(warningHeights, warningTimes.Count);
        limits.Holds(moveDistance, warningTimes.Count);
    }
}

/// <summary>Rings, one for each warning time.</summary>
public sealed class Foe32Attack2Config : FoeAttackConfig
{
    public List<float> warningTimes { get; private set; } = [];

    /// <summary>Inner and outer width.</summary>
    public List<List<float>> ranges { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        warningTimes = parameters.floatListValue("warningTimes");
        ranges = parameters.floatListListValue("ranges");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.NotEmpty(warningTimes);
        limits.Holds(ranges, warningTimes.Count);
        RingBlow.StateLimits(limits, ranges);
    }
}
