namespace Game.Events;

/// <summary>A reward for a count, such as trees that are picked bare or races that are won.</summary>
/// <param name="Status">0 before the count is reached, 1 while the reward waits, 2 when he has it.</param>
/// <param name="Claim">Gives it. None when it cannot be claimed.</param>
public sealed record StageMark(int Count, SimpleRewardListConfig Reward, Func<int> Status, Func<SimpleRewardListConfig?> Claim);
