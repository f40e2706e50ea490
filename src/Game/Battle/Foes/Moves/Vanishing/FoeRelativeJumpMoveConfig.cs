namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRelativeJumpMove"/>.</summary>
public sealed class FoeRelativeJumpMoveConfig : FoeMoveConfig
{
    public float jumpTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        jumpTime = parameters.floatValue("jumpTime");
    }
}
