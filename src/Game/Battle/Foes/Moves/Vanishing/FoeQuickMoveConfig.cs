namespace Game.Battle;

/// <summary>Settings of <see cref="FoeQuickMove"/>.</summary>
public sealed class FoeQuickMoveConfig : FoeMoveConfig
{
    public string type { get; private set; } = "";

    public List<Vector2> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        type = parameters.stringValue("type", FoeMovePosType.shape);
        pos = parameters.vec2ListValue("pos");
    }
}
