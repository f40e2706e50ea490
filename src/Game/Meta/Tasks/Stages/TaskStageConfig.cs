namespace Game.Meta;

/// <summary>A chest for a number of claimed tasks.</summary>
public sealed class TaskStageConfig : NSConfigObject
{
    public int count { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        count = parameters.intValue("count");
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
    }
}
