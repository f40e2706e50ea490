/*
 * Routes each prop by its type. Temporary boosts go straight into their timers, permanent props
 * are stored and used at once, and others are stored until useProp spends them. A permanent prop
 * costs 0 units, so using it again keeps its count; startProp relies on this to restart effects
 * after loading. X2SJ works through a half-cost mark on equipment, which has to be renewed when
 * the last usable prop goes, the first one comes, or a piece is added or upgraded.
 */
namespace Game.State;

/// <summary>Gives, uses and takes back props, and starts their permanent effects again after loading.</summary>
partial class EducationData
{
    // Raised with the type of the prop.
    public event Action<PropType>? usePropEvent, addPropEvent, removePropEvent;

    public PropDataRoot propDataRoot => PropDataHandler.Instance.dataRoot;

    /// <summary>By <see cref="PropType"/>.</summary>
    public ILookup<PropType, PropData> propDatas => field ??= propDataRoot.dataList.ToLookup(static prop => prop.config.type);

    public bool foreverSpeedup => getPropCount(PropType.ForeverSpeedUp) > 0;
    public bool resetNoAds => getPropCount(PropType.ResetNoAds) > 0;
    public bool sutongNoAds => getPropCount(PropType.SutongNoAds) > 0;
    public bool resetNoAdsByTime => propDataRoot.resetNoAdsByTime;
    public bool noAdsByTime => propDataRoot.noAdsByTime;

    /// <summary>
    /// Empty while no equipment is loaded. The kind's own quality narrows the search first, then
    /// the present quality of each piece decides.
    /// </summary>
    private IEnumerable<EquipmentInstance> HalfCostPieces => EquipmentDataHandler.Instance.dataRoot?.dataList
        .Where(static kind => kind.config.quality.id <= EquipmentQuality.Q2)
        .SelectMany(static kind => kind.instanceDatas).Where(static piece => UseX2SJQS.Contains(piece.quality)) ?? [];

    /// <summary>
    /// A lookup gives an empty group for a type it doesn't know, so the sum is then 0.
    /// </summary>
    public int getPropCount(PropType type) => propDatas[type].Sum(static prop => prop.useCount);

    public PropData? getPropData(PropType type) => propDatas[type].FirstOrDefault();

    /// <summary>An unclaimed mail whose first reward is a prop of this type; null for none.</summary>
    public MailInstance? MailWithProp(PropType type) =>
        rewardMailData.instanceDatas.FirstOrDefault(mail => mail.IsWaiting && PropIn(mail)?.config.type == type);

    /// <summary>How often the prop in the mail can be used; 0 without a mail.</summary>
    public int PropUnitsIn(MailInstance? mail) =>
        mail == null ? 0 : (PropIn(mail)?.config.count ?? 0) * (int)mail.rewardList[0].count;

    public bool canUseProp(PropType type) => propDatas[type].Any(static prop => prop.isEnough);

    /// <summary>Gives the player a prop. A temporary boost starts at once.</summary>
    public void addProp(int id, int count)
    {
        if (propDataRoot.getData(id) is not { } prop)
            return;

        var type = prop.config.type;
        // Has to be read before the prop is added, or the change from none to one couldn't be seen
        // below.
        var hadOne = canUseProp(type);
        if (propDataRoot.Boosts.TryGetValue(type, out var boost))
        {
            // With a count of 2 and 3 units in each prop, the boost is extended twice by 3;
            // DoublePvpTrialReward is extended twice by 1, whatever its config says.
            for (var i = 0; i < count; i++)
                boost.Extend(type == PropType.DoublePvpTrialReward ? 1 : prop.config.count);
        }
        else
        {
            prop.add(count);
        }

        if (type == PropType.X2SJ && !hadOne)
            checkCanUseX2SJ();
        addPropEvent?.Invoke(type);
        saveProp();
        // Comes last, so listeners hear that the prop was added before they hear that it was used.
        checkUseProp(type);
    }

