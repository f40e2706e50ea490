namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBlinkMove"/> and <see cref="FoeBlinkMove2"/>.</summary>
public sealed class FoeBlinkMoveConfig : FoeMoveConfig
{
    public float disappearTime { get; private set; }

    public float moveTime { get; private set; }

    /// <summary>The shortest way for a dash. Not read yet: <see cref="FoeBlinkDash"/> has a constant for it.</summary>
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
