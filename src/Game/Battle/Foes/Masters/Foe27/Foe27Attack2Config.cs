namespace Game.Battle;

/// <summary>Settings of a series of <c>count</c> cuts. Lists have an entry for each cut.</summary>
public class Foe27Attack2Config : FoeAttackConfig
{
    public List<string> prepareNames { get; private set; } = [];

    public List<float> prepareTimes { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    public List<float> ranges { get; private set; } = [];

    /// <summary>The shot that the last cut leaves behind, with <see cref="probability"/>.</summary>
    public BulletConfig? bulletConfig { get; private set; }

    public float probability { get; private set; }

    protected int Cuts => Math.Max(count, 1);

    /// <summary>How many entries the lists of times need.</summary>
    protected virtual int TimesNeeded => Cuts;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prepareNames = parameters.stringListValue("prepareNames");
        prepareTimes = parameters.floatListValue("prepareTimes");
        warningTimes = parameters.floatListValue("warningTimes");
        ranges = parameters.floatListValue("ranges");
        bulletConfig = parameters.bulletValue("bullet", IC.NotFound);
        probability = parameters.floatValue("probability");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.AboveZero(moveTime);
        limits.Holds(prepareNames, Cuts);
        limits.Holds(atkNames, Cuts);
        limits.Holds(ranges, Cuts);
        limits.Holds(prepareTimes, TimesNeeded);
        limits.Holds(warningTimes, TimesNeeded);
    }
}
