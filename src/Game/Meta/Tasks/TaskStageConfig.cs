using Game.Core;
using Game.Meta.Rewards;

namespace Game.Meta.Tasks;

/// <summary>A chest that opens after a number of tasks.</summary>
// TODO: tasks
public sealed class TaskStageConfig : NSConfigObject
{
    public SimpleRewardListConfig reward { get; } = [];
}
