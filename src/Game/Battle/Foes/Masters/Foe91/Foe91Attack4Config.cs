namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe91Attack4"/>. The hoops' rings lie within a marked circle as wide as <c>range</c>.
/// </summary>
public sealed class Foe91Attack4Config : FoeAttackConfig
{
    public float disappearTime { get; private set; }

    /// <summary>The most times that the foe vanishes and appears. The number is drawn from 1 on.</summary>
    public int moveCount { get; private set; }

    /// <summary>Hoops, of which one is drawn for each strike. The same goes for <see cref="direction"/>.</summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>How often a hoop without a speed goes round in its <c>time</c>.</summary>
    public List<float> direction { get; private set; } = [];

    /// <summary>The inner and the outer width of each ring.</summary>
    public List<List<float>> ranges { get; private set; } = [];

    /// <summary>Orders of the rings, as indexes into <see cref="ranges"/>. One order is drawn for each attack.</summary>
    public List<List<int>> seq { get; private set; } = [];

    /// <summary>How far to the side the hoop of each ring flies. Without an entry, it flies in the ring's middle.</summary>
    public List<float> circleRange { get; private set; } = [];

    public bool randomDirection { get; private set; }

    /// <summary>The foe winds up the next strike without waiting for the end of a hoop.</summary>
    public bool needContinuousAttack { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disappearTime = parameters.floatValue("disappearTime");
        moveCount = parameters.intValue("moveCount", 1);
        bulletConfig = parameters.oneOrMoreBullets("bullet");
        direction = parameters.floatListValue("direction");
        ranges = parameters.floatListListValue("ranges");
        seq = parameters.intListListValue("seq");
        circleRange = parameters.floatListValue("circleRange");
        randomDirection = parameters.boolValue("randomDirection");
        needContinuousAttack = parameters.boolValue("needContinuousAttack", true);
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
