namespace Game.State;

/// <summary>What YLXX and XMWC do alike: they begin anew with each run, and give what lies on the path.</summary>
partial class EducationData
{
    public void SaveFlowerPath(FlowerPathData data) => addCacheData(data.module);

    /// <summary>He has seen his tickets.</summary>
    public void ReadFlowerPath(FlowerPathData data)
    {
        if (!data.lotteryData.treeData.redPointStatus)
            return;

        data.lotteryData.treeData.redPointStatus = false;
        data.lotteryData.treeData.CheckBadge();
        SaveFlowerPath(data);
    }

    /// <summary>Takes the player to the node, for a ticket a step, and gives him what lies on the way. A gift starts the next round.</summary>
    /// <param name="repeatClaim">A gift may be taken several times, as long as the tickets last.</param>
    /// <returns>None without enough tickets.</returns>
    public SimpleRewardListConfig? ClaimFlowerNode(FlowerPathData data, FlowerNodeData node, int repeatClaim = 1)
    {
        if (!data.IsClaimable)
            return null;

        var lottery = data.lotteryData;
        var ticketsBefore = (int)resourceCount(data.Ticket);
        SimpleRewardListConfig prizes = [];
        for (var left = repeatClaim; left > 0; left--)
        {
            lottery.runtimeRepeatClaiming = left > 1;
            if (ClaimFlowerNodeOnce(data, node) is not { } step)
                break;

            prizes.AddList(step);
        }

        lottery.runtimeRepeatClaiming = false;
        if (prizes.count == 0)
            return null;

        var given = GiveOfEvent(data, prizes);
        FlowerPathWalked(data, ticketsBefore - (int)resourceCount(data.Ticket));
        return given;
    }

    private SimpleRewardListConfig? ClaimFlowerNodeOnce(FlowerPathData data, FlowerNodeData node)
    {
        var (lottery, tree) = (data.lotteryData, data.lotteryData.treeData);
        var (mode, distance) = (lottery.checkClaimMode(node), tree.nodeDistance(node));
        if (tree.checkNodeState(node) != FlowerNodeState.Interactable || resourceCount(data.Ticket) < distance)
            return null;

        var prizeOfNode = node.runtimeAssignedRewards;
        SimpleRewardListConfig prizes = [];
        if (distance > 0)
        {
            costResource(data.Ticket, distance);
            prizes.AddList(tree.ClaimStops(distance));
        }

        if (node.config.isExitGift)
        {
            prizes.AddList(prizeOfNode);
            tree.nextTreeRound(node);
        }

        var opened = instantiateReward(prizes);
        data.StatDraw(mode, node.config.name, prizeOfNode, data.Tickets.Select(resourceCount));
        SaveFlowerPath(data);
        return opened;
    }

    private void StartFlowerPath(FlowerPathData? data)
    {
        if (data == null)
            return; // the module is not listed

        Scope.Listen(data.unlockData, it => it.unlockSystemAction += _ => FollowFlowerPath(data));
        Scope.Listen(this, it =>
        {
            it.allOpenGetSuccAction += () => FollowFlowerPath(data);
            it.changeResourceEvent += id => MarkFlowerPathTickets(data, id);
        });
        Scope.Listen(data.lotteryData.treeData, it => it.updateTreeEvent += () => statisticSavePlayerMaxStage(data.module + "tree"));
    }

    /// <summary>Takes up a new run, day or week, also for a player who was away while the event was closed.</summary>
    private void FollowFlowerPath(FlowerPathData data)
    {
        var hasChanged = data.updateIsUnlock();
        if (data is { isUnlock: true, openData.model.Period: var period })
        {
            hasChanged |= data.lotteryData.onOpenGetSucc();
            if (period != data.period)
                StartFlowerPathRun(data, period);
            hasChanged |= FollowFlowerPathDays(data);
        }

        if (hasChanged)
            SaveFlowerPath(data);
    }

    private void StartFlowerPathRun(FlowerPathData data, int period)
    {
        data.period = period;
        resetResource(data.TaskPoint);
        foreach (var ticket in data.Tickets)
            resetResource(ticket);
        data.lotteryData.reset();
        // TODO: tickets - reset tasks, exchange and packs
        statisticSavePlayerMaxStage(data.module);
        FollowFlowerPathDays(data);
        // TODO: tickets - tasks of type MRRW catch up with the day's tasks; YLXX also posts statMRDL
        SaveFlowerPath(data);
        TellEventRenewed(data);
    }

    /// <returns>Whether a new day or week has begun.</returns>
    private bool FollowFlowerPathDays(FlowerPathData data)
    {
        var hasNewDay = data.openDataByDay?.model is { Period: var day } && day != data.periodByDay;
        if (hasNewDay)
        {
            data.periodByDay = data.openDataByDay!.model!.Period;
            // TODO: tickets - the daily reset
            statisticSavePlayerMaxStage(data.module + "day");
        }

        var hasNewWeek = data.openDataByWeek?.model is { Period: var week } && week != data.periodByWeek;
        if (hasNewWeek)
        {
            data.periodByWeek = data.openDataByWeek!.model!.Period;
            // TODO: tickets - the seven-day reset
        }

        return hasNewDay || hasNewWeek;
    }

    /// <param name="steps">The tickets that he has spent, less those that he has found on the way.</param>
    private void FlowerPathWalked(FlowerPathData data, int steps)
    {
        // TODO: tickets - add the steps to the milestones
        // TODO: ScoreRank - YLXX submits the total of steps as the player's score
    }

    private void MarkFlowerPathTickets(FlowerPathData data, int resourceId)
    {
        if (resourceId != data.Ticket)
            return;

        var tree = data.lotteryData.treeData;
        tree.redPointStatus = data.isOpen && tree.HasStopsLeft && checkResourceEnough(data.Ticket, 1);
        SaveFlowerPath(data);
    }
}
