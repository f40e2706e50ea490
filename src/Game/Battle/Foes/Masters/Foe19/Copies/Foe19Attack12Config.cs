namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe19Attack12"/>. A pattern names the copies that shoot. Each takes the entry of that number from all
/// lists.
/// </summary>
public sealed class Foe19Attack12Config : Foe19BaseCopyAttackConfig
{
    /// <summary>Seconds before the wind-up.</summary>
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
