namespace Game.Meta;

/// <summary>A chest that opens after a number of tasks.</summary>
// TODO: tasks
public sealed class TaskStageConfig : NSConfigObject
{
    public SimpleRewardListConfig reward { get; } = [];
}
