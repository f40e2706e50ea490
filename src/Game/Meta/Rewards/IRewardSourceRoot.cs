namespace Game.Meta;

/// <summary>All places of one feature from which the player can take everything at once.</summary>
public interface IRewardSourceRoot
{
    /// <summary>Something may wait now, or no longer.</summary>
    event Action? anyRewardStateChangeEvent;

    IEnumerable<IRewardSource>? rewardSourceList { get; }

    RewardChannel rewardChannel { get; }

    /// <summary>Saved after the player took something.</summary>
    string module { get; }
}
