namespace Game.Battle;

/// <summary>The dashes with which <see cref="Foe56Attack"/> and its subclasses begin.</summary>
public partial class DashVolleyConfig : FoeAttackConfig
{
    /// <summary>
    /// Distances from the target at which dashes end, by the number of attacks that the foe has made. The last one serves all
    /// further attacks.
    /// </summary>
    public List<float> moveRange { get; private set; } = [];

    [Read] public int moveCount { get; private set; }

    /// <summary>The side of the target for each dash, in turn: below 0 for the left one.</summary>
    [Read] public List<float> direction { get; private set; } = [];

    /// <summary>Seconds between two dashes.</summary>
    [Read] public float interval { get; private set; }

    [Read] public float speedRate { get; private set; } = 1;

    /// <summary>Seconds of each dash; 0 for as long as the animation takes.</summary>
    [Read] public float stayTime { get; private set; }

    [Read] public Foe56AttackExtraMoveConfig? extraMove { get; private set; }

    [Read] public Foe56AttackExtraAtkConfig? extraAtk { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moveRange = parameters.oneOrMoreFloats("moveRange");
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
