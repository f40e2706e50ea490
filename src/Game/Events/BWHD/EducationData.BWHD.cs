using Messages;

namespace Game.State;

/// <summary>The bridge that all players repair: their common work comes with the server's answers.</summary>
partial class EducationData
{
    /// <summary>
    /// Answers received at login. They wait for the event's times, which tell whether they belong to the current run.
    /// </summary>
    private IDictionary<int, PackGetBWHDModel> earlyBWHDModels = new Dictionary<int, PackGetBWHDModel>();

    public event Action? BWHDWorkArrived;

    public BWHDData? bwhdData => BWHDDataHandler.Instance.dataRoot;

    public void saveBWHD() => addCacheData(EduModule.BWHD);

    public void addBWHDCount(int count, BWHDData data) => AddPoints(data, count);

    /// <param name="models">The work of all players, by task id.</param>
    public void bwhdGetSuccByRequest(IDictionary<int, PackGetBWHDModel> models)
    {
        if (bwhdData is not { isOpen: true } data)
            return;

        foreach (var (id, model) in models)
        {
            if (data.tasks.GetValueOrDefault(id) is not BWHDTaskData task)
                continue;

            var before = task.count;
            if (task.Follow(model) == CalResult.Complete)
                hdTaskCompleteEvent?.Invoke(task);
            if (task.count != before)
                saveBWHD();
        }

        BWHDWorkArrived?.Invoke();
    }

    /// <summary>Uploads the player's own work at once; the answer brings that of all players.</summary>
    public void AskForBWHDWork()
    {
        saveBWHD();
        UploadNow();
    }

    private void startBWHD()
    {
        if (bwhdData == null)
            return; // the module is not listed

        Scope.Listen(this, it =>
        {
            it.buyStoreItemExtraRewardEvent += buyStoreItemExtraRewardEventByBWHD;
            it.allOpenGetSuccAction += () =>
            {
                bwhdGetSuccByRequest(earlyBWHDModels);
                earlyBWHDModels.Clear();
            };
        });
        bwhdData.updateRewardViewStatus();
        AskAtStart(AllGet.GetBWHD, all => earlyBWHDModels = all.BwhdModels);
        var upload = HttpUtils.Instance?.packUpdateRequest;
        var isOfOldRun = false;
        Scope.Listen(this, it => it.EventRenewed += data => isOfOldRun |= data == bwhdData && upload?.status is HttpStatus.Prepare or HttpStatus.Send);
        OnAnswer(upload, request =>
        {
            if (request.answer.Data is { BwhdModels.Count: > 0 } pack && !isOfOldRun)
                bwhdGetSuccByRequest(pack.BwhdModels);
            isOfOldRun = false;
        });
    }

    /// <summary>Adds the event's points to the reward for opening a chest from the store.</summary>
    private void buyStoreItemExtraRewardEventByBWHD(StoreItemData item, SimpleRewardListConfig list)
    {
        if (!AreEventsUnlocked || bwhdData is not { isOpen: true } data || item.config.chestConfig is not { } chest
            || !data.config.chestExchange.TryGetValue(chest.id, out var exchange))
            return;

        var points = exchange.hdPoint * item.config.chestCount * bookedCount;
        SimpleRewardListConfig bonus = [new(SimpleRewardType.Resource, Resource.BWHDPoint, points)];
        bonus.rewardDesc = bonus.windowTitle = LocalizedUtils.StringForKey("百万玩家庆典活动期间开启宝箱，额外获得:");
        list.getFinalExtraReward().extraReward = bonus;
    }
}
