namespace Game.Battle;

/// <summary>Settings of <see cref="FoeFastDull"/>.</summary>
public sealed class FoeFastDullConfig : FoeBaseTouchyDullConfig
{
    public float moveTime { get; private set; }

    public float fastSpeed { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moveTime = parameters.floatValue("moveTime");
        fastSpeed = parameters.floatValue("fastSpeed");
    }
}
