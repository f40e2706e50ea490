namespace Game.Battle;

/// <summary>Settings of <see cref="FoeGroupMove"/>.</summary>
public sealed class FoeGroupMoveConfig : FoeMoveConfig
{
    public int foeCount { get; private set; }

    public Vector2 moveArea { get; private set; }

    public bool outside { get; private set; }

    public bool hasMoveArea { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foeCount = parameters.intValue("foeCount");
        moveArea = parameters.vec2Value("moveArea");
        outside = parameters.boolValue("outside");
        hasMoveArea = parameters.listValue("moveArea", null) is { Count: > 1 };
    }
}
