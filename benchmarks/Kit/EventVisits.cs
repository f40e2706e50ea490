/*
 * Plays one live event as far as it goes without paying, and tells whether anything is left to
 * reach. Visit first gathers, from tasks, tea breaks and free ticket packs, and only then calls
 * Play, which spends the points on the event's board. What an event offers is found by its
 * interfaces, and an event may have several; its board is picked by a type switch, in Play as in
 * IsFinished, where the first match decides. The loops keep no count of their own: they read the
 * event's state again after each call to the hub and stop when it offers nothing more.
 */
using Game.Events;
using Game.Meta;
using Game.State;
using Game.Store;
using Messages;
using TaskStatus = Game.Meta.TaskStatus;

namespace Benchmarks;

/// <summary>How <see cref="DailyPlayer"/> plays the live events, and when he has finished one.</summary>
internal static class EventVisits
{
    /// <summary>Claims what tasks, free packs and tea breaks give, and spends it on the event's board.</summary>
    public static void Visit(EducationData hub, IHDData data)
    {
        // Both conditions go together, and before the tasks are looked at. An event without a pay
        // condition keeps its other one.
        if (data is HDData { TaskPayCondition: not null } invitation)
            (invitation.TaskCondition, invitation.TaskPayCondition) = (null, null); // a friend has given him a code
        if (data is ITaskEvent { Tasks: var tasks })
        {
            // Searches afresh after each claim, so a task that becomes complete meanwhile is found
            // too. It ends because a claimed task no longer has the status Complete.
            while (tasks.FirstOrDefault(static task => task.status == TaskStatus.Complete) is { } done)
                done.ClaimThrough(hub);
        }

        // These are separate questions, not a chain of else: an event with both points and tickets
        // goes through both.
        if (data is IPointEvent { resourceType: var points })
            TakeTea(hub, points);
        if (data is ITicketEvent tickets)
            ClaimTickets(hub, tickets);
        // Last, so that all points gathered above can be spent in this same visit.
        Play(hub, data);
    }

    /// <returns>
    /// Whether he has reached all that an event has for those who pay nothing. Null for one without an end, whose shop always has something left.
    /// </returns>
    public static bool? IsFinished(IHDData data) => data switch
    {
        HDData { currData: { } run } when run.majorRewardList.Count + run.rouletteItemList.Count + run.stageList.Count + run.sfActivePhase.Count
            + run.finishRewardList.Count > 0 =>
            run.majorRewardList.TrueForAll(static rung => rung.status != HDMajorRewardStatus.None)
            && run.roulettePoolList.Count == 0
            && run.stageList.TrueForAll(static stage => stage.status != HDStageStatus.Lock)
            && run.sfActivePhase.TrueForAll(static saying => saying.status != HDSfPhaseDataStatus.Locked)
            && run.finishRewardList.TrueForAll(static lap => lap.status == HDFinishRewardStatus.Claim),
        FlowerPathData path => path.lotteryData.Milestones.claimedCount >= path.config.lottery.completionRewardConfig.singles.Count,
        SummerHDData boxes => boxes.Board.totalDrawRounds >= boxes.config.draw.maxStackCount,
        IDrawEvent { Board: var board } => board.Milestones.All(static milestone => milestone.state != MilestoneState.Unclaimable),
        TreeHDData tree => tree.stageList.TrueForAll(static stage => stage.status != TreeHDStageDataStatus.None),
        CircleHDData coins => coins.stageList.TrueForAll(static stage => stage.status != HDStageStatus.Lock),
        ChestHDData chests => !chests.HasPrizes,
        KFQDData lots => lots.stageList.TrueForAll(static stage => stage.status != KFQDStageStatus.Lock),
        BWHDData bridge => bridge.Built >= 1,
        XTJTrialData { taskData.Milestones: { } tokens } => tokens.claimedCount >= tokens.config.singles.Count,
        TDSHDData { trialDataRoot: { } chapters } => chapters.dataList.TrueForAll(static chapter => chapter.passStatus),
        WeekHDData { curBPData: { } pass } => pass.Rows.All(static row => row.unlock),
        ITrackOwner track => track.Rows.All(static row => row.unlock),
        IPointShop shop when shop.Goods.Any(static good => good.config.count < 0) => null,
        ChainedGiftHDData gifts => !gifts.showRedPoint,
        ITaskEvent { Tasks: var tasks } => tasks.All(static task => task.status == TaskStatus.AllClaim),
        _ => true,
    };

