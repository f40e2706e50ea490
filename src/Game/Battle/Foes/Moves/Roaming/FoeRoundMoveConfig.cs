namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRoundMove"/>.</summary>
public class FoeRoundMoveConfig : FoeMoveConfig
{
    public int triggerCount { get; private set; }

    public float speedRate { get; private set; }

    public float speedTime { get; private set; }

    public List<Vector2> pos { get; private set; } = [];

    public FoeSummonConfig? summon { get; private set; }

    /// <summary>What the foe does on its way, in turn.</summary>
    public List<FoeRoundMoveObject> moveObjs { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        triggerCount = parameters.intValue("triggerCount");
        speedRate = parameters.floatValue("speedRate");
        speedTime = parameters.floatValue("speedTime");
        pos = parameters.vec2ListValue("pos");
        summon = parameters.objectIfThere<FoeSummonConfig>("summon");
        moveObjs = [.. parameters.intListValue("bullet").Select(id => FoeRoundMoveObject.Of(id, summon))];
    }
}
