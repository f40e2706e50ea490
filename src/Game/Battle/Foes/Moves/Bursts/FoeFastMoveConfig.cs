namespace Game.Battle;

/// <summary>Settings of <see cref="FoeFastMove"/>.</summary>
public sealed class FoeFastMoveConfig : FoeMoveConfig
{
    public float fastSpeed { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        fastSpeed = parameters.floatValue("fastSpeed");
    }
}
