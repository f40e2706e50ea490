/*
 * Keeps the progress of one period and decides which rewards are open. A reward opens when its
 * step is reached and its line is owned, so OpenReached runs after the count grows, after a
 * purchase and after loading. Status changes of single rewards are passed through Tell into one
 * event, which the badge listens to.
 */
namespace Game.Events;

/// <summary>The upgrades of this period, the lines that the player owns, and the steps that they have opened.</summary>
public sealed partial class EquipmentBonusDataRoot : UnitSimpleData<EquipmentBonusConfigRoot>, IBonusLadder
{
    /// <summary>
    /// A line with this product id is owned from the start of every period.
    /// </summary>
    private const int FreeProduct = -1;

    public event Action? anyRewardStateChangeEvent;

    [Saved] public int period { get; private set; }

    [Saved] public bool isModuleUnlocked { get; private set; }

    [Saved] public int equipmentUpgradeCount { get; private set; }

    /// <summary>For each line, whether the player owns it.</summary>
    public List<bool> statusData { get; private set; } = [];

    [Saved] public int iapOrderId { get; private set; } = -1;

    public List<EquipmentBonusByCountData> bonusDatas { get; } = [];

    public UnlockSystemData? unlockData => UnlockSystemDataHandler.Find(config.UnlockSystemId);

    public OpenData? openData => OpenDataHandler.Find(config.OpenId);

    public bool isOpen => isModuleUnlocked && openData is { isOpen: true };

    public int pendingRewardCount => Rewards.Count(static one => one.status == EquipmentBonusRewardData.StatusUnlocked);

    public int Count => equipmentUpgradeCount;

    public IReadOnlyList<ITrackRow> Rows => bonusDatas;

    public RewardChannel rewardChannel => EquipmentBonusDataHandler.rewardChannel;

    public string module => EduModule.EquipmentBonus;

    private IEnumerable<EquipmentBonusRewardData> Rewards => bonusDatas.SelectMany(static step => step.rewardDatas);

    /// <summary>
    /// Stops at the first step out of reach, so the steps must ascend by UpgradeCount: with steps
    /// at 5, 10 and 20, a count of 12 yields the first two.
    /// </summary>
    private IEnumerable<EquipmentBonusByCountData> Reached => bonusDatas.TakeWhile(step => step.config.UpgradeCount <= Count);

    public bool HasBought(RewardTrack track) => isRewardBought((int)track);

    public bool isRewardBought(int buyConfigIndex) => statusData.ElementAtOrDefault(buyConfigIndex);

    /// <summary>
    /// Any difference counts as new, not just a higher number; without a model the answer is false.
    /// </summary>
    public bool checkNewPeriod() => openData?.model is { } model && model.Period != period;

    /// <returns>Whether this call unlocked it.</returns>
    public bool unlockModule()
    {
        if (isModuleUnlocked)
            return false;

        isModuleUnlocked = true;
        if (openData?.model != null)
            reset();
        Tell();
        return true;
    }

    /// <summary>Starts over in the period that the server reported last.</summary>
    public void reset()
    {
        (equipmentUpgradeCount, period, iapOrderId) = (0, openData?.model?.Period ?? period, -1);
        // Bought lines are dropped here, so a purchase lasts for one period.
        statusData = [.. FreeLines()];
        foreach (var one in Rewards)
            one.reset();
        Tell();
    }

    public void addEquipmentUpgradeCount(int count = 1)
    {
        equipmentUpgradeCount += count;
        OpenReached();
        // Needed even when no reward opened, since the count itself has changed.
        Tell();
    }

    /// <summary>
    /// The index must exist in statusData, or the assignment throws. Steps already reached open at
    /// once on the new line.
    /// </summary>
    public void unlockLuxuryReward(int buyConfigIndex, int iapOrderId)
    {
        (statusData[buyConfigIndex], this.iapOrderId) = (true, iapOrderId);
        OpenReached();
        Tell();
    }

    /// <summary>Reports that the bonus has opened or closed, or that one of its rewards has changed.</summary>
    public void Tell() => anyRewardStateChangeEvent?.Invoke();

    public override Dictionary<string, object?> toCacheData()
    {
        // This list carries no Saved attribute, so it is written by hand under the key that Load
        // reads.
        cacheData.setList("statusData", statusData);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        var owned = saved.boolListValue("statusData");
        // With two saved flags and three lines, both flags are kept and only the third takes its
        // free default.
        statusData = [.. owned, .. FreeLines().Skip(owned.Count)]; // lines may have been added since the save
        bonusDatas.Clear();
        loadListUserData(saved, "bonusDatas", bonusDatas, config.BonusConfigs.ToList());
        // Runs before the rewards are subscribed below, so opening them during a load raises no
        // event.
        OpenReached(); // a new version may ask for fewer upgrades
        foreach (var one in Rewards)
            one.statusUpdateEvent += Tell;
    }

    private void OpenReached()
    {
        // The position in rewardDatas doubles as the line index. Rewards already open or claimed
        // ignore the call, so it can be repeated.
        foreach (var reward in Reached.SelectMany(step => step.rewardDatas.Where((_, line) => isRewardBought(line))))
            reward.unlockReward();
    }

    private IEnumerable<bool> FreeLines() => config.BuyConfigs.Select(static line => line.ShopProductId == FreeProduct);
}
