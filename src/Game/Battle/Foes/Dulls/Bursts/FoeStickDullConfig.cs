namespace Game.Battle;

/// <summary>Settings of <see cref="FoeStickDull"/>.</summary>
public sealed class FoeStickDullConfig : FoeDullConfig
{
    public float moveTime { get; private set; }

    public float moveRange { get; private set; }

    public FoeRollHurtConfig? hurt { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moveTime = parameters.floatValue("moveTime");
        moveRange = parameters.floatValue("moveRange");
        hurt = parameters.objectIfThere<FoeRollHurtConfig>("hurt");
    }
}
