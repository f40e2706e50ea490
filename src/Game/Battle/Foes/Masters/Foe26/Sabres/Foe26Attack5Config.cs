namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe26Attack5"/>. Lists of names repeat; in lists of times, the last entry serves all further cuts.
/// </summary>
public sealed partial class Foe26Attack5Config : Foe26Attack4Config
{
    [Read] public List<string> prepareNames { get; private set; } = [];

    [Read] public List<float> prepareTimes { get; private set; } = [];

    [Read] public List<float> warningTimes { get; private set; } = [];

    /// <summary>The probability of a feint before each cut.</summary>
    [Read] public float fakeMove { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        select = parameters.stringValue("select", FoeSelectAttackType.loop);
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
