namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBaseJumpDull"/> and its subclasses.</summary>
public class FoeJumpDull3Config : FoeDullConfig
{
    public float disappearTime { get; private set; }

    public List<Vector2> pos { get; private set; } = [];

    public string disappearAni { get; private set; } = "";

    public string appearAni { get; private set; } = "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disappearTime = parameters.floatValue("disappearTime");
        pos = parameters.vec2ListValue("pos");
        disappearAni = parameters.stringValue("disappearAni", "jump1");
        appearAni = parameters.stringValue("appearAni", "jump2");
    }
}
