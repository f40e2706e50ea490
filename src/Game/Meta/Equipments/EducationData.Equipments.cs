namespace Game.State;

/// <summary>The player gets equipment.</summary>
// TODO: equipment - raising, smithing, taking apart
partial class EducationData
{
    private const int ThreeStars = EquipmentQuality.Q3;

    /// <summary>The stars of what the voucher raises at half the price.</summary>
    public static readonly HashSet<int> UseX2SJQS = [EquipmentQuality.Q1, EquipmentQuality.Q2];

    public event Action<EquipmentInstance>? addEquipmentInstanceEvent;

    public event Action<EquipmentInstance>? removeEquipmentInstanceEvent;

    public List<EquipmentInstance> smithCheckList { get; } = [];

    public EquipmentConfigRoot equipmentConfigRoot => EquipmentDataHandler.Instance.configRoot;

    public EquipmentDataRoot equipmentDataRoot => EquipmentDataHandler.Instance.dataRoot;

    public EquipmentInstance? addEquipmentInstance(int id, string rewardChannel) => addEquipmentInstance(id, new RewardChannel(rewardChannel));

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
        var instance = data.addInstanceData();
        instance.rewardChannel = channel;
        if (instance.weapon is { newStatus: NewLocked } weapon)
        {
            weapon.newStatus = NewUnlocked;
            saveWeapon();
            weaponNewStatusChangeEvent?.Invoke(weapon);
        }

        // TODO: equipment - levelling, merging, smithing and its reset report the same way, each with its own reason
        StatManager.gt_equip_levelup(
            data.config.type, id, data.config.name, instance.id, instance.level, instance.level, instance.smithLevel, instance.smithLevel,
            instance.quality, instance.quality, "获得装备");
        addEquipmentInstanceEvent?.Invoke(instance);
        OnEquipmentChanged();
        return instance;
    }

    /// <summary>The hero takes it off first.</summary>
    public EquipmentInstance removeEquipmentInstance(EquipmentInstance ins)
    {
        if (heroData.suits.GetValueOrDefault(ins.suitId) is { } suit)
        {
            TakeOff(suit, ins);
            saveHero();
        }

        equipmentDataRoot.getData(ins.config.id)?.removeInstanceData(ins);
        ins.deleted = true;
        removeEquipmentInstanceEvent?.Invoke(ins);
        OnEquipmentChanged();
        return ins;
    }

    private void OnEquipmentChanged()
    {
        foreach (var suit in heroData.suitList)
            suit.needAutoEquipRedPointDirty = true;
        saveEquipment();
    }

    public void setEquipmentFavor(EquipmentData data, bool result)
    {
        if (data.setFavor(result))
            saveEquipment();
    }

    /// <summary>What is protected is never taken apart.</summary>
    public void setEquipmentProtected(EquipmentInstance instance, bool value)
    {
        if (instance.setProtected(value))
            saveEquipment();
    }

    private void claimEquipment(SimpleRewardConfig reward, RewardChannel channel)
    {
        for (var left = Math.Ceiling(reward.count); left > 0; left--)
        {
            if (addEquipmentInstance(reward.rewardId, channel) is not { } instance)
                return;

            instance.sourceChestId = reward.sourceChestId;
            reward.rewardInstance = instance;
        }
    }
}
