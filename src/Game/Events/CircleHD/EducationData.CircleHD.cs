namespace Game.State;

/// <summary>Turning over coins, circle by circle.</summary>
partial class EducationData
{
    public CircleHDDataRoot? circleHDDataRoot => CircleHDDataHandler.Instance.dataRoot;

    public CircleHDData? circleHDData1 => circleHDDataRoot?.getData(1);

    public void saveCircleHD() => addCacheData(EduModule.CircleHD);

    public void addCircleHDCount(CircleHDData data, int count)
    {
        data.addCount(count);
        saveCircleHD();
    }

    /// <summary>Takes points. The caller has checked that the player has enough.</summary>
    public void removeCircleHDCount(CircleHDData data, int count)
    {
        data.removeCount(count);
        saveCircleHD();
    }

    /// <summary>Turns over one coin, gives what lies under it and takes one point.</summary>
    /// <param name="key">The key of the place that came up.</param>
    /// <param name="circle">The circle of that place.</param>
    /// <returns>The rewards given; empty for an arrow that only leads further in.</returns>
    public SimpleRewardListConfig FlipCoin(CircleHDData data, out string key, out int circle)
    {
        SimpleRewardListConfig won = [];
        foreach (var reward in claimCircleHDRewardData(data, out key, out circle) ?? [])
        {
            reward.viewClaimReward(); // no change for the one that is claimed already
            won.AddList(reward.config.reward.deepCopy());
        }

        won.merge();
        var given = won.count == 0 ? won : GiveOfEvent(data, won, RewardChannel.CircleHD);
        removeCircleHDCount(data, 1);
        return given;
    }

    /// <returns>
    /// The coin that was turned over, or the rest of a board whose last arrow came up; null for any other arrow.
    /// </returns>
    public List<CircleHDRewardData>? claimCircleHDRewardData(CircleHDData data, out string key, out int circle)
    {
        if (data.curCountIndex >= data.countList.Count)
            data.reloadCountList();

        circle = data.curCircle;
        var places = data.curMap.rewardMap[circle];
        var hidden = places.FindAll(static place => !place.IsArrow && place.status != CircleHDRewardStatus.Claimed);
        data.curCount++;
        if (data.curCount < data.countList[data.curCountIndex] && hidden.getRandomOne() is { } coin)
        {
            coin.claimReward();
            key = coin.key;
            return [coin];
        }

        key = places[0].key;
        viewAllCircleHDRewardData(data);
        saveCircleHD();
        return data.addCurCircle() ? data.preMap.rewardList.FindAll(static place => !place.IsGiven) : null;
    }

    public void viewAllCircleHDRewardData(CircleHDData data)
    {
        foreach (var place in data.curMap.rewardMap[data.curCircle])
        {
            if (!place.IsArrow)
                place.viewReward();
        }
    }

    /// <returns>The rewards given; empty for a stage that is locked or claimed.</returns>
    public SimpleRewardListConfig claimCircleHDStageReward(HDStageData stage, CircleHDData data) =>
        stage.claim() ? GiveOfEvent(data, stage.config.reward.deepCopy()) : [];
}
