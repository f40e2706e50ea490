namespace Game.Battle;

/// <summary>Settings of a series of <c>count</c> cuts. Lists have an entry for each cut.</summary>
public partial class CutSeriesConfig : FoeAttackConfig
{
    [Read] public List<string> prepareNames { get; private set; } = [];

    [Read] public List<float> prepareTimes { get; private set; } = [];

    [Read] public List<float> warningTimes { get; private set; } = [];

    [Read] public List<float> ranges { get; private set; } = [];

    /// <summary>The shot that the last cut leaves behind, with <see cref="probability"/>.</summary>
    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }

    [Read] public float probability { get; private set; }

    protected int Cuts => Math.Max(count, 1);

    /// <summary>How many entries the lists of times need.</summary>
    protected virtual int TimesNeeded => Cuts;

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
