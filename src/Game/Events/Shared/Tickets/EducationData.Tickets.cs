namespace Game.State;

/// <summary>
/// The events with tickets: counts and pays their tasks, exchanges tickets, gives packs, and renews all of that by days and
/// weeks. Once an event has closed, nothing is given but what was paid for.
/// </summary>
partial class EducationData
{
    public event Action<ITicketEvent, TicketTask>? ticketTaskCompleteEvent;

    /// <summary>Tasks, exchange or packs were renewed.</summary>
    public event Action<ITicketEvent>? ticketResetEvent;

    /// <summary>A pack was given. Carries its content.</summary>
    public event Action<ITicketEvent, SimpleRewardListConfig>? ticketPackEvent;

    /// <returns>The rewards given; null unless the task was complete.</returns>
    public SimpleRewardListConfig? claimTicketTask(ITicketEvent data, TicketTask task)
    {
        if (!data.IsClaimable || !task.claim())
            return null;

        data.TaskClaimed(this, task);
        var given = GiveOfEvent(data, task.config.reward);
        data.StatTaskClaim(task.desc, TicketsOf(data));
        return given;
    }

    /// <returns>The rewards given; null unless the stage was reached.</returns>
    public SimpleRewardListConfig? claimTicketTaskStage(ITicketEvent data, TicketTaskStage stage)
    {
        if (!data.IsClaimable || !stage.claim())
            return null;

        var given = GiveOfEvent(data, stage.config.reward);
        if (data.StatActName is not { } name)
            return given;

        var (held, (text, kind)) = (TicketsOf(data), data.StatOf(stage));
        StatManager.gt_act_cumtask_claim(name, text, held[0], held[1], held[2], held[3], held[4], kind);
        return given;
    }

    /// <returns>The rewards for all milestones that are due; null if there are none.</returns>
    public SimpleRewardListConfig? claimTicketTaskMilestones(ITicketEvent data) =>
        data.IsClaimable && data.taskData.Milestones?.claimAllCompletionReward() is { } reward ? GiveOfEvent(data, reward) : null;

    /// <summary>Claims all tasks that are complete, then the stages and milestones.</summary>
    public SimpleRewardListConfig ClaimAllTicketTasks(ITicketEvent data)
    {
        SimpleRewardListConfig given = [];
        foreach (var task in data.taskData.All)
            given.addWithExtraReward(claimTicketTask(data, task));
        foreach (var stage in data.taskData.stageList)
            given.addWithExtraReward(claimTicketTaskStage(data, stage));
        given.addWithExtraReward(claimTicketTaskMilestones(data));
        given.merge();
        return given;
    }

    /// <summary>Whether the goods are a single thing that the player already has, such as a costume, portrait or title.</summary>
    public bool isOwned(LimitedCell<ExchangeCellConfig> cell) => cell.config.rewards is { count: 1 } only && isPlayerOwnReward(only[0]);

    /// <summary>The tickets of which the player has too few.</summary>
    public IEnumerable<int> getLackingTicketIds(LimitedCell<ExchangeCellConfig> cell, int times = 1) => cell.config.costs
        .Where(cost => !checkResourceEnough(cost.rewardId, cost.count * times)).Select(static cost => cost.rewardId);

    public bool canExchange(LimitedCell<ExchangeCellConfig> cell, int times = 1) =>
        cell.remainCount >= times && !isOwned(cell) && !getLackingTicketIds(cell, times).Any();

    /// <summary>Whether the player can get anything in the exchange now.</summary>
    public bool canExchangeAny(ITicketEvent data) => data.isOpen && data.exchangeData.cellList.Exists(cell => canExchange(cell));

    /// <returns>The rewards given; null if the goods can't be had.</returns>
    public SimpleRewardListConfig? exchangeTickets(ITicketEvent data, LimitedCell<ExchangeCellConfig> cell, int times = 1)
    {
        if (!data.IsClaimable || times < 1 || !canExchange(cell, times))
            return null;

        cell.take(times);
        foreach (var cost in cell.config.costs)
            costResource(cost.rewardId, cost.count * times);
        var given = GiveOfEvent(data, cell.config.rewards * times);
        data.StatExchange(cell.config, times, TicketsOf(data));
        return given;
    }

    /// <summary>Clears the exchange's badge when the player looks at its page.</summary>
    public void checkExchangeRedPoint(ITicketEvent data)
    {
        if (!data.exchangeData.showRedPoint)
            return;

        data.exchangeData.showRedPoint = false;
        addCacheData(data.module);
    }

