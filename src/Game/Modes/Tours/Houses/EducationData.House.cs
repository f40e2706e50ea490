/*
 * Runs each change to a house through the state objects first, which return false when they refuse
 * it; then nothing is saved, paid or announced. An accepted change is saved, its rewards are
 * claimed and the events here are raised, so that other systems can follow. The houses' own events
 * fire earlier, inside the state change. Passing a house also unlocks the next one.
 */
namespace Game.State;

/// <summary>The houses of the tour: building, ruin, repair and rewards.</summary>
public partial class EducationData
{
    public event Action<HouseData>? unlockHouseAction;
    public event Action<HouseData>? passHouseAction;
    public event Action<HousePartData>? upgradePartAction;
    public event Action<HouseData, HousePartData>? ruinPartAction;
    public event Action<HouseData, HousePartData>? recoverPartAction;

    public HouseDataRoot houseDataRoot => HouseDataHandler.Instance.dataRoot;

    public void saveHouse() => addCacheData("house");

    public void unlockHouse(int houseId)
    {
        if (houseDataRoot.getData(houseId) is { } house && SaveIf(houseDataRoot.unlockHouse(house), saveHouse))
            unlockHouseAction?.Invoke(house);
    }

    /// <summary>The caller has already paid the silver.</summary>
    /// <returns>The chest that this level has reached, if any.</returns>
    public SimpleRewardListConfig? upgradeHousePart(HouseData house, HousePartData part, int level)
    {
        if (!SaveIf(houseDataRoot.upgradeLevel(house, part, level), saveHouse))
            return null;

        // Must follow the level change, since the chest is looked up by the new total: a chest at
        // level 5 is found when the total goes from 4 to 5.
        var reward = claimStageReward(house);
        upgradePartAction?.Invoke(part);
        StatManager.gt_upgrade_part_level(house.id, part.id, part.level);
        return reward;
    }

    public SimpleRewardListConfig? claimStageReward(HouseData house)
    {
        // A total between two chest levels finds no chest and gives null. Otherwise claimed()
        // decides whether it may be paid.
        if (house.getStageRewardByLevel(house.currentPartLevel) is not { } stage || !stage.claimed())
            return null;

        var reward = instantiateReward(stage.config.reward);
        claimReward(reward, RewardChannel.House, temp: true);
        saveHouse();
        return reward;
    }

    public bool addHousePartRuinLevel(HouseData house, HousePartData part, int level)
    {
        if (!SaveIf(house.addRuinLevel(part, level), saveHouse))
            return false;

        ruinPartAction?.Invoke(house, part);
        return true;
    }

    /// <summary>
    /// Looks for a due chest after the repair, just as after an upgrade. Null can mean a refused
    /// repair or merely no chest.
    /// </summary>
    public SimpleRewardListConfig? recoverHousePartRuinLevel(HouseData house, HousePartData part, int level)
    {
        if (!SaveIf(house.recoverRuinLevel(part, level), saveHouse))
            return null;

        var reward = claimStageReward(house);
        recoverPartAction?.Invoke(house, part);
        return reward;
    }

    public bool canPassHouse(HouseData house) => house.partList.TrueForAll(static part => part.isMaxLevel);

    /// <summary>Unlocks the next house and pays the prize. Nothing happens for a house that was already passed.</summary>
    public SimpleRewardListConfig passHouse(HouseData house)
    {
        // True only on the step from Unlock to Pass, so a locked house gets the empty list too,
        // and a second call cannot pay twice.
        if (!house.pass())
            return [];

        StatManager.gt_pass_house(house.id);
        // A copy, because the addition below would otherwise change the configured reward.
        var prize = house.config.skill.reward.shadowCopy();
        if (house.next is { } next)
        {
            // Comes before passHouseAction, so its listeners already find the next house unlocked.
            unlockHouse(next.id);
            // Combines the next house's rate with this house's skill rate: a basic 100 with rates
            // 2 and 1.5 adds 300. The last house pays its fixed reward alone.
            prize.add(next.config.basic * (next.config.rate * house.config.skill.rate));
        }

        houseDataRoot.CountPassed(house);
        passHouseAction?.Invoke(house);
        var reward = instantiateReward(prize);
        claimReward(reward, RewardChannel.House);
        saveHouse();
        return reward;
    }
}
