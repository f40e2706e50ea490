namespace Game.Battle;

/// <summary>Settings of <see cref="FoePatrolMove"/>.</summary>
public sealed class FoePatrolMoveConfig : FoeMoveConfig
{
    public float radius { get; private set; }

    public bool patrol { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        radius = parameters.floatValue("radius");
        patrol = parameters.boolValue("patrol");
    }
}
