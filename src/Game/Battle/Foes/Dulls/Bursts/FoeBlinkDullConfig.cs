namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBlinkDull"/>.</summary>
public sealed class FoeBlinkDullConfig : FoeDullConfig
{
    public float moveTime { get; private set; }

    public bool forbiddenBlink { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moveTime = parameters.floatValue("moveTime");
        forbiddenBlink = parameters.boolValue("forbiddenBlink");
    }
}
