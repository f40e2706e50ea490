namespace Game.Battle;

/// <summary>Settings of <see cref="FoeWanderMove"/>.</summary>
public sealed class FoeWanderMoveConfig : FoeMoveConfig
{
    public float escapeTime { get; private set; }

    public float holdTime { get; private set; }

    public bool checkAttack { get; private set; }

    public FoeMoveHurtConfig? hurt { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        escapeTime = parameters.floatValue("escapeTime");
        holdTime = parameters.floatValue("holdTime");
        checkAttack = parameters.boolValue("checkAttack");
        hurt = parameters.objectIfThere<FoeMoveHurtConfig>("hurt");
    }
}
