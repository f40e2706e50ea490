namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe26Attack5"/>. Lists of names repeat; in lists of times, the last entry serves all further cuts.
/// </summary>
public sealed class Foe26Attack5Config : Foe26Attack4Config
{
    public List<string> prepareNames { get; private set; } = [];

    public List<float> prepareTimes { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    /// <summary>The probability of a feint before each cut.</summary>
    public float fakeMove { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        select = parameters.stringValue("select", FoeSelectAttackType.loop);
        prepareNames = parameters.stringListValue("prepareNames");
        prepareTimes = parameters.floatListValue("prepareTimes");
        warningTimes = parameters.floatListValue("warningTimes");
        fakeMove = parameters.floatValue("fakeMove");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.That(
            select is FoeSelectAttackType.loop or FoeSelectAttackType.sequence or FoeSelectAttackType.random,
            "select must be loop, sequence or random");
        limits.NotEmpty(prepareNames);
        limits.NotEmpty(atkNames);
        limits.NotEmpty(prepareTimes);
        limits.NotEmpty(warningTimes);
    }
}
