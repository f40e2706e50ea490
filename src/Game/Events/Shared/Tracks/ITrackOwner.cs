namespace Game.Events;

/// <summary>
/// A ladder of rewards with two or three tracks: a pass, a sign-in event, a bonus. It raises <c>anyRewardStateChangeEvent</c> when
/// a row is reached or claimed, a track is bought, or the ladder starts over.
/// </summary>
public interface ITrackOwner : IRewardSourceRoot
{
    /// <summary>The rows in the order in which they are reached.</summary>
    IReadOnlyList<ITrackRow> Rows { get; }

    /// <summary>2 or 3, including the free track.</summary>
    int TrackCount { get; }

    IEnumerable<IRewardSource>? IRewardSourceRoot.rewardSourceList => Rows;

    /// <summary>Whether rewards can be claimed; false while the event is closed.</summary>
    bool TakesClaims => true;

    /// <summary>Whether the player has reached the row, or still can before the ladder starts over.</summary>
    bool CanReach(ITrackRow row) => true;

    /// <summary>Called only for the paid tracks.</summary>
    bool HasBought(RewardTrack track);

    /// <summary>The id of the order that paid for the track; -1 for none.</summary>
    int OrderOf(RewardTrack track) => -1;
}

/// <summary>
/// One level or day of a ladder. Rows that are not saved like a <see cref="TrackRow"/> implement it themselves.
/// </summary>
public interface ITrackRow : IRewardSource
{
    int id { get; }

    /// <summary>Whether the player has reached the row.</summary>
    bool unlock { get; }

    SimpleRewardListConfig RewardOn(RewardTrack track);

    bool isClaimed(RewardTrack track);

    /// <summary>
    /// Only marks the reward as claimed: the caller checks before, and gives it. False if it was marked already.
    /// </summary>
    bool claim(RewardTrack track);

    bool IRewardSource.hasClaimableReward(IRewardSourceRoot root) => ((ITrackOwner)root).HasReady(this);

    IEnumerable<SimpleRewardListConfigWithCallback> IRewardSource.findAllClaimableReward(IRewardSourceRoot root) =>
        ((ITrackOwner)root).ReadyTracks(this)
            .Select(track => new SimpleRewardListConfigWithCallback(RewardOn(track), () => claim(track)));
}
