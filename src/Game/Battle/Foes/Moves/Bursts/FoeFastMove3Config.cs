namespace Game.Battle;

/// <summary>Settings of <see cref="FoeFastMove3"/>.</summary>
public sealed class FoeFastMove3Config : FoeMoveConfig
{
    public float fastSpeed { get; private set; }

    public float fastRange { get; private set; }

    public float stayTime { get; private set; }

    public bool hideMove { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        fastSpeed = parameters.floatValue("fastSpeed");
        fastRange = parameters.floatValue("fastRange");
        stayTime = parameters.floatValue("stayTime");
        hideMove = parameters.boolValue("hideMove");
    }
}
