namespace Game.Battle;

/// <summary>Settings of <see cref="FoeFastMove2"/>.</summary>
public sealed class FoeFastMove2Config : FoeMoveConfig
{
    public float fastSpeed { get; private set; }

    public float fastRange { get; private set; }

    public float moveRange { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        fastSpeed = parameters.floatValue("fastSpeed");
        fastRange = parameters.floatValue("fastRange");
        moveRange = parameters.floatValue("moveRange");
    }
}
