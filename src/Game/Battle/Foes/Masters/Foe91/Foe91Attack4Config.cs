namespace Game.Battle;

/// <summary>Hoops that circle her, on bands within a marked circle as wide as <c>range</c>.</summary>
public sealed class Foe91Attack4Config : FoeAttackConfig
{
    public float disappearTime { get; private set; }

    /// <summary>She blinks from one to so many times.</summary>
    public int moveCount { get; private set; }

    /// <summary>One is drawn for each strike, like one of <see cref="direction"/>.</summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Turns that a hoop without a speed makes in its <c>time</c>.</summary>
    public List<float> direction { get; private set; } = [];

    /// <summary>The bands: inner and outer width.</summary>
    public List<List<float>> ranges { get; private set; } = [];

    /// <summary>One is drawn for each attack: the band of each strike.</summary>
    public List<List<int>> seq { get; private set; } = [];

    /// <summary>How far to the side the hoop of each band flies; without it, in the band's middle.</summary>
    public List<float> circleRange { get; private set; } = [];

    public bool randomDirection { get; private set; }

    /// <summary>She doesn't wait for a hoop's end before she winds up the next.</summary>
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
