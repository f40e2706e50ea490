namespace Game.Events;

/// <summary>
/// A ladder of rewards with two or three tracks: a pass, a sign-in event, a bonus. It raises <c>anyRewardStateChangeEvent</c> when
/// a row is reached or claimed, a track is bought, or the ladder starts over.
/// </summary>
public interface ITrackOwner : IRewardSourceRoot
{
    /// <summary>From the first to be reached to the last.</summary>
    IReadOnlyList<ITrackRow> Rows { get; }

    /// <summary>2 or 3, with the free one.</summary>
    int TrackCount { get; }

    IEnumerable<IRewardSource>? IRewardSourceRoot.rewardSourceList => Rows;

    /// <summary>False while its event is closed.</summary>
    bool TakesClaims => true;

    /// <summary>Asked only of the paid tracks.</summary>
    bool HasBought(RewardTrack track);

    /// <summary>The order that paid for the track; -1 for none.</summary>
    int OrderOf(RewardTrack track) => -1;
}

/// <summary>One level or day of a ladder. For rows that are saved otherwise than a <see cref="TrackRow"/>.</summary>
public interface ITrackRow : IRewardSource
{
    int id { get; }

    /// <summary>The player has reached it.</summary>
    bool unlock { get; }

    SimpleRewardListConfig RewardOn(RewardTrack track);

    bool isClaimed(RewardTrack track);

    /// <summary>Only marks: the caller checks and gives. False when it was marked before.</summary>
    bool claim(RewardTrack track);

    bool IRewardSource.hasClaimableReward(IRewardSourceRoot root) => ((ITrackOwner)root).HasReady(this);

    IEnumerable<SimpleRewardListConfigWithCallback> IRewardSource.findAllClaimableReward(IRewardSourceRoot root) =>
        ((ITrackOwner)root).ReadyTracks(this)
            .Select(track => new SimpleRewardListConfigWithCallback(RewardOn(track), () => claim(track)));
}
