namespace Game.Events;

/// <summary>A reward for reaching a total.</summary>
public interface IMilestone
{
    event Action? stateChangeEvent;

    /// <summary>The total at which the player reaches it.</summary>
    int requireCount { get; }

    SimpleRewardListConfig reward { get; }

    /// <summary>One of <see cref="MilestoneState"/>.</summary>
    int state { get; }
}

public static class MilestoneState
{
    public const int Unclaimable = 0;
    public const int Claimable = 1;
    public const int Claimed = 2;
}
