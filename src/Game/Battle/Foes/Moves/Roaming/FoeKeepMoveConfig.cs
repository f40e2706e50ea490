namespace Game.Battle;

/// <summary>Settings of <see cref="FoeKeepMove"/>.</summary>
public sealed class FoeKeepMoveConfig : FoeMoveConfig
{
    public float moveTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        moveTime = parameters.floatValue("moveTime");
    }
}
