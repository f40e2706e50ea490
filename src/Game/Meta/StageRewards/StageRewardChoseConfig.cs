namespace Game.Meta;

/// <summary>A question that the player answers before he gets a stage reward.</summary>
public sealed class StageRewardChoseConfig : NSConfigObject
{
    public string desc { get; private set; } = "";

    public List<StageRewardOption> optionList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        desc = parameters.stringValue("desc", "")!;
        optionList = parameters.objectListValue<StageRewardOption>("option");
    }
}
