namespace Game.State;

/// <summary>The rules that YLXX and XMWC share: beginning a new run, and giving the prizes on the path.</summary>
partial class EducationData
{
    /// <summary>
    /// Takes the player to a node, for a ticket a step, and gives him the prizes on the way. A gift starts the next round.
    /// </summary>
    /// <param name="repeatClaim">How often to take a gift, as long as the tickets last.</param>
    /// <returns>The rewards given; null without enough tickets.</returns>
    public SimpleRewardListConfig? ClaimFlowerNode(FlowerPathData data, FlowerNodeData node, int repeatClaim = 1)
    {
        if (!data.IsClaimable)
            return null;

        var ticketsBefore = data.hdPoint;
        SimpleRewardListConfig prizes = [];
        for (var left = repeatClaim; left > 0; left--)
        {
            data.lotteryData.runtimeRepeatClaiming = left > 1;
            if (WalkTo(data, node) is not { } found)
                break;

            prizes.AddList(found);
        }

        data.lotteryData.runtimeRepeatClaiming = false;
        if (prizes.count == 0)
            return null;

        var given = GiveOfEvent(data, prizes);
        data.lotteryData.Milestones.addCompletionCount(ticketsBefore - data.hdPoint); // less the tickets found on the way
        if (getScoreRankDataByKey(data.BoardKey) is { } board)
            scoreRankSet(
                board, data.lotteryData.Milestones.totalCount, getRankEquipmentQueries(), JsonParse.SerializeObject(getRankPlayerStatMessage()));
        return given;
    }

    /// <summary>Claims all rewards that are due for the stops taken in this run.</summary>
    public SimpleRewardListConfig? ClaimFlowerMilestones(FlowerPathData data)
    {
        var milestones = data.lotteryData.Milestones;
        var due = milestones.runtimeCompletionRewards.FindAll(static reward => reward.state == MilestoneState.Claimable);
        if (!data.IsClaimable || milestones.claimAllCompletionReward() is not { } rewards)
            return null;

        var given = GiveOfEvent(data, rewards);
        foreach (var reward in due)
            data.StatDraw(FlowerLotteryData.MilestoneClaimMode, $"{reward.requireCount}", reward.reward, TicketsOf(data));
        return given;
    }

    /// <summary>Records that the player has seen his tickets, which clears the badge.</summary>
    public void ReadFlowerPath(FlowerPathData data)
    {
        var tree = data.lotteryData.treeData;
        if (!tree.redPointStatus)
            return;

        tree.redPointStatus = false;
        tree.CheckBadge();
        addCacheData(data.module);
    }

    /// <summary>Begins a new run if there is one, also for a player who was away while the event was closed.</summary>
    internal void FollowFlowerPath(FlowerPathData data)
    {
        var hasChanged = data.updateIsUnlock();
        if (data is { isUnlock: true, openData.model.Period: var period })
        {
            hasChanged |= data.lotteryData.onOpenGetSucc();
            if (period != data.period)
                BeginFlowerPath(data, period);
        }

        if (hasChanged)
            addCacheData(data.module);
    }

    private void StartFlowerPath(FlowerPathData? data)
    {
        if (data == null)
            return; // the module is not listed

        Scope.Listen(this, it => it.changeResourceEvent += id => MarkFlowerTickets(data, id));
        Scope.Listen(data.lotteryData.treeData, it => it.updateTreeEvent += () => statisticSavePlayerMaxStage(data.module + "tree"));
    }

    private void BeginFlowerPath(FlowerPathData data, int period)
    {
        data.period = period;
        foreach (var resource in (int[])[data.TaskPoint, data.resourceType, .. data.ExchangeTickets])
            resetResource(resource);
        data.lotteryData.reset();
        data.taskData.reset();
        data.exchangeData.reset();
        data.packData.reset();
        statisticSavePlayerMaxStage(data.module);
        if (data.NextDay())
            data.DayBegan(this); // no daily reset needed: everything was reset above
        data.NextWeek();
        CatchUpDailyTasks(data);
        if (data.CatchesUpDaily)
            statMRDL();
        addCacheData(data.module);
        ticketResetEvent?.Invoke(data);
        TellEventRenewed(data);
    }

    /// <returns>The prizes on the way, with their chests opened; null without enough tickets.</returns>
    private SimpleRewardListConfig? WalkTo(FlowerPathData data, FlowerNodeData node)
    {
        var (lottery, tree) = (data.lotteryData, data.lotteryData.treeData);
        var (mode, distance, prizesOfNode) = (lottery.checkClaimMode(node), tree.nodeDistance(node), node.runtimeAssignedRewards);
        if (tree.checkNodeState(node) != FlowerNodeState.Interactable || data.hdPoint < distance)
            return null;

        SimpleRewardListConfig prizes = [];
        if (distance > 0)
        {
            costResource(data.resourceType, distance);
            prizes.AddList(tree.ClaimStops(distance));
        }

        if (node.config.isExitGift)
            prizes.AddList(prizesOfNode);
        var found = instantiateReward(prizes);
        if (node.config.isExitGift)
            tree.nextTreeRound(node);
        data.StatDraw(mode, node.config.name, prizesOfNode, TicketsOf(data));
        return found;
    }

    private void MarkFlowerTickets(FlowerPathData data, int resource)
    {
        if (resource != data.resourceType)
            return;

        var tree = data.lotteryData.treeData;
        tree.redPointStatus = data.isOpen && tree.HasStopsLeft && data.hdPoint > 0;
        addCacheData(data.module);
    }
}
