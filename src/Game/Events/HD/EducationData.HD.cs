namespace Game.State;

/// <summary>
/// The common events: their runs and their points. The code for each of their modules is in the module's folder.
/// </summary>
partial class EducationData
{
    public HDDataRoot? hdDataRoot => HDDataHandler.Instance.dataRoot;

    public HDData? hdData1 => hdDataRoot?.getData(1);
    public HDData? hdData3 => hdDataRoot?.getData(3);
    public HDData? hdData7 => hdDataRoot?.getData(7);
    public HDData? hdData8 => hdDataRoot?.getData(8);
    public HDData? hdData9 => hdDataRoot?.getData(9);
    public HDData? hdData10 => hdDataRoot?.getData(10);
    public HDData? hdData12 => hdDataRoot?.getData(12);
    public HDData? hdData13 => hdDataRoot?.getData(13);
    public HDData? hdData15 => hdDataRoot?.getData(15);
    public HDData? hdData16 => hdDataRoot?.getData(16);
    public HDData? hdData18 => hdDataRoot?.getData(18);

    public void saveHD() => addCacheData("hd");

    public void addHDCount(int count, HDData hd) => AddPoints(hd, count);

    /// <inheritdoc cref="TakePoints"/>
    public void removeHDCount(int count, HDData hd) => TakePoints(hd, count);

    public void exchangeHDPoint(HDData hd, int count = 1)
    {
        hd.addExCount(count);
        costResource(Resource.Gem, count * hd.config.exchange.gem);
        addHDCount(count * hd.config.exchange.hdPoint, hd);
    }

    public void clickHDWindow(HDData hd)
    {
        hd.clickHD();
        saveHD();
    }

    /// <summary>Opens the chests in a list of rewards and gives the list.</summary>
    /// <param name="channel">A <see cref="RewardChannel"/>; null for the event's own.</param>
    /// <returns>The rewards given.</returns>
    public SimpleRewardListConfig GiveOfEvent(IHDData data, SimpleRewardListConfig reward, string? channel = null)
    {
        TellIfTraded(reward);
        var given = instantiateReward(reward);
        claimReward(given, channel ?? data.channel);
        addCacheData(data.module);
        return given;
    }

    private void startHD()
    {
        Scope.Listen(this, it => it.statAction += statHDTask);
        if (hdDataRoot == null)
            return; // the module is not listed

        Scope.Listen(hdUnlockSystemData, it => it.unlockSystemAction += _ => SetNextHD());
        foreach (var data in hdDataRoot.dataList)
        {
            Scope.Listen(data, it => it.startAction += TellEventRenewed);
            Scope.Listen(data.unlockData, it => it.unlockSystemAction += _ => data.setFirstDay());
            data.updateRewardViewStatus();
            if (data is { currData: not null, chapterStage: 0 })
                data.setChapterStage(chapterData?.maxStage ?? 0);
        }

        HDContentData.EachSection(section => section.Start(this, Scope));

        // A task for a training level begins with the level that the player has already reached.
        var level = trainingDataRoot?.dataList.Max(static training => (int?)training.level) ?? 0;
        statHDTask(TaskParameters.GetPs(new TaskParameters(level), TaskType.XLD));
    }

    private void SetNextHD()
    {
        if (!AreEventsUnlocked || hdDataRoot == null)
            return;

        hdDataRoot.setNextHD(chapterData?.maxStage ?? 0);
        hdDataRoot.setFirstDay();
        saveHD();
    }
}
