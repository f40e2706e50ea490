namespace Game.Events;

/// <summary>The results of a move, in the order in which a board shows them.</summary>
public enum DiceEventKind { Lap = 1, Tile = 2, Adventure = 3 }

/// <summary>One result of a move on a dice board.</summary>
/// <param name="finishCount">The number of the lap that is rewarded.</param>
public sealed record DiceEventData(
    DiceEventKind rewardType, SimpleRewardListConfig reward, int finishCount = 0, bool canDoubleAds = false);
