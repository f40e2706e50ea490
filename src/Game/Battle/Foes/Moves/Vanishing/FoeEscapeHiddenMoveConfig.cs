namespace Game.Battle;

/// <summary>Settings of <see cref="FoeEscapeHiddenMove"/>.</summary>
public sealed class FoeEscapeHiddenMoveConfig : FoeHiddenMoveConfig
{
    public float escapeTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        escapeTime = parameters.floatValue("escapeTime");
    }
}
