namespace Game.Events;

/// <summary>What hangs on the tree.</summary>
partial class TreeHDData
{
    /// <summary>The first filling of a run.</summary>
    /// <returns>False when there was one.</returns>
    public bool unlockReward(EducationData mainData)
    {
        if (refreshData.totalCount != 0)
            return false;

        refreshReward(mainData);
        return true;
    }

    /// <param name="force">He pays: what he has not picked yet makes room.</param>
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

    /// <summary>From the schedule's next tier down to the first. A tier that has run out leaves its places to those below.</summary>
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

    /// <summary>The highest id hangs lowest and is picked first.</summary>
    private void unlockFirstReward()
    {
        if (!slotList.Exists(static slot => slot.status == TreeHDSlotDataStatus.Unlock))
            slotList.FindLast(static slot => slot.status == TreeHDSlotDataStatus.Lock)?.unlockSlot();
    }

    /// <summary>A portrait that he has, or is about to get, does not hang there again: it would only be worth a few gems.</summary>
    private bool IsOwned(EducationData mainData, TreeHDRewardData prize) =>
        prize.config.reward.rewardList is [{ rewardType: SimpleRewardType.Avatar } portrait] && (mainData.IsOwnedKeepsake(portrait)
            || slotList.Exists(slot => slot.reward == prize && slot.status == TreeHDSlotDataStatus.Claimed));
}
