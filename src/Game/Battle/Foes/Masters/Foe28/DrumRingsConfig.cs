namespace Game.Battle;

/// <summary>The rings of a series of rolls. Of each list, the last entry stays.</summary>
public sealed class DrumRingsConfig(Dictionary<string, object?>? parameters)
{
    /// <summary>The inner and the outer width of each.</summary>
    public List<List<float>> ranges { get; } = parameters.floatListListValue("ranges");

    public List<float> prepareTimes { get; } = parameters.floatListValue("prepareTimes");

    public List<float> warningTimes { get; } = parameters.floatListValue("warningTimes");

    /// <summary>Only the first roll is wound up, with the first of these.</summary>
    public List<string> prepareNames { get; } = parameters.stringListValue("prepareNames");

    public void StateLimits(AttackLimits limits)
    {
        RingBlow.StateLimits(limits, ranges);
        limits.NotEmpty(prepareTimes);
        limits.NotEmpty(warningTimes);
        limits.NotEmpty(prepareNames);
    }
}
