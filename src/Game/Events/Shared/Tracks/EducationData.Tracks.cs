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

    /// <summary>Mails the buyer of a track all that he has not claimed, also from rows that he did not reach. Called once the ladder has ended.</summary>
    /// <param name="title">Source text that is translated when shown, as is <paramref name="text"/>.</param>
    public void MailLeftovers(ITrackOwner owner, string title, string text)
    {
        if (owner.Tracks().Skip(1).Any(owner.HasBought))
            MailGoals(owner.AsGoals(alsoUnreached: true), owner.module, title, text);
    }
}
