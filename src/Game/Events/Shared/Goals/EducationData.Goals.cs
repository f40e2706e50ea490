using Messages;

namespace Game.State;

/// <summary>
/// When a run ends, mails the player what he has reached and not taken. Points that only a closed event takes become something of the same worth.
/// </summary>
partial class EducationData
{
    /// <summary>He was given the worth of points instead of them.</summary>
    public event Action? PointsTraded;

    /// <summary>
    /// Called with each answer about an event's times, before the event follows it: the next run may be weeks away. A closed run that lies ahead
    /// goes on when the clock, which was set back, is right again.
    /// </summary>
    private void MailGoalsOfEndedRun(int openId, OpenGetModel now)
    {
        var isOver = !now.IsOpen && now.BeginTime <= NTPManager.Instance.time;
        if (LiveEvents.InWindow(openId)?.Data is { RunPeriod: > 0 } data && (now.Period != data.RunPeriod || isOver))
            MailGoals(data.Goals, data.module, data.name, "本期活动已结束，您有未领取的奖励见附件，请及时查收。");
    }

    /// <summary>Called after each purchase: a late payment may have opened the paid track of an event that is over.</summary>
    private void MailGoalsOfEndedRuns()
    {
        foreach (var window in openDataRoot?.dataList ?? [])
        {
            if (window.model is { } last)
                MailGoalsOfEndedRun(window.id, last);
        }
    }

    /// <summary>Sends all goals that are ready in one letter. They count as taken.</summary>
    /// <param name="title">Source text that is translated when shown, as is <paramref name="text"/>.</param>
    private void MailGoals(IEnumerable<IGoal> goals, string module, string title, string text)
    {
        var all = goals.ToList();
        SimpleRewardListConfig left = [];
        while (all.Find(static goal => goal.IsReady) is { } goal) // taking one may lead to the next
        {
            left.AddList(goal.Reward);
            if (!goal.claim())
                break;
        }

        if (left.count == 0)
            return;

        addCacheData(module);
        OpenEveryMailTab();
        var mail = addMailByReward(GoodsForMail(left));
        (mail.name, mail.desc) = (LocalizedUtils.StringForKey(title), LocalizedUtils.StringForKey(text));
        if (left.Any(static one => WorthAfterRun(one) != null))
            mail.desc += "\n" + LocalizedUtils.StringForKey("只在活动里能用的，都替您折成了金币。");
    }

    /// <summary>For points and tickets that only a live event takes: something of the same worth. Null for all other rewards.</summary>
    private static SimpleRewardListConfig? WorthAfterRun(SimpleRewardConfig reward) =>
        reward.objectConfig?.AfterRun is { Count: > 0 } worth ? worth.ToRewards() * reward.count : null;

    /// <summary>A late payment and the last fight of a run may bring points when their event has ended. The next run would take them away.</summary>
    private IEnumerable<SimpleRewardConfig> TradePointsOfClosedEvents(SimpleRewardListConfig reward)
    {
        if (!reward.Any(IsUseless))
            return reward;

        PointsTraded?.Invoke();
        return reward.SelectMany(one => IsUseless(one) ? WorthAfterRun(one)! : [one]);

        bool IsUseless(SimpleRewardConfig one) => WorthAfterRun(one) != null && !LiveEvents.Takes(one.rewardId);
    }

    private SimpleRewardListConfig GoodsForMail(SimpleRewardListConfig left)
    {
        SimpleRewardListConfig useful = [.. left.SelectMany(static one => WorthAfterRun(one) ?? [one])];
        useful.merge();
        // A choice stays in the mail as it is: the player chooses when he claims it.
        SimpleRewardListConfig goods =
            [.. instantiateReward(useful), .. useful.Where(static one => one.rewardType == SimpleRewardType.Bucket)];
        foreach (var one in goods)
        {
            // This reward sends its tickets by a mail of their own. Inside a mail, it is replaced by the tickets themselves.
            if (one is { rewardType: SimpleRewardType.GetResource, rewardId: Resource.GetTrialEnergy })
                (one.rewardType, one.rewardId) = (SimpleRewardType.Resource, Resource.TrialEnergy);
        }

        goods.merge();
        return goods;
    }
}
