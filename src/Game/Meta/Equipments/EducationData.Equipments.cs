/*
 * Puts pieces into the player's equipment and takes them out, keeping the hero's loadouts, the
 * screens' lists and the save in step. Rewards enter through claimEquipment, which calls
 * addEquipmentInstance once per piece; bulk removal goes through RemovePieces to
 * removeEquipmentInstance. Both paths change the kind's EquipmentData first, then mark the lists,
 * raise their event and finish in OnEquipmentChanged, which saves. The favourite and lock marks
 * bypass that path and save by themselves.
 */
namespace Game.State;

/// <summary>Adding and removing the player's equipment, and its favourite and lock marks.</summary>
partial class EducationData
{
    private const int ThreeStars = EquipmentQuality.Q3;

    /// <summary>The qualities whose level-ups the half-price voucher (<see cref="PropType.X2SJ"/>) covers.</summary>
    public static readonly HashSet<int> UseX2SJQS = [EquipmentQuality.Q1, EquipmentQuality.Q2];

    /// <summary>
    /// Raised once the piece is stored and its list marked, but before the auto-equip marks are set
    /// and the save is called.
    /// </summary>
    public event Action<EquipmentInstance>? addEquipmentInstanceEvent;

    /// <summary>
    /// Raised when the piece has already left its kind and its deleted flag is set.
    /// </summary>
    public event Action<EquipmentInstance>? removeEquipmentInstanceEvent;

    public event Action<EquipmentInstance>? changeEquipmentProtectedEvent;

    public EquipmentConfigRoot equipmentConfigRoot => EquipmentDataHandler.Instance.configRoot;

    public EquipmentDataRoot equipmentDataRoot => EquipmentDataHandler.Instance.dataRoot;

    public EquipmentInstance? addEquipmentInstance(int id, string rewardChannel) =>
        addEquipmentInstance(id, new RewardChannel(rewardChannel));

    /// <summary>
    /// Returns null for an id without data, before anything is counted or changed.
    /// </summary>
    public EquipmentInstance? addEquipmentInstance(int id, RewardChannel channel)
    {
        if (equipmentDataRoot?.getData(id) is not { } data)
        {
            Log.Error($"找不到id为{id}的装备");
            return null;
        }

        statHDZB();
        if (data.config.quality.id >= ThreeStars)
            statHD3XYSZB();
        // The first piece of a kind raises obtainedEvent inside this call, so those listeners run
        // before the reward channel is set.
        var instance = data.addInstanceData();
        instance.rewardChannel = channel;
        if (instance.weapon is { } weapon)
            MoveWeaponStatus(weapon, WeaponDataStatus.Locked, WeaponDataStatus.Unlocked);
        setEquipmentListDirty(data.config.type, data.config.weaponType);
        addEquipmentInstanceEvent?.Invoke(instance);
        OnEquipmentChanged();
        EquipmentGrade.Of(instance).ReportChange(instance, "获得装备");
        if (data.config.quality.id == EquipmentQuality.Q5 && !channel.IsRefund)
            sendGetQ5EquipmentMsgToIM(id);
        return instance;
    }

    /// <summary>Takes the piece off the hero, then removes it.</summary>
    public EquipmentInstance removeEquipmentInstance(EquipmentInstance ins)
    {
        // Comes first because the loadout and slot are looked up from the piece's own suitId and
        // slotId.
        uneqiupEquimentFromSuit(heroData, ins);
        equipmentDataRoot.getData(ins.config.id)?.removeInstanceData(ins);
        ins.deleted = true;
        setEquipmentListDirty(ins.config.type, ins.config.weaponType);
        removeEquipmentInstanceEvent?.Invoke(ins);
        OnEquipmentChanged();
        return ins;
    }

    public void uneqiupEquimentFromSuit(HeroData heroData, EquipmentInstance instance)
    {
        // A piece whose suitId matches no loadout of this hero is left as it is.
        if (heroData.suits.GetValueOrDefault(instance.suitId) is { } suit)
            setSuitSlot(heroData, suit, instance.slotId, null);
    }

    public void viewEquipment(EquipmentInstance instance)
    {
        if (!instance.isNew)
            return;

        instance.view();
        saveEquipment();
    }

    public void setEquipmentFavor(EquipmentData data, bool result) => SaveIf(data.setFavor(result), saveEquipment);

    /// <summary>Locks or unlocks a piece. A locked piece can't be taken apart or used as material.</summary>
    public void setEquipmentProtected(EquipmentInstance instance, bool value)
    {
        if (SaveIf(instance.setProtected(value), saveEquipment))
            changeEquipmentProtectedEvent?.Invoke(instance);
    }

    private void RemovePieces(IEnumerable<EquipmentInstance> pieces)
    {
        // Distinct is needed because the deleted filter runs for the whole list before the first
        // removal, so a piece given twice would pass twice. ToList takes a copy, as the pieces may
        // come from the very list that removal shortens.
        foreach (var piece in pieces.Distinct().Where(static piece => !piece.deleted).ToList())
            removeEquipmentInstance(piece);
    }

    private void OnEquipmentChanged()
    {
        // Marks every loadout, not just the one concerned, since a piece gained or lost can change
        // the best choice for each.
        foreach (var suit in heroData.suitList)
            suit.needAutoEquipRedPointDirty = true;
        saveEquipment();
    }

    private void claimEquipment(SimpleRewardConfig reward, RewardChannel channel)
    {
        // Rounds up, so a count of 2.3 gives three pieces and 0 gives none. An unknown id ends the
        // loop at once, which logs the error a single time.
        for (var left = Math.Ceiling(reward.count); left > 0; left--)
        {
            if (addEquipmentInstance(reward.rewardId, channel) is not { } instance)
                return;

            instance.sourceChestId = reward.sourceChestId;
            // With several pieces, the reward ends up holding the last one.
            reward.rewardInstance = instance;
        }
    }
}
