namespace Game.Battle;

/// <summary>A number of strikes in an uneven rhythm.</summary>
public sealed class FoeMulAttackConfig : FoeAttackConfig
{
    /// <summary>By strike, over and over.</summary>
    public List<float> prepareTimes { get; private set; } = [];

    /// <summary>By strike, over and over.</summary>
    public List<float> warningTimes { get; private set; } = [];

    /// <summary>At least so many strikes; at most <see cref="FoeAttackConfig.count"/>.</summary>
    public int count1 { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prepareTimes = parameters.floatListValue("prepareTimes");
        warningTimes = parameters.floatListValue("warningTimes");
        count1 = parameters.intValue("count1");
    }
}
