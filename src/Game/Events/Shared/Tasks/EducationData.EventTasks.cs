namespace Game.State;

/// <summary>Counts and pays the chained tasks of every event in the register.</summary>
partial class EducationData
{
    public event Action<ChainedTask>? hdTaskCompleteEvent, hdTaskClaimEvent;

    public void statHDTask(TaskParameters ps)
    {
        if (!AreEventsUnlocked)
            return;

        foreach (var data in LiveEvents.WithTasks)
        {
            if (!data.CountsTasks)
                continue;

            var tasks = data.Tasks;
            for (var i = 0; i < tasks.Count; i++) // called for every foe and coin, so it allocates no enumerator
            {
                if (tasks[i].taskType != ps.type)
                    continue;

                addCacheData(data.module);
                if (tasks[i].statCount(ps) == CalResult.Complete)
                    hdTaskCompleteEvent?.Invoke(tasks[i]);
            }
        }
    }

    /// <summary>What the current step pays: points of its event, or what they are worth once he needs no more of them.</summary>
    public SimpleRewardConfig PayOf(ChainedTask task) =>
        task.Owner.WhyNoMorePoints != null && WorthAfterRun(task.Reward) is { } worth ? instantiateReward(worth)[0] : task.Reward;

    /// <summary>Claims a step and gives its <see cref="PayOf"/>.</summary>
    public void claimHDTask(ChainedTask task, ITaskEvent hd)
    {
        SimpleRewardListConfig pay = [PayOf(task)];
        if (pay[0].rewardId == hd.resourceType)
        {
            ClaimTask(task, hd, () => hd.addCount(task.singleConfig.active));
            return;
        }

        claimHDTaskByReward(task, hd, pay);
        Redeem(pay); // it flies out of the task's row
    }

    /// <summary>Claims every step that is complete, also those that a claim completes.</summary>
    /// <returns>What the steps have paid.</returns>
    public SimpleRewardListConfig ClaimAllHDTasks(ITaskEvent hd)
    {
        SimpleRewardListConfig paid = [];
        while (hd.Tasks.FirstOrDefault(static task => task.IsReady) is { } done)
        {
            paid.add(PayOf(done));
            done.ClaimThrough(this);
        }

        paid.merge();
        return paid;
    }

    public void claimHDTaskByReward(ChainedTask task, ITaskEvent hd, SimpleRewardListConfig reward) =>
        ClaimTask(task, hd, () => claimReward(reward, hd.channel));

    private void ClaimTask(ChainedTask task, ITaskEvent hd, Action pay)
    {
        if (!task.claim())
            return;

        pay();
        task.checkNext();
        addCacheData(hd.module);
        hdTaskClaimEvent?.Invoke(task);
    }
}
