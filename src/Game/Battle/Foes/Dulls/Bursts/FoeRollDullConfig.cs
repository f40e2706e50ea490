namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRollDull"/>.</summary>
public sealed class FoeRollDullConfig : FoeDullConfig
{
    public float rollSpeed { get; private set; }

    public float interval { get; private set; }

    public FoeRollHurtConfig? hurt { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rollSpeed = parameters.floatValue("rollSpeed");
        interval = parameters.floatValue("interval");
        hurt = parameters.objectIfThere<FoeRollHurtConfig>("hurt");
    }
}
