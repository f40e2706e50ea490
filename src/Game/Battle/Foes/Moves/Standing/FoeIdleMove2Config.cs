namespace Game.Battle;

/// <summary>Settings of <see cref="FoeIdleMove2"/>.</summary>
public sealed class FoeIdleMove2Config : FoeMoveConfig
{
    public float moveTime { get; private set; }

    public float holdTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moveTime = parameters.floatValue("moveTime");
        holdTime = parameters.floatValue("holdTime");
    }
}
