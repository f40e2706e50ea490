namespace Game.Events;

/// <summary>What can be taken from a ladder: a reward whose row is reached and whose track is owned, once.</summary>
public static class TrackRules
{
    public static IEnumerable<RewardTrack> Tracks(this ITrackOwner owner) => Enum.GetValues<RewardTrack>().Take(owner.TrackCount);

    public static bool Owns(this ITrackOwner owner, RewardTrack track) => track == RewardTrack.Free || owner.HasBought(track);

    public static TrackStatus StatusOf(this ITrackOwner owner, ITrackRow row, RewardTrack track) =>
        row.isClaimed(track) ? TrackStatus.Claim : row.unlock && owner.Owns(track) ? TrackStatus.Unlock : TrackStatus.Lock;

    public static bool CanClaim(this ITrackOwner owner, ITrackRow row, RewardTrack track) =>
        owner.TakesClaims && owner.StatusOf(row, track) == TrackStatus.Unlock;

    public static IEnumerable<RewardTrack> ReadyTracks(this ITrackOwner owner, ITrackRow row) =>
        owner.Tracks().Where(track => owner.CanClaim(row, track));

    public static bool HasReady(this ITrackOwner owner, ITrackRow row) => row.unlock && owner.ReadyTracks(row).Any();

    /// <summary>All rewards of a track, with those of the same kind added up.</summary>
    public static SimpleRewardListConfig SumOf(this ITrackOwner owner, RewardTrack track) =>
        Merged(owner.Rows.SelectMany(row => row.RewardOn(track)));

    /// <summary>The unclaimed rewards on the tracks that the player owns, with those of the same kind added up.</summary>
    public static SimpleRewardListConfig Leftovers(this ITrackOwner owner, bool alsoUnreached) => Merged(
        from row in owner.Rows
        where row.unlock || alsoUnreached
        from track in owner.Tracks()
        where owner.Owns(track) && !row.isClaimed(track)
        from reward in row.RewardOn(track)
        select reward);

    private static SimpleRewardListConfig Merged(IEnumerable<SimpleRewardConfig> rewards)
    {
        SimpleRewardListConfig sum = [.. rewards.Select(static one => one.copy())];
        sum.merge();
        return sum;
    }
}
