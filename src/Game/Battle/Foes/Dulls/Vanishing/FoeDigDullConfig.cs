namespace Game.Battle;

/// <summary>Settings of <see cref="FoeDigDull"/>.</summary>
public sealed class FoeDigDullConfig : FoeDullConfig
{
    public float walkTime { get; private set; }

    public float digSpeed { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        walkTime = parameters.floatValue("walkTime");
        digSpeed = parameters.floatValue("digSpeed");
    }
}
