namespace Game.Battle;

/// <summary>Settings of <see cref="Foe5Attack4"/>. Lists have an entry for each strike.</summary>
public class Foe5Attack4Config : FoeAttackConfig
{
    public List<float> ranges { get; private set; } = [];

    public List<float> prepareTimes { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    protected virtual int MostStrikes => Math.Max(count, 1);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        ranges = parameters.floatListValue("ranges");
        prepareTimes = parameters.floatListValue("prepareTimes");
        warningTimes = parameters.floatListValue("warningTimes");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Holds(ranges, MostStrikes);
        limits.Holds(prepareTimes, MostStrikes);
        limits.Holds(warningTimes, MostStrikes);
    }
}
