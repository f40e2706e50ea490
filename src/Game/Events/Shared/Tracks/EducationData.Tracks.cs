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
        if (!owner.Tracks().Skip(1).Any(owner.HasBought) || owner.Leftovers(alsoUnreached) is not { count: > 0 } left)
            return;

        foreach (var row in owner.Rows.Where(row => row.unlock || alsoUnreached))
        {
            foreach (var track in owner.Tracks().Where(owner.Owns))
                row.claim(track);
        }

        addCacheData(owner.module);
        OpenEveryMailTab();
        // A choice stays in the mail as it is: the player chooses when he claims it.
        SimpleRewardListConfig goods = [.. instantiateReward(left), .. left.Where(static one => one.rewardType == SimpleRewardType.Bucket)];
        foreach (var one in goods)
        {
            // This reward sends its tickets by a mail of their own. Inside a mail, it is replaced by the tickets themselves.
            if (one is { rewardType: SimpleRewardType.GetResource, rewardId: Resource.GetTrialEnergy })
                (one.rewardType, one.rewardId) = (SimpleRewardType.Resource, Resource.TrialEnergy);
        }

        goods.merge();
        var mail = addMailByReward(goods);
        (mail.name, mail.desc) = (LocalizedUtils.StringForKey(title), LocalizedUtils.StringForKey(text));
    }
}
