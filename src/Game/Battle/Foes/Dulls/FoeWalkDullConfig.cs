namespace Game.Battle;

/// <summary>Settings of <see cref="FoeWalkDull"/>.</summary>
public sealed class FoeWalkDullConfig : FoeDullConfig
{
    public int triggerCount { get; private set; }

    public List<Vector2> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        triggerCount = parameters.intValue("triggerCount");
        pos = parameters.vec2ListValue("pos");
    }
}