    /// <summary>Gives a pack that is free, or that the player has taken a tea break for.</summary>
    /// <returns>Whether there was one left.</returns>
    public bool takeTicketPack(ITicketEvent data, LimitedCell<EventPackConfig> pack)
    {
        if (!data.IsClaimable || !pack.canTake)
            return false;

        GiveTicketPack(data, pack);
        return true;
    }

    private void startTickets()
    {
        Scope.Listen(this, it =>
        {
            it.statAction += StatTicketTasks;
            it.allOpenGetSuccAction += FollowTicketDays;
            it.changeResourceEvent += NoteTickets;
        });
        foreach (var data in LiveEvents.WithTickets)
        {
            if (data.exchangeData.RemindsAlways)
                data.exchangeData.showRedPoint = canExchangeAny(data);
            Scope.Listen(data.unlockData, it => it.unlockSystemAction += _ => FollowTicketDays());
            SellByPrefix(data.packData.ProductType, (_, product) =>
            {
                if (data.packData.getPackDataByShopProductId(product.ProductId) is not { } pack)
                    return false;

                GiveTicketPack(data, pack);
                return true;
            });
        }
    }

    private void StatTicketTasks(TaskParameters ps)
    {
        foreach (var data in LiveEvents.WithTickets)
        {
            if (!AreEventsUnlocked || !data.isOpen || !string.IsNullOrEmpty(ps.module) && ps.module != data.module)
                continue;

            var tasks = data.taskData.All;
            for (var i = 0; i < tasks.Count; i++) // called for every foe and coin, so it allocates no enumerator
            {
                var (changed, completed) = tasks[i].statCount(ps);
                if (changed || completed)
                    addCacheData(data.module);
                if (completed)
                    ticketTaskCompleteEvent?.Invoke(data, tasks[i]);
            }
        }
    }

    private void FollowTicketDays()
    {
        foreach (var data in LiveEvents.WithTickets)
        {
            data.FollowRun(this);
            if (!data.isOpen)
                continue;

            var (day, week) = (data.NextDay(), data.NextWeek());
            if (day)
                BeginTicketDay(data);
            if (week)
                BeginTicketWeek(data);
            if (!day && !week)
                continue;

            addCacheData(data.module);
            ticketResetEvent?.Invoke(data);
        }
    }

    private void BeginTicketDay(ITicketEvent data)
    {
        // What he has reached by now would be lost.
        foreach (var task in data.taskData.Daily)
            claimTicketTask(data, task);
        foreach (var stage in data.taskData.stageList)
            claimTicketTaskStage(data, stage);

        data.DayBegan(this);
        data.taskData.reset();
        data.exchangeData.resetByType(EventResetType.Day);
        data.packData.resetByType(EventResetType.Day);
        if (!data.CatchesUpDaily)
            return;

        CatchUpDailyTasks(data);
        statMRDL();
    }

    /// <summary>Sets tasks that ask for daily tasks to the number that the player has already claimed today.</summary>
    private void CatchUpDailyTasks(ITicketEvent data)
    {
        var claimed = dailyTaskObj.dataRoot.dataList.Count(static task => task.status > TaskStatus.Complete);
        foreach (var task in data.taskData.All.Where(static task => task.taskType == TaskType.MRRW))
        {
            if (task.CatchUp(claimed))
                addCacheData(data.module);
        }
    }

    private static void BeginTicketWeek(ITicketEvent data)
    {
        data.exchangeData.resetByType(EventResetType.SevenDay);
        if (data.packData.RefillsWeekly)
            data.packData.resetByType(EventResetType.SevenDay);
    }

    private void NoteTickets(int resource)
    {
        foreach (var data in LiveEvents.WithTickets)
        {
            if (resource == data.resourceType)
                data.TellCount();
            if (!data.ExchangeTickets.Contains(resource))
                continue;

            data.exchangeData.showRedPoint = canExchangeAny(data);
            addCacheData(data.module);
        }
    }

    private void GiveTicketPack(ITicketEvent data, LimitedCell<EventPackConfig> pack)
    {
        pack.take();
        SimpleRewardListConfig content = [.. pack.config.rewards];
        if (pack.config.vipPoint > 0)
            content.add(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.VIPPoint, pack.config.vipPoint));
        var given = GiveOfEvent(data, content);
        ticketPackEvent?.Invoke(data, given);
    }

    /// <summary>
    /// The player's tickets for the statistics, in five fields: those from the tasks, then those for the exchange if they are
    /// others.
    /// </summary>
    private double[] TicketsOf(ITicketEvent data)
    {
        var held = new double[5];
        held[0] = data.hdPoint;
        foreach (var (place, ticket) in data.ExchangeTickets.Where(ticket => ticket != data.resourceType).Index())
            held[place + 1] = resourceCount(ticket);
        return held;
    }
}
