namespace Game.Battle;

/// <summary>Vanishes and comes back nearer.</summary>
public sealed class FoeBlinkMoveConfig : FoeMoveConfig
{
    public float disappearTime { get; private set; }

    public float moveTime { get; private set; }

    /// <summary>A shorter way it walks.</summary>
    public float minMoveDis { get; private set; }

    public bool forbiddenBlink { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disappearTime = parameters.floatValue("disappearTime");
        moveTime = parameters.floatValue("moveTime");
        minMoveDis = parameters.floatValue("minMoveDis", 3);
        forbiddenBlink = parameters.boolValue("forbiddenBlink");
    }
}