    private static void Play(EducationData hub, IHDData data)
    {
        // Concrete types and interfaces are mixed, so the order of cases matters: a type that fits
        // two takes the earlier. An HDData without currData passes the first case by.
        switch (data)
        {
            case HDData { currData: { } run } common:
                // One event may have a roulette, crackers and dice, which draw on the same points
                // in this order; what one leaves goes to the next.
                while (common.hdPoint > 0 && run.roulettePoolList.Count > 0)
                {
                    hub.removeHDCount(1, common);
                    // The prize goes into the first empty slot. First throws if there is none, so
                    // the slots must last as long as the pool.
                    hub.drawHDRoulette(common, run.rouletteSlotList.First(static slot => slot.item == null));
                }

                // The draw comes before the payment: a null means that no cracker is left, and
                // then no point is taken.
                while (common.hdPoint > 0 && hub.drawHDSf(common) is { } cracker)
                {
                    hub.removeHDCount(1, common);
                    hub.GiveOfEvent(common, cracker.reward);
                }

                while (run.curDiceMap != null && (common.hdPoint > 0 || run.OffersFreeThrow))
                {
                    // Points go first and free throws after them, so 3 points and one free throw
                    // make 4 throws.
                    if (common.hdPoint > 0)
                        hub.removeHDCount(1, common);
                    else
                        hub.addDiceFreeAdsCount(common);
                    hub.ThrowDie(common);
                    // ThrownStep is read only after ThrowDie, which makes the throw that is walked
                    // here.
                    hub.addDiceStep(common, run.ThrownStep);
                }

                break;
            case FlowerPathData path:
                // Asks for the last exit gift again and again until the hub returns null, and
                // claims the milestones after that.
                while (hub.ClaimFlowerNode(path, path.lotteryData.treeData.exitGiftNodes[^1]) != null) { }
                hub.ClaimFlowerMilestones(path);
                break;
            case IDrawEvent { Board: var board } draw:
                // Never asks for more than there is: 5 points with 3 slots undrawn give 3. The
                // loop ends when points or slots run out.
                while (Math.Min(draw.hdPoint, board.Drawn.Count(static slot => !slot)) is > 0 and var count)
                    hub.drawFromBoard(draw, count);
                // Milestones are passed on whether reached or not; the check is left to the hub.
                foreach (var milestone in board.Milestones)
                    hub.claimDrawMilestone(draw, milestone);
                break;
            case TreeHDData tree:
                // Slots are searched again after each claim, because claiming changes both the
                // slots and the points that are left.
                while (tree.slotList.Find(slot => slot.status == TreeHDSlotDataStatus.Unlock && slot.config.cost <= tree.hdPoint) is { } ripe)
                    hub.claimTreeHDReward(tree, ripe);
                break;
            case CircleHDData coins:
                while (coins is { hdPoint: > 0, IsFinished: false })
                    hub.FlipCoin(coins, out _, out _);
                break;
            case ChestHDData chests:
                // Null ends the loop even with points left, when there is nothing more to thaw.
                while (chests.hdPoint > 0 && hub.ThawChestHDReward(chests) != null) { }
                break;
            case KFQDData lots:
                while (lots.HasDraws)
                    hub.addKFQDCount(lots.remainFreeCount > 0, lots, hub.getKFQDRewardData(lots));
                break;
            case BWHDData bridge:
                foreach (var shared in bridge.taskList.Cast<BWHDTaskData>())
                    shared.Follow(new PackGetBWHDModel { Count = shared.totalCount }); // he is alone on his server
                break;
            case TDSHDData trial:
                LongTrial.Visit(hub, trial);
                break;
            case ChainedGiftHDData gifts:
                // IsFinished reads this same flag, so the event counts as finished once the loop
                // is done.
                while (gifts.showRedPoint)
                    hub.chainedGiftHDTryBuyPack();
                break;
            default:
                break;
        }
    }

    private static void ClaimTickets(EducationData hub, ITicketEvent data)
    {
        // Packs that cost money are left out; only free ones and those for a tea break are taken.
        foreach (var pack in data.packData.cellList.Where(static pack => pack.config.purchaseType is EventPackType.Free or EventPackType.Ads))
        {
            // The call itself takes the pack and returns false when no more can be had, so the
            // body stays empty.
            while (hub.takeTicketPack(data, pack)) { }
        }

        // No status is checked here: the hub is asked for all tasks, then all stages, then the
        // milestones, and decides what is due.
        foreach (var task in data.taskData.All)
            hub.claimTicketTask(data, task);
        foreach (var stage in data.taskData.stageList)
            hub.claimTicketTaskStage(data, stage);
        hub.claimTicketTaskMilestones(data);
    }

    /// <summary>Store items that a tea break pays for.</summary>
    private static void TakeTea(EducationData hub, int points)
    {
        // Picks the items that have the event's own points among their rewards; points is the id
        // of that resource, not an amount.
        foreach (var item in hub.storeDataRoot.dataList.Where(item => item.config.reward.Any(one => one.rewardId == points)))
        {
            // The pattern needs a limit with something left, so a cost without a limit is passed
            // by and can't loop forever. With 3 left, the item is taken three times.
            while (item.costList.Find(static cost => cost.costType == StoreCostType.Ads) is { limit.remainCount: > 0 } tea)
                hub.onBuyStoreItemSucc(item, tea);
        }
    }
}
