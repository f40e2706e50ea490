namespace Game.Battle;

/// <summary>The rings of a series of drum rolls. The last entry of each list serves all further rolls.</summary>
public sealed class DrumRingsConfig(Dictionary<string, object?>? parameters)
{
    /// <summary>The inner and the outer width of each ring.</summary>
    public List<List<float>> ranges { get; } = parameters.floatListListValue("ranges");

    public List<float> prepareTimes { get; } = parameters.floatListValue("prepareTimes");

    public List<float> warningTimes { get; } = parameters.floatListValue("warningTimes");

    /// <summary>Animations of the wind-up. Only the first roll has one, and uses the first entry.</summary>
    public List<string> prepareNames { get; } = parameters.stringListValue("prepareNames");

    public void StateLimits(AttackLimits limits)
    {
        RingBlow.StateLimits(limits, ranges);
        limits.NotEmpty(prepareTimes);
        limits.NotEmpty(warningTimes);
        limits.NotEmpty(prepareNames);
    }
}
