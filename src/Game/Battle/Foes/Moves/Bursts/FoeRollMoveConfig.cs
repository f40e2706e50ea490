namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRollMove"/>.</summary>
public sealed class FoeRollMoveConfig : FoeMoveConfig
{
    public float rollSpeed { get; private set; }

    public FoeMoveHurtConfig? hurt { get; private set; }

    public float deltaRange { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rollSpeed = parameters.floatValue("rollSpeed");
        hurt = parameters.objectIfThere<FoeMoveHurtConfig>("hurt");
        deltaRange = parameters.floatValue("deltaRange", 3.5f);
    }
}
