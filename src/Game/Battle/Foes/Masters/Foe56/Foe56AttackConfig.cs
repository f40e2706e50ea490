namespace Game.Battle;

/// <summary>The dashes with which <see cref="Foe56Attack"/> and its subclasses begin.</summary>
public class Foe56AttackConfig : FoeAttackConfig
{
    /// <summary>
    /// Distances from the target at which dashes end, by the number of attacks that the foe has made. The last one serves all
    /// further attacks.
    /// </summary>
    public List<float> moveRange { get; private set; } = [];

    public int moveCount { get; private set; }

    /// <summary>The side of the target for each dash, in turn: below 0 for the left one.</summary>
    public List<float> direction { get; private set; } = [];

    /// <summary>Seconds between two dashes.</summary>
    public float interval { get; private set; }

    public float speedRate { get; private set; }

    /// <summary>Seconds of each dash; 0 for as long as the animation takes.</summary>
    public float stayTime { get; private set; }

    public Foe56AttackExtraMoveConfig? extraMove { get; private set; }

    public Foe56AttackExtraAtkConfig? extraAtk { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moveRange = parameters.oneOrMoreFloats("moveRange");
        moveCount = parameters.intValue("moveCount");
        direction = parameters.floatListValue("direction");
        interval = parameters.floatValue("interval");
        speedRate = parameters.floatValue("speedRate", 1);
        stayTime = parameters.floatValue("stayTime");
        extraMove = parameters.objectIfThere<Foe56AttackExtraMoveConfig>("extraMove");
        extraAtk = parameters.objectIfThere<Foe56AttackExtraAtkConfig>("extraAtk");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        if (moveCount <= 0 && extraMove == null)
            return;

        limits.AboveZero(moveTime);
        limits.AboveZero(speedRate);
        limits.AboveZero(extraMove?.speedRate ?? 1, "extraMove.speedRate");
        limits.NotEmpty(direction);
    }
}

/// <summary>Extra dashes that come at random.</summary>
public class Foe56AttackExtraMoveConfig : NSConfigObject
{
    public float probability { get; private set; }

    public int count { get; private set; }

    public float speedRate { get; private set; }

    /// <returns>The number of extra ones this time.</returns>
    public int Roll() => FloatConvert.toCCRandom01(1) < probability ? count : 0;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        probability = parameters.floatValue("probability");
        count = parameters.intValue("count");
        speedRate = parameters.floatValue("speedRate", 1);
    }
}

/// <summary>Extra strikes that come at random.</summary>
public sealed class Foe56AttackExtraAtkConfig : Foe56AttackExtraMoveConfig;
