namespace Game.Battle;

/// <summary>Settings of <see cref="Foe24Attack7"/>. Lists have an entry for each swoop, and repeat.</summary>
public sealed class Foe24Attack7Config : FoeAttackConfig
{
    public List<float> prepareTimes { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    public List<float> speeds { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prepareTimes = parameters.floatListValue("prepareTimes");
        warningTimes = parameters.floatListValue("warningTimes");
        speeds = parameters.floatListValue("speeds");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.NotEmpty(prepareTimes);
        limits.NotEmpty(warningTimes);
        limits.NotEmpty(speeds);
    }
}
