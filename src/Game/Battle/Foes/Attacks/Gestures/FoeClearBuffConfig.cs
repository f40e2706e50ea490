namespace Game.Battle;

/// <summary>Settings of <see cref="FoeClearBuffSkill"/>.</summary>
public sealed class FoeClearBuffConfig : NSConfigObject
{
    public float interval { get; private set; }

    public int triggerCount { get; private set; }

    public float time { get; private set; }

    public List<string> attack { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
        triggerCount = parameters.intValue("triggerCount");
        time = parameters.floatValue("time");
        attack = parameters.stringListValue("attack");
    }
}
