namespace Game.State;

/// <summary>The player's resources: money, keys, materials and points.</summary>
partial class EducationData
{
    private const string ResourceModule = "resource";

    /// <summary>Raised with the resource's id after every change, also if only the displayed amount may differ.</summary>
    public event Action<int>? changeResourceEvent;

    /// <summary>Raised with the resource's id, the amount before and the amount now.</summary>
    public event Action<int, double, double>? changeResourceDetailEvent;

    /// <summary>Raised with the resource's id when flying rewards have reached their counter.</summary>
    public event Action<int>? clearTempResourceEvent;

    public double totalGold => resourceCount(Resource.Gold);
    public double totalGem => resourceCount(Resource.Gem);
    public double totalIron => resourceCount(Resource.Iron);
    public double totalHonor => resourceCount(Resource.Honor);
    public double totalKey4 => resourceCount(Resource.Key4);
    public double totalKey3 => resourceCount(Resource.Key3);
    public double totalContribution => resourceCount(Resource.Contribution);
    public double totalShield => resourceCount(Resource.Shield);
    public double totalLGPoint => resourceCount(Resource.LGPoint);
    public double totalShowGold => resourceShowCount(Resource.Gold);
    public double totalShowGem => resourceShowCount(Resource.Gem);
    public double totalShowInternalForce => resourceShowCount(Resource.InternalForce);

    public ResourceData? resourceData(int id) => ResourceDataHandler.Instance.GetCacheData(id);

    public double resourceCount(int id) => resourceData(id)?.count ?? 0;

    /// <summary>The displayed amount, without rewards that are still flying to their counter.</summary>
    public double resourceShowCount(int id) => resourceData(id)?.showCount ?? 0;

    /// <param name="consideTempResource">Includes rewards that are still flying to their counter.</param>
    public bool checkResourceEnough(int id, double cost, bool consideTempResource = false) =>
        ResourceDataHandler.Instance.checkEnough(id, cost, consideTempResource);

    public bool IsOfUse(SimpleRewardListConfig rewards) => rewards.count == 0 || rewards.Any(IsOfUse);

    /// <summary>
    /// Whether he can still spend this reward. Talent points, Focus and pills are of no use once he has enough for all that they buy, nor is a
    /// day without tea breaks to him who never has to take them.
    /// </summary>
    public bool IsOfUse(SimpleRewardConfig reward) => (reward.rewardType, reward.rewardId) switch
    {
        (SimpleRewardType.Resource, Resource.Contribution) => !HasAllContribution,
        (SimpleRewardType.Resource, Resource.Focus) => !HasAllFocus,
        (SimpleRewardType.Resource, Resource.Sutongwan) => !HasAllPills,
        (SimpleRewardType.Prop or SimpleRewardType.GetProp, var id)
            when propDataRoot.getData(id)?.config.type == PropType.ResetNoAdsByTime => !resetNoAds,
        _ => true,
    };

    public double getResourceLackCount(int id, double cost, bool consideTempResource) =>
        ResourceDataHandler.Instance.getLackCount(id, cost, consideTempResource);

    /// <summary>
    /// Adds an amount of a resource; a negative one takes it. Many resources are counted by another feature, which then gets the
    /// amount.
    /// </summary>
    /// <param name="channel">What the resource is for. Makes no difference to the amount.</param>
    /// <param name="temp">Whether the reward flies to its counter first. Until it arrives, it is neither shown nor spent.</param>
    /// <param name="zeroPreserve">Never takes more than the player has.</param>
    public void addResource(int id, double count, RewardChannel? channel = null, bool temp = false, bool zeroPreserve = true)
    {
        if (GiveElsewhere(id, count, temp))
            return;

        if (resourceData(id) is not { } data)
        {
            Log.Error($"nobody counts the resource {id}: it has no row in resource.json");
            return;
        }

        var before = data.count;
        if (zeroPreserve && before > 0 && before + count < 0)
            count = -before;
        data.reloadCount(before + count, count);
        var change = data.count - before;
        if (temp)
            data.tempCount += change;

        if (id == Resource.Focus)
            statTaskConCountByAdd("focus", change);
        if (id == Resource.Gold)
        {
            statHDJB(new TaskParameters(change));
            statDTHDJB(new TaskParameters { cnt2 = change });
        }

        Changed(id, before, data.count);
    }

