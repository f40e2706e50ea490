/*
 * Drives the equipment bonus from outside events. startEquipmentBonus hooks up the sale, the
 * upgrade statistics, the open window and the unlock gate; the handlers then change the data root,
 * which opens rewards and notifies its listeners. When the window's answer brings a new period,
 * unclaimed rewards are mailed and the ladder starts over.
 */
namespace Game.State;

/// <summary>Counts upgrades for the equipment bonus, sells its luxury line, and starts it over with each period.</summary>
partial class EducationData
{
    /// <summary>
    /// Used as an index into both BuyConfigs and the root's statusData, so the two must keep the
    /// same order.
    /// </summary>
    public const int EquipmentBonusLuxuryRewardIndex = 1;

    /// <summary>The luxury line was bought. Carries the VIP points given for it.</summary>
    public event Action<SimpleRewardListConfig>? paidEquipmentBonusSuccEvent;

    public EquipmentBonusDataRoot equipmentBonusDataRoot => EquipmentBonusDataHandler.Instance.dataRoot;

    /// <summary>
    /// Null when the config has no second line.
    /// </summary>
    public ShopProductConfig? EquipmentBonusProduct =>
        equipmentBonusDataRoot.config.BuyConfigs.ElementAtOrDefault(EquipmentBonusLuxuryRewardIndex) is { } line
            ? shopProductConfigRoot.getConfig(line.ShopProductId)
            : null;

    public void saveEquipmentBonus() => addCacheData(EduModule.EquipmentBonus);

    /// <returns>Whether a purchase was started.</returns>
    public bool buyEquipmentBonusLuxuryReward() => BuyLuxuryTrack(equipmentBonusDataRoot, EquipmentBonusProduct);

    public void onEquipmentBonusTaskStat(TaskParameters parameters)
    {
        // Upgrades made while the bonus is locked or closed are not counted.
        if (parameters.type != TaskType.SJZB || !equipmentBonusDataRoot.isOpen)
            return;

        equipmentBonusDataRoot.addEquipmentUpgradeCount((int)parameters.cnt);
        saveEquipmentBonus();
    }

    private void startEquipmentBonus()
    {
        // Without a gate or a window nothing is hooked up, neither the sale nor the counting.
        if (EquipmentBonusDataHandler.Instance.dataRoot is not { unlockData: { } gate, openData: { } window } bonus)
            return;

        Sell(ShopProductType.equipmentBonus, paidEquipmentBonus);
        Scope.Listen(this, it =>
        {
            it.statAction += onEquipmentBonusTaskStat;
            it.openGetSuccAction += answered =>
            {
                // The event reports whichever window was answered; only the bonus's own can start
                // a new period.
                if (answered == window)
                    refreshEquipmentBonusCycle();
            };
        });
        // isOpen depends on this window, yet the badge listens to the bonus alone, so the change
        // is passed on.
        Scope.Listen(window, it => it.changeOpenAction += _ => bonus.Tell());
        Scope.OnceUnlocked(gate, onEquipmentBonusUnlocked);
    }

    private void onEquipmentBonusUnlocked() => SaveIf(equipmentBonusDataRoot.unlockModule(), saveEquipmentBonus);

    private void refreshEquipmentBonusCycle()
    {
        if (!equipmentBonusDataRoot.isModuleUnlocked || !equipmentBonusDataRoot.checkNewPeriod())
            return;

        // Must come before reset, which locks every reward again and would lose the unclaimed
        // ones.
        MailLeftovers(equipmentBonusDataRoot, "升装宝藏补发", "本期升装宝藏已结束，您有未领取的奖励见附件，请及时查收。");
        equipmentBonusDataRoot.reset();
        saveEquipmentBonus();
    }

    private bool paidEquipmentBonus(IAPInstance order, ShopProductConfig product)
    {
        // An order for a line already owned counts as handled, without granting the VIP points
        // twice.
        if (equipmentBonusDataRoot.isRewardBought(EquipmentBonusLuxuryRewardIndex))
            return true;

        equipmentBonusDataRoot.unlockLuxuryReward(EquipmentBonusLuxuryRewardIndex, order.orderId);
        var points = GrantBonusVipPoints(equipmentBonusDataRoot, product);
        paidEquipmentBonusSuccEvent?.Invoke(points);
        return true;
    }
}
