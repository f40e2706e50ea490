namespace Game.Battle;

/// <summary>Keeps its distance by jumping.</summary>
public sealed class FoeRelativeJumpMoveConfig : FoeMoveConfig
{
    public float jumpTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        jumpTime = parameters.floatValue("jumpTime");
    }
}
