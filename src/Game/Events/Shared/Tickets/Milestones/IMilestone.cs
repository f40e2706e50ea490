namespace Game.Events;

/// <summary>A reward for reaching a total.</summary>
public interface IMilestone
{
    event Action? stateChangeEvent;

    /// <summary>The total at which the player reaches it.</summary>
    int requireCount { get; }

    SimpleRewardListConfig reward { get; }

    MilestoneState state { get; }
}

public enum MilestoneState
{
    Unclaimable = 0,
    Claimable = 1,
    Claimed = 2,
}
