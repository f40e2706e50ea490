namespace Game.Battle;

public sealed class Foe70MoveConfig : FoeMoveConfig
{
    public float distance { get; private set; }

    public float moveTime { get; private set; }

    public List<float> moveCount { get; private set; } = [];

    public float findRange { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        distance = parameters.floatValue("distance");
        moveTime = parameters.floatValue("moveTime");
        moveCount = parameters.floatListValue("moveCount");
        findRange = parameters.floatValue("findRange");
    }
}
