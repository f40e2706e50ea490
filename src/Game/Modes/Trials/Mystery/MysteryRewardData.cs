namespace Game.Modes;

/// <summary>The equipment of one quality from which mysteries draw.</summary>
public sealed class MysteryRewardData : SimpleDataRoot<MysteryRewardWeaponConfig, MysteryRewardWeaponData, MysteryRewardConfig>
{
    public MysteryRewardWeaponData? getWeaponData(string weaponType) => dataList.Find(branch => branch.config.weaponType == weaponType);
}

/// <summary>The equipment of one quality and weapon type. No slot is repeated until all have been drawn.</summary>
public sealed class MysteryRewardWeaponData
    : SimpleDataRoot<MysteryRewardEquipmentConfig, MysteryRewardEquipmentData, MysteryRewardWeaponConfig>
{
    /// <summary>The ids of the slots that are not drawn yet.</summary>
    public List<int> equipment { get; private set; } = [];

    /// <returns>An equipment id.</returns>
    public int getReward()
    {
        if (equipment.Count == 0)
            equipment.AddRange(config.configs.Keys);
        return getData(equipment.getRandomOneByRemove())?.getReward() ?? 0;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setList("equipment", equipment);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        equipment = [.. config.configs.Keys];
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        equipment = parameters.intListValue("equipment").FindAll(config.configs.ContainsKey);
    }
}

/// <summary>The equipment of one slot. Each draw may give any of it.</summary>
public sealed class MysteryRewardEquipmentData : UnitSimpleData<MysteryRewardEquipmentConfig>
{
    public List<int> list { get; private set; } = [];

    public int getReward() => config.list.getRandomOne();

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setList("list", list);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        list = [.. config.list];
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        list = parameters.intListValue("list").FindAll(config.list.Contains);
    }
}