    /// <summary>Spends an amount, at most what the player has.</summary>
    public void costResource(int id, double count, RewardChannel? channel = null)
    {
        if (id == Resource.VIPPoint)
        {
            addVipPoint(-(int)count, false);
        }
        else if (id != Resource.Dice && Energy.OfResource.TryGetValue(id, out var energy))
        {
            costEnergy(energy, (int)count, "", false);
        }
        else if (resourceData(id) is { } data)
        {
            var before = data.count;
            data.reloadCount(Math.Min(before, Math.Max(before - count, 0)), 0);
            Changed(id, before, data.count);
            if (id == Resource.Gold)
                statSYJB(new TaskParameters(count));
            if (id == Resource.Gem)
                statSYBS(new TaskParameters(count));
        }
    }

    /// <summary>Makes one resource from others. Doesn't check the costs: the caller does.</summary>
    public void mergeResource(EquipMergeData data)
    {
        foreach (var cost in data.config.cost)
            costResource(cost.rewardId, cost.count);
        addResource(data.config.result[0].rewardId, data.config.result[0].count);
        statHCZBHCL();
    }

    /// <summary>Takes back an amount that was given by mistake. If the player has spent it, the count becomes negative.</summary>
    public void removeResource(int id, double count, RewardChannel? channel = null) =>
        addResource(id, -count, channel, zeroPreserve: false);

    public void clearTempResource(int id)
    {
        receiptDataRoot.Counted(id);
        if (id == Resource.VIPPoint)
        {
            clearTempVipPoint();
            return;
        }

        if (resourceData(id) is { } data)
            data.tempCount = 0;
        changeResourceEvent?.Invoke(id);
        clearTempResourceEvent?.Invoke(id);
    }

    public void resetResource(int id)
    {
        resourceData(id)?.reset();
        changeResourceEvent?.Invoke(id);
        saveResource(id);
    }

    public void saveResource(int id)
    {
        addCacheData(ResourceModule);
        changeResourceEvent?.Invoke(id);
    }

    public void addGold(double count, RewardChannel? channel = null, bool temp = false) => addResource(Resource.Gold, count, channel, temp);
    public void addGem(double count, RewardChannel? channel = null, bool temp = false) => addResource(Resource.Gem, count, channel, temp);
    public void addInternalForce(double count, RewardChannel? channel = null, bool temp = false) =>
        addResource(Resource.InternalForce, count, channel, temp);
    public void addIron(double count, RewardChannel? channel = null, bool temp = false) => addResource(Resource.Iron, count, channel, temp);

    public void costGold(double count, RewardChannel? channel = null) => costResource(Resource.Gold, count, channel);
    public void costContribution(double count, RewardChannel? channel = null) => costResource(Resource.Contribution, count, channel);
    public void costInternalForce(double count, RewardChannel? channel = null) => costResource(Resource.InternalForce, count, channel);

    public bool checkGoldEnough(double cost, bool consideTempResource = false) =>
        checkResourceEnough(Resource.Gold, cost, consideTempResource);
    public bool checkGemEnough(double cost, bool consideTempResource = false) =>
        checkResourceEnough(Resource.Gem, cost, consideTempResource);

    public double getGoldLackCount(double cost, bool consideTempResource = false) =>
        getResourceLackCount(Resource.Gold, cost, consideTempResource);

    public void clearTempGold() => clearTempResource(Resource.Gold);

    public void resetBattleGold() => resetResource(Resource.BattleGold);

    private void Changed(int id, double before, double now)
    {
        if (now != before)
            changeResourceDetailEvent?.Invoke(id, before, now);
        saveResource(id);
    }
}
