namespace Game.Battle;

/// <summary>Settings of <see cref="FoeStaticMove"/> and <see cref="FoeStaticMove2"/>.</summary>
public sealed class FoeStaticMoveConfig : FoeMoveConfig
{
    public float warningTime { get; private set; }

    public FoeEscapeHurtConfig? hurt { get; private set; }

    public bool warning => warningTime > 0;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        warningTime = parameters.floatValue("warningTime");
        hurt = parameters.objectIfThere<FoeEscapeHurtConfig>("hurt");
    }
}
