namespace Game.Events;

/// <summary>One milestone in an event's endless list.</summary>
/// <param name="requireCount">The total at which the player reaches it.</param>
public sealed class RuntimeCompletionReward(MilestoneConfig config, int requireCount, bool isRepeat) : IMilestone
{
    public event Action? stateChangeEvent;

    public MilestoneConfig config { get; } = config;

    public int requireCount { get; } = requireCount;

    public bool isRepeat { get; } = isRepeat;

    public SimpleRewardListConfig reward => config.reward;

    public MilestoneState state { get; set => Watched.Set(ref field, value, stateChangeEvent); } = MilestoneState.Unclaimable;
}
