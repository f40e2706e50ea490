namespace Game.Battle;

/// <summary>When and how the foe leaves the field alive.</summary>
public sealed class FoeLeaveConfig : NSConfigObject
{
    /// <summary>Seconds after which the foe leaves.</summary>
    public float time { get; private set; }

    public float speed { get; private set; }

    public string direction { get; private set; } = "";

    public int attackCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        time = parameters.floatValue("time");
        speed = parameters.floatValue("speed");
        direction = parameters.stringValue("direction", Lowercase.Left);
        attackCount = parameters.intValue("attackCount");
    }
}
