/*
 * Keeps one row's progress as a reached flag and a claimed flag for each track. claim and
 * setUnlock set their flag before raising the event, so listeners read the new state. claim tests
 * only whether the reward was taken; whether the row is reached and the track owned is decided in
 * TrackRules.
 */
namespace Game.Events;

/// <summary>Whether a row is reached, and which of its rewards are claimed. Its id is its level or day.</summary>
public partial class TrackRow : UnitSimpleData<TrackRowConfig>, ITrackRow
{
    public event Action<TrackRow>? unlockAction, claimFreeAction, claimPaidAction, claimPaid2Action;

    [Saved("u")] public bool unlock { get; set; }

    [Saved("f")] public bool free { get; private set; }

    [Saved("p")] public bool paid { get; private set; }

    [Saved("p2")] public bool paid2 { get; private set; }

    public SimpleRewardListConfig RewardOn(RewardTrack track) =>
        track switch { RewardTrack.Free => config.free, RewardTrack.Paid => config.paid, _ => config.paid2 };

    public bool isClaimed(RewardTrack track) => track switch { RewardTrack.Free => free, RewardTrack.Paid => paid, _ => paid2 };

    public bool claim(RewardTrack track)
    {
        if (isClaimed(track))
            return false;

        free |= track == RewardTrack.Free;
        paid |= track == RewardTrack.Paid;
        paid2 |= track == RewardTrack.Paid2;
        var news = track switch { RewardTrack.Free => claimFreeAction, RewardTrack.Paid => claimPaidAction, _ => claimPaid2Action };
        news?.Invoke(this);
        return true;
    }

    public void setUnlock(int level)
    {
        // For id 5, level 4 changes nothing and level 5 unlocks the row; a later level 9 stops
        // here, so the event is not raised again before a reset.
        if (unlock || level < id)
            return;

        unlock = true;
        unlockAction?.Invoke(this);
    }

    /// <summary>Resets the row without raising an event.</summary>
    public void reset() => unlock = free = paid = paid2 = false;
}
