/*
 * Changes bonuses for the screens, the battle skills and the permanent props. Each change is first
 * tried on the BattleAdsData, which returns false when its state doesn't allow it, and the booking
 * and events follow only after a success. When a normal bonus starts or ends,
 * updateActiveBattleAdsCount starts or ends the special ones through the same methods. Special
 * ones cause no recount, so this goes one level deep.
 */
namespace Game.State;

/// <summary>Starts and ends battle bonuses, and updates the special ones with the normal ones.</summary>
partial class EducationData
{
    private const int ForeverSeconds = 100 * IC.OneDay;

    /// <summary>The number of uses that a permanent prop counts for, in levels and tasks.</summary>
    private const int ForeverUses = 100;

    private const int SpeedUpBonus = 6;

    public event Action<BattleAdsData>? activateBattleAdsEvent, inactivateBattleAdsEvent, battleAdsAddtimeEvent;

    public BattleAdsDataRoot battleAdsDataRoot => BattleAdsDataHandler.Instance.dataRoot;

    private List<BattleAdsData> ListedBonuses => battleAdsDataRoot?.adsList ?? [];

    public void saveBattleAds() => addCacheData("battleAds");

    /// <summary>Starts the bonus, or adds time to it, after a tea break or a free use.</summary>
    public void TakeBattleBonus(BattleAdsData bonus, bool free)
    {
        if (bonus.isActive)
            addBattleAdsTime(bonus, BattleAdsData.UsualTime, free);
        else
            activateBattleAds(bonus, free);
    }

    public void activateBattleAds(BattleAdsData bonus, bool free)
    {
        if (!bonus.activate(BattleAdsData.UsualTime, free))
            return;

        activateBattleAdsEvent?.Invoke(bonus);
        if (bonus.IsNormal)
            updateActiveBattleAdsCount();
        // A special bonus started by the recount passes here too, so its start counts as one use
        // in experience and tasks.
        BookBonusUse(bonus, free);
    }

    public void addBattleAdsTime(BattleAdsData bonus, int time, bool free)
    {
        if (!bonus.addTime(time, force: false, free))
            return;

        BookBonusUse(bonus, free);
        battleAdsAddtimeEvent?.Invoke(bonus);
    }

    public void inactivateBattleAds(BattleAdsData bonus)
    {
        if (!SaveIf(bonus.inactivate(), saveBattleAds))
            return;

        inactivateBattleAdsEvent?.Invoke(bonus);
        if (bonus.IsNormal)
            updateActiveBattleAdsCount();
    }

    public void updateActiveBattleAdsCount()
    {
        foreach (var special in ListedBonuses.Where(static bonus => bonus.IsSpecial))
        {
            // With needActiveCount 3, a count of 2 ends the special bonus and 3 starts it. If it
            // is already in that state, activate or inactivate returns false and nothing is
            // booked.
            special.updateActiveCount(battleAdsDataRoot.RunningNormals.Count());
            if (special.activeCount < special.config.needActiveCount)
                inactivateBattleAds(special);
            else
                activateBattleAds(special, free: false);
        }
    }

    public void updateActiveBattleRemainTime(BattleAdsData bonus, float remainTime, bool needSave)
    {
        bonus.updateRemainTime(remainTime);
        // The battle skill reports about once per real second, but sets needSave only about every
        // tenth time.
        if (needSave)
            saveBattleAds();
    }

    public void viewBattleAds() => SaveIf(battleAdsDataRoot.view(), saveBattleAds);

    public void viewSpeedUp() => SaveIf(battleAdsDataRoot.viewSpeedUp(), saveBattleAds);

    private void activeForeverBattleAds()
    {
        foreach (var bonus in ListedBonuses)
        {
            if (bonus.IsNormal)
                RunForever(bonus);
            // Special ones gain experience here but no time; the recount after the loop starts
            // them.
            bonus.addExp(ForeverUses);
            statBattleAds(bonus, ForeverUses, free: false);
        }

        updateActiveBattleAdsCount();
    }

    /// <summary>
    /// Special ones need no call of their own, because the recount after each ended normal one
    /// stops them.
    /// </summary>
    private void inactiveForeverBattleAds() => ListedBonuses.FindAll(static bonus => bonus.IsNormal).ForEach(inactivateBattleAds);

    private void activeForeverSpeedUp()
    {
        if (battleAdsDataRoot?.speedupAdsData is not { } bonus)
            return;

        RunForever(bonus);
        statBattleAds(bonus, ForeverUses, free: false);
    }

    private void inactiveForeverSpeedUp()
    {
        if (battleAdsDataRoot?.speedupAdsData is { } bonus)
            inactivateBattleAds(bonus);
    }

    private void RunForever(BattleAdsData bonus)
    {
        // addTime fails on a bonus that is off, and then activate starts it. Without force,
        // maxDuration would cut the 100 days, and IsForever needs at least one day left.
        if (bonus.addTime(ForeverSeconds, force: true, free: false))
            battleAdsAddtimeEvent?.Invoke(bonus);
        else if (bonus.activate(ForeverSeconds, free: false))
            activateBattleAdsEvent?.Invoke(bonus);
        saveBattleAds();
    }

    private void BookBonusUse(BattleAdsData bonus, bool free)
    {
        bonus.addExp(1);
        afterAddFreeCount(bonus, free);
        saveBattleAds();
        statBattleAds(bonus, 1, free);
    }

    private void afterAddFreeCount(BattleAdsData bonus, bool free)
    {
        if (!free || !bonus.config.shareFree)
            return;

        // The used bonus is left out because activate or addTime has already counted its own free
        // use. dataList also holds the speed-up, which adsList lacks.
        foreach (var other in battleAdsDataRoot.dataList.Where(other => other != bonus && other.config.shareFree))
            other.addFreeCount();
    }

    private void statBattleAds(BattleAdsData bonus, double count, bool free)
    {
        if (!free)
            statTaskParameters(new TaskParameters(count), bonus.id == SpeedUpBonus ? TaskType.GKSBSGG : TaskType.GKQHGG);
    }
}
