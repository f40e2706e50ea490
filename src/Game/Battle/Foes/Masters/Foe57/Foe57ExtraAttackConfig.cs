namespace Game.Battle;

/// <summary>The rings of the bell. Its <c>atkTime</c> is how long the last strike before them lasts.</summary>
public sealed class Foe57ExtraAttackConfig : FoeAttackConfig
{
    /// <summary>Inner and outer width.</summary>
    public List<List<float>> ranges { get; private set; } = [];

    /// <summary>Seconds of each ring but the last.</summary>
    public float interval { get; private set; }

    /// <summary>One is drawn: indexes into <see cref="ranges"/>.</summary>
    public List<List<int>> seq { get; private set; } = [];

    /// <summary>One is drawn: so many rings there are.</summary>
    public List<int> counts { get; private set; } = [];

    public void StateRingLimits(AttackLimits limits)
    {
        if (counts.Max() < 1)
            return;

        RingBlow.StateLimits(limits, ranges);
        limits.PointInto(seq, ranges, "extra.seq", "extra.ranges");
        seq.ForEach(order => limits.Holds(order, counts.Max(), "each entry of extra.seq"));
        limits.AboveZero(prepareTime, "extra.prepareTime");
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        ranges = parameters.floatListListValue("ranges");
        interval = parameters.floatValue("interval");
        seq = parameters.intListListValue("seq") is { Count: > 0 } orders ? orders : [[0]];
        counts = parameters.intListValue("counts") is { Count: > 0 } some ? some : [count];
    }
}
