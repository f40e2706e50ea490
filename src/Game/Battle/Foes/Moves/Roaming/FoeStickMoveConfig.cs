namespace Game.Battle;

/// <summary>Settings of <see cref="FoeStickMove"/>.</summary>
public sealed class FoeStickMoveConfig : FoeMoveConfig
{
    public float escapeTime { get; private set; }

    public float holdTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        escapeTime = parameters.floatValue("escapeTime");
        holdTime = parameters.floatValue("holdTime");
    }
}
