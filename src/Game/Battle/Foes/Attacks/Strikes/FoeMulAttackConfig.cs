namespace Game.Battle;

/// <summary>Settings of <see cref="FoeMulAttack"/>.</summary>
public sealed class FoeMulAttackConfig : FoeAttackConfig
{
    /// <summary>Seconds for each strike. The list repeats.</summary>
    public List<float> prepareTimes { get; private set; } = [];

    /// <summary>Seconds for each strike. The list repeats.</summary>
    public List<float> warningTimes { get; private set; } = [];

    /// <summary>The smallest number of strikes; the largest is <see cref="FoeAttackConfig.count"/>.</summary>
    public int count1 { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prepareTimes = parameters.floatListValue("prepareTimes");
        warningTimes = parameters.floatListValue("warningTimes");
        count1 = parameters.intValue("count1");
    }
}
