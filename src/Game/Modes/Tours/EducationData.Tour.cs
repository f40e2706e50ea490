namespace Game.State;

/// <summary>
/// The tour: rolling, moving, and the cells' rewards. Raids, ruins and the friend chest have a file of their own.
/// </summary>
public partial class EducationData
{
    private const int SilverStep = 10;

    /// <summary>Raised with the reward that a cell has paid, or that an open raid or ruin can bring.</summary>
    public event Action<TourData, SimpleRewardListConfig>? tourDiceRewardEvent;

    public event Action? changeTourRateEvent;

    public TourDataRoot tourDataRoot => TourDataHandler.Instance.dataRoot;
    public TourConfigRoot tourConfigRoot => TourDataHandler.Instance.configRoot;
    public UnlockSystemData tourUnlockSystemData => unlockSystemDataRoot.tourUnlockData;
    public EnergyData tourEnergyData => energyData(Energy.Tour)!;
    public SimpleRewardListConfig? finalBaseReward => tourDataRoot.finalBaseReward;

    /// <summary>Whether board and houses are configured; some tests have neither.</summary>
    public bool HasTour => tourDataRoot?.dataList.Count > 0 && houseDataRoot?.dataList.Count > 0;

    /// <summary>The highest multiplier for the player's dice.</summary>
    public int MaxTourRate => tourConfigRoot.getDiceMaxRate(totalEnergy(Energy.Tour));

    public void saveTour() => addCacheData("tour");

    /// <summary>Scales the rewards to the current house.</summary>
    public void reloadTourReward()
    {
        if (houseDataRoot.currentHouseData is { } house)
            tourDataRoot.ScaleRewards(house);
    }

    public void changeTourRate() => updateTourRate(tourConfigRoot.getNextRate(tourDataRoot.rate, MaxTourRate));

    public void updateTourRate(int rate)
    {
        tourDataRoot.updateRate(rate);
        changeTourRateEvent?.Invoke();
        saveTour();
    }

    /// <summary>
    /// Lowers the multiplier to what the dice allow. It stays while a visit is open, since it also determines the reward.
    /// </summary>
    public void autoChangeTourRate()
    {
        if (MaxTourRate < tourDataRoot.rate && getCurTourData() == null)
            updateTourRate(MaxTourRate);
    }

    public void getDiceStep(out int step1, out int step2)
    {
        tourDataRoot.getStep(out step1, out step2);
        saveTour();
    }

    /// <summary>Moves the hero and pays the cell's reward, or starts its raid or ruin.</summary>
    public void addTourDiceStep(int step)
    {
        var result = tourDataRoot.addStep(step);
        if (result.tourData is not { } cell)
        {
            Log.Error("找不到骰子结果，数据异常");
            return;
        }

        enterTour(cell);
        switch (cell.diceRewardType)
        {
            case TourRewardType.rob:
                beginRob(cell, getRandomFriend() ?? getFakeFriend());
                OfferLoot(cell);
                break;
            case TourRewardType.ruin:
                FindRuinTarget(cell);
                break;
            default:
                claimTourReward(result);
                exitTour(cell);
                break;
        }
    }

    public float enterTour(TourData cell)
    {
        saveTour();
        return cell.enter(tourDataRoot);
    }

    public void exitTour(TourData cell)
    {
        cell.exit();
        saveTour();
    }

    public TourData? getCurTourData() => tourDataRoot.dataList.Find(static cell => cell.status == TourStatus.Stay);

    /// <summary>Shields above the limit become dice, and are shown as such.</summary>
    public void claimTourReward(TourDiceResult result)
    {
        var cell = result.tourData!;
        var reward = instantiateReward(PayOf(cell));
        var shields = reward.Where(static one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Shield })
            .Sum(static one => one.count);
        var spare = shields > 0 && resourceData(Resource.Shield)?.config.limit is > 0 and var limit
            ? (int)Math.Max(0, shields + totalShield - limit)
            : 0;

        if (spare > 0)
        {
            reward.removeAll(static one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Shield });
            if (shields > spare)
                reward.addResource(Resource.Shield, shields - spare);
            reward.addResource(Resource.Dice, spare);
        }

        claimReward(reward, RewardChannel.Tour, temp: true);
        tourDiceRewardEvent?.Invoke(cell, reward);
        friends.ShareShields();
    }

    public void reloadTourDiceRedPoint(int prevCount, int newCount)
    {
        if (newCount <= prevCount)
            return;

        tourDataRoot.showDiceRedPoint = true;
        saveTour();
    }

    public void checkTourDiceRedPoint()
    {
        if (!tourDataRoot.showDiceRedPoint)
            return;

        tourDataRoot.showDiceRedPoint = false;
        saveTour();
    }

    private SimpleRewardListConfig PayOf(TourData cell)
    {
        var drawn = cell.diceRewardData!;
        if (drawn.config.reward.count > 0)
            return drawn.rewardList * tourDataRoot.rate;

        var pay = drawn.rewardList * (cell.rate * (cell.diceRewardType == TourRewardType.debuff ? 1 : tourDataRoot.rate));
        foreach (var one in pay.Where(static one => one.rewardType == SimpleRewardType.Resource))
        {
            // A penalty takes no more than the player has.
            one.count = Math.Max(Math.Round(one.count / SilverStep) * SilverStep, 0 - resourceCount(one.rewardId));
        }

        return pay;
    }

    private void startTour()
    {
        if (!HasTour)
            return;

        Scope.OnceUnlocked(tourUnlockSystemData, tour_unlockSystem);
        Scope.Listen(this, it =>
        {
            it.unlockHouseAction += _ => reloadTourReward();
            it.upgradePartAction += _ => tour_upgradePartAction();
        });
        reloadTourReward();
        tour_upgradePartAction();
        StartTourVisits();
    }

    private void tour_unlockSystem() => unlockHouse(1);

    private void tour_upgradePartAction() => SaveIf(tourDataRoot.diceAuto.unlockByPartLevel(houseDataRoot.currentPartLevel), saveTour);
}
