namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe91Attack4"/>. The hoops' rings lie within a marked circle as wide as <c>range</c>.
/// </summary>
public sealed partial class Foe91Attack4Config : FoeAttackConfig
{
    [Read] public float disappearTime { get; private set; }

    /// <summary>The most times that the foe vanishes and appears. The number is drawn from 1 on.</summary>
    [Read] public int moveCount { get; private set; } = 1;

    /// <summary>Hoops, of which one is drawn for each strike. The same goes for <see cref="direction"/>.</summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>How often a hoop without a speed goes round in its <c>time</c>.</summary>
    [Read] public List<float> direction { get; private set; } = [];

    /// <summary>The inner and the outer width of each ring.</summary>
    [Read] public List<List<float>> ranges { get; private set; } = [];

    /// <summary>Orders of the rings, as indexes into <see cref="ranges"/>. One order is drawn for each attack.</summary>
    [Read] public List<List<int>> seq { get; private set; } = [];

    /// <summary>How far to the side the hoop of each ring flies. Without an entry, it flies in the ring's middle.</summary>
    [Read] public List<float> circleRange { get; private set; } = [];

    [Read] public bool randomDirection { get; private set; }

    /// <summary>The foe winds up the next strike without waiting for the end of a hoop.</summary>
    [Read] public bool needContinuousAttack { get; private set; } = true;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.oneOrMoreBullets("bullet");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.NotEmpty(direction);
        limits.NotEmpty(seq);
        limits.AboveZero(range);
        RingBlow.StateLimits(limits, ranges);
    }
}
