namespace Game.Events;

/// <summary>A reward for a count, such as trees that are picked bare or races that are won.</summary>
/// <param name="Status">Returns 0 before the count is reached, 1 while the reward can be claimed, 2 when it is claimed.</param>
/// <param name="Claim">Gives the reward. Returns null when it can't be claimed.</param>
public sealed record StageMark(int Count, SimpleRewardListConfig Reward, Func<int> Status, Func<SimpleRewardListConfig?> Claim);
