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

    /// <summary>What a track still gives, with rewards of the same kind added up.</summary>
    public static SimpleRewardListConfig SumOf(this ITrackOwner owner, RewardTrack track)
    {
        SimpleRewardListConfig sum = [.. owner.Rows.Where(owner.CanReach).SelectMany(row => row.RewardOn(track)).Select(static one => one.copy())];
        sum.merge();
        return sum;
    }

    /// <summary>The rewards of the rows that the player has reached, also while the ladder takes no claims.</summary>
    /// <param name="alsoUnreached">Whether to include the other rows.</param>
    public static IEnumerable<IGoal> AsGoals(this ITrackOwner owner, bool alsoUnreached = false) =>
        from row in owner.Rows
        where row.unlock || alsoUnreached
        from track in owner.Tracks()
        select new Goal(() => owner.Owns(track) && !row.isClaimed(track), row.RewardOn(track), () => row.claim(track));
}
