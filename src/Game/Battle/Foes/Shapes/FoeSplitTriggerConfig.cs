namespace Game.Battle;

/// <summary>When the foe splits.</summary>
public sealed class FoeSplitTriggerConfig : NSConfigObject
{
    public string type { get; private set; } = "";

    public List<float> yOffset { get; private set; } = [];

    public List<int> count { get; private set; } = [];

    public FoeSplitHurtConfig hurt { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        type = parameters.stringValue("type", FoeSplitTriggerType.time);
        yOffset = parameters.floatListValue("yOffset");
        count = parameters.intListValue("count");
        hurt = parameters.objectValue<FoeSplitHurtConfig>("hurt");
    }
}