    /// <summary>Takes a prop back from the player. Only works for permanent props.</summary>
    public void removeProp(int id, int count)
    {
        if (propDataRoot.getData(id) is not { } prop)
            return;

        var type = prop.config.type;
        // For other types the count stays as it is, but the event and the save below still happen.
        if (IsPermanentProp(type))
            prop.remove(count);
        if (type == PropType.ForeverSpeedUp)
            inactiveForeverSpeedUp();
        if (type == PropType.ForeverBattleAds)
            inactiveForeverBattleAds();
        removePropEvent?.Invoke(type);
        saveProp();
    }

    /// <returns>False if the player has no such prop to use.</returns>
    public bool useProp(PropType type)
    {
        if (propDatas[type].FirstOrDefault(static prop => prop.isEnough) is not { } used)
            return false;

        // The units are taken first, because checkCanUnUseX2SJ looks at what is left.
        used.use();
        switch (type)
        {
            case PropType.X2SJ: checkCanUnUseX2SJ(); break;
            case PropType.ForeverBattleAds: activeForeverBattleAds(); break;
            case PropType.ForeverSpeedUp: activeForeverSpeedUp(); break;
            // A type without a boost only loses its units here; its effect is up to the listeners
            // of usePropEvent.
            default: propDataRoot.Boosts.GetValueOrDefault(type)?.Extend(1); break;
        }

        usePropEvent?.Invoke(type);
        saveProp();
        return true;
    }

    /// <summary>Uses a prop at once, if its type doesn't wait for the player's tap.</summary>
    public void checkUseProp(PropType type)
    {
        if (IsPermanentProp(type))
            useProp(type);
        else if (type == PropType.RYSDSPBJ)
            UseHalfPriceSlate();
    }

    public void activeInProp(PropData prop)
    {
        prop.activeIn();
        saveProp();
    }

    public void activeOutProp(PropData prop)
    {
        prop.activeOut();
        saveProp();
    }

    public void checkCanUseX2SJ()
    {
        if (canUseProp(PropType.X2SJ))
            MarkHalfCost(true);
    }

    public void checkCanUnUseX2SJ()
    {
        // The marks stay as long as one more use is possible.
        if (!canUseProp(PropType.X2SJ))
            MarkHalfCost(false);
    }

    /// <summary>
    /// The key must equal PropDataHandler.module.
    /// </summary>
    public void saveProp() => addCacheData("prop");

    /// <summary>
    /// Relies on the order of the enum: a permanent type must be declared between these two, and no
    /// other type may be. The loop in startProp walks the same range.
    /// </summary>
    private static bool IsPermanentProp(PropType type) => type is >= PropType.ForeverBattleAds and <= PropType.SutongNoAds;

    /// <summary>
    /// Looks at the first reward only, and needs the mail to have one.
    /// </summary>
    private PropData? PropIn(MailInstance mail) =>
        mail.rewardList[0].rewardType == SimpleRewardType.Prop ? propDataRoot.getData(mail.rewardList[0].rewardId) : null;

    private void startProp()
    {
        Scope.Listen(this, it => it.addEquipmentInstanceEvent += propOnAddEquipmentInstance);
        foreach (var piece in HalfCostPieces)
            propOnAddEquipmentInstance(piece);
        // Types that the player doesn't have do nothing, as useProp finds no usable prop.
        for (var type = PropType.ForeverBattleAds; IsPermanentProp(type); type++)
            checkUseProp(type);
        checkUseProp(PropType.RYSDSPBJ);
    }

    private void propOnAddEquipmentInstance(EquipmentInstance piece)
    {
        propOnEquipmentUpgradeQuality(piece);
        // An upgrade can take the piece out of the qualities in UseX2SJQS, and the handler then
        // clears its mark.
        if (UseX2SJQS.Contains(piece.quality))
            Scope.Listen(piece, it => it.upgradeQualityEvent += propOnEquipmentUpgradeQuality);
    }

    private void propOnEquipmentUpgradeQuality(EquipmentInstance piece) =>
        piece.setHalfCost(UseX2SJQS.Contains(piece.quality) && canUseProp(PropType.X2SJ));

    private void MarkHalfCost(bool halfCost)
    {
        foreach (var piece in HalfCostPieces)
            piece.setHalfCost(halfCost);
    }
}
