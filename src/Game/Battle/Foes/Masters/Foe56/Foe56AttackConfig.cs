namespace Game.Battle;

/// <summary>The dashes around the target with which an attack of <see cref="Foe56Attack"/>'s family opens.</summary>
public class Foe56AttackConfig : FoeAttackConfig
{
    /// <summary>So far from the target a dash ends, by the attacks that the foe has made. The last entry stays.</summary>
    public List<float> moveRange { get; private set; } = [];

    public int moveCount { get; private set; }

    /// <summary>For each dash in turn: below 0 it goes to the left of the target.</summary>
    public List<float> direction { get; private set; } = [];

    /// <summary>Seconds between two dashes.</summary>
    public float interval { get; private set; }

    public float speedRate { get; private set; }

    /// <summary>Seconds of each dash; 0 stands for as long as the animation takes.</summary>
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

/// <summary>More dashes, by chance.</summary>
public class Foe56AttackExtraMoveConfig : NSConfigObject
{
    public float probability { get; private set; }

    public int count { get; private set; }

    public float speedRate { get; private set; }

    /// <returns>So many more there are this time.</returns>
    public int Roll() => FloatConvert.toCCRandom01(1) < probability ? count : 0;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        probability = parameters.floatValue("probability");
        count = parameters.intValue("count");
        speedRate = parameters.floatValue("speedRate", 1);
    }
}

/// <summary>More strikes, by chance.</summary>
public sealed class Foe56AttackExtraAtkConfig : Foe56AttackExtraMoveConfig;
