namespace Game.Meta;

/// <summary>All reward sources of one feature; the player can claim them together.</summary>
public interface IRewardSourceRoot
{
    /// <summary>Raised when a reward may have become claimable, or no longer is.</summary>
    event Action? anyRewardStateChangeEvent;

    IEnumerable<IRewardSource>? rewardSourceList { get; }

    RewardChannel rewardChannel { get; }

    /// <summary>The module to save after the player has claimed something.</summary>
    string module { get; }
}
