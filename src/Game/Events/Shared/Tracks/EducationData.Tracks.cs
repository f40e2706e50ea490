namespace Game.State;

/// <summary>Claims on the ladders of passes, sign-in events and bonuses.</summary>
partial class EducationData
{
    /// <summary>Marks a reward as taken, if it can be taken. The caller gives it in the same frame.</summary>
    public bool ClaimOnTrack(ITrackOwner owner, ITrackRow row, RewardTrack track)
    {
        if (!owner.CanClaim(row, track) || !row.claim(track))
            return false;

        addCacheData(owner.module);
        return true;
    }

    /// <summary>Mails the buyer of a track what he has not claimed, once the ladder has ended. It then counts as claimed.</summary>
    /// <param name="title">Source text that is translated when shown, as is <paramref name="text"/>.</param>
    /// <param name="alsoUnreached">Whether to include the rows that the player did not reach.</param>
    public void MailLeftovers(ITrackOwner owner, string title, string text, bool alsoUnreached = false)
    {
        if (owner.Tracks().Skip(1).Any(owner.HasBought))
            MailGoals(owner.AsGoals(alsoUnreached), owner.module, title, text);
    }
}
