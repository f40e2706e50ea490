namespace Game.Battle;

/// <summary>The rings after the bell founder's strikes. <c>atkTime</c> is the length of the last strike before them.</summary>
public sealed partial class Foe57ExtraAttackConfig : FoeAttackConfig
{
    /// <summary>The inner and the outer width of each ring.</summary>
    [Read] public List<List<float>> ranges { get; private set; } = [];

    /// <summary>Seconds of each ring except the last.</summary>
    [Read] public float interval { get; private set; }

    /// <summary>Orders of the rings, as indexes into <see cref="ranges"/>. One order is drawn.</summary>
    public List<List<int>> seq { get; private set; } = [];

    /// <summary>Numbers of rings, of which one is drawn.</summary>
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
        seq = parameters.intListListValue("seq") is { Count: > 0 } orders ? orders : [[0]];
        counts = parameters.intListValue("counts") is { Count: > 0 } some ? some : [count];
    }
}
