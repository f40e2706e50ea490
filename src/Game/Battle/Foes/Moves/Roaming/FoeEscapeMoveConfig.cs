namespace Game.Battle;

/// <summary>Settings of <see cref="FoeEscapeMove"/>.</summary>
public sealed class FoeEscapeMoveConfig : FoeMoveConfig
{
    public float escapeTime { get; private set; }

    public float holdTime { get; private set; }

    public FoeEscapeHurtConfig? hurt { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        escapeTime = parameters.floatValue("escapeTime");
        holdTime = parameters.floatValue("holdTime");
        hurt = parameters.objectIfThere<FoeEscapeHurtConfig>("hurt");
    }
}
