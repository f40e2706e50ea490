namespace Game.Battle;

/// <summary>A pattern names the copies that shoot, and gives each its entry of all the lists.</summary>
public sealed class Foe19Attack12Config : Foe19BaseCopyAttackConfig
{
    /// <summary>Seconds before it winds up.</summary>
    public List<float> delays { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    public List<float> aimTimes { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        delays = parameters.floatListValue("delays");
        warningTimes = parameters.floatListValue("warningTimes");
        aimTimes = parameters.floatListValue("aimTimes");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.NotEmpty(warningTimes);
        limits.NotEmpty(aimTimes);
    }
}
