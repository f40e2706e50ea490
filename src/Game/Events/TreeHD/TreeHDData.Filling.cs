namespace Game.Events;

/// <summary>Fills the tree with prizes.</summary>
partial class TreeHDData
{
    /// <summary>Fills the tree for the first time in a run.</summary>
    /// <returns>False if it was filled before.</returns>
    public bool unlockReward(EducationData mainData)
    {
        if (refreshData.totalCount != 0)
            return false;

        refreshReward(mainData);
        return true;
    }

    /// <param name="force">Whether the player pays: then prizes that are not yet picked are replaced.</param>
    public void refreshReward(EducationData mainData, bool force = false)
    {
        foreach (var places in slotList.Where(slot => !force || slot.status != TreeHDSlotDataStatus.Claimed)
            .GroupBy(static slot => slot.config.type).ToArray())
        {
            if (fill.Values.FirstOrDefault(one => one.config.type == places.Key) is { } schedule)
                fillRewardByType(mainData, [.. places], schedule, force);
            else
                fillRewardByRandom(mainData, [.. places], places.Key, force);
        }

        slotList.ForEach(static slot => slot.lockSlot());
        unlockFirstReward();
        if (force)
            refreshData.addCount();
        else
            refreshData.resetCount();
        refreshAction?.Invoke(force);
    }

    /// <summary>
    /// Goes from the schedule's next tier down to the first. A tier that has run out leaves its places to those below.
    /// </summary>
    private void fillRewardByType(EducationData mainData, List<TreeHDSlotData> list, TreeHDFillData schedule, bool force)
    {
        var place = 0;
        for (var tier = schedule.sequence.getCurrentId(); tier >= 1; tier--)
        {
            if (!schedule.rewardSequence.TryGetValue(tier, out var bag))
                continue;

            bag.list.RemoveAll(id => !rewards.TryGetValue(id, out var prize) || IsOwned(mainData, prize));
            for (var left = bag.config.count; left > 0; left--)
            {
                fillRewardPool(mainData, bag);
                if (bag.list.Count == 0)
                    break;

                list[place++].prepareSlot(mainData, rewards[bag.list.getRandomOneByRemove()], force);
                if (place == list.Count)
                    return;
            }
        }
    }

    private void fillRewardByRandom(EducationData mainData, List<TreeHDSlotData> list, string type, bool force)
    {
        var pool = rewardList.FindAll(prize => prize.config.type == type && !prize.isOver && !IsOwned(mainData, prize));
        foreach (var slot in list)
        {
            if (pool.getRandomOneByRemove() is { } prize)
                slot.prepareSlot(mainData, prize, force);
        }
    }

    private void fillRewardPool(EducationData mainData, TreeHDFillRewardData bag)
    {
        if (bag.list.Count == 0)
            bag.addList(bag.config.list.Where(id => rewards.TryGetValue(id, out var prize) && !prize.isOver && !IsOwned(mainData, prize)));
    }

    /// <summary>The place with the highest id hangs lowest and is picked first.</summary>
    private void unlockFirstReward()
    {
        if (!slotList.Exists(static slot => slot.status == TreeHDSlotDataStatus.Unlock))
            slotList.FindLast(static slot => slot.status == TreeHDSlotDataStatus.Lock)?.unlockSlot();
    }

    /// <summary>
    /// Whether a prize is a portrait that the player has, or is about to get. It isn't hung up again: it would only be worth a
    /// few gems.
    /// </summary>
    private bool IsOwned(EducationData mainData, TreeHDRewardData prize) =>
        prize.config.reward.rewardList is [{ rewardType: SimpleRewardType.Avatar } portrait] && (mainData.IsOwnedKeepsake(portrait)
            || slotList.Exists(slot => slot.reward == prize && slot.status == TreeHDSlotDataStatus.Claimed));
}
