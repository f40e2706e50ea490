namespace Game.Meta;

/// <summary>A piece of equipment that the player owns.</summary>
public sealed partial class EquipmentInstance : SimpleInstance<EquipmentConfig>
{
    /// <summary>For each star gained since it was new, a piece adds this share of that star's attack and health.</summary>
    public const float extraQRate = 0.1f;

    public event Action? equipEvent;

    public event Action? unequipEvent;

    public event Action? newStateChangeEvent;

    public event Action? protectedChangeEvent;

    public event Action? halfCostChangeEvent;

    /// <summary>Raised by every <see cref="setHalfCost"/>, even if nothing has changed.</summary>
    public event Action<EquipmentInstance>? setHalfCostAction;

    public event Action<EquipmentInstance>? upgradeLevelEvent;

    public event Action<EquipmentInstance>? upgradeQualityEvent;

    public EquipmentUpgradeData upgradeData { get; private set; } = null!;

    /// <summary>The player's progress in the piece's weapon type; null if it has none.</summary>
    public WeaponData? weapon => config.weaponType > 0 ? WeaponDataHandler.Instance.dataRoot?.getData(config.weaponType) : null;

    /// <summary>The player's pieces and chips of the same kind.</summary>
    public EquipmentData? equipmentData { get; set; }

    /// <summary>The loadout that holds the piece; -1 for none.</summary>
    public int suitId { get; set; }

    public int slotId { get; set; }

    /// <summary>Whether the player has yet to look at it.</summary>
    public bool isNew { get; private set; }

    [Saved] public bool hadEquiped { get; set; }

    /// <summary>Whether the player has locked it.</summary>
    [Saved("p")] public bool isProtected { get; private set; }

    /// <summary>Whether the player has a half-price voucher that would cover this piece's levels.</summary>
    public bool isHalfCost { get; private set; }

    /// <summary>Whether a voucher was used on it: its levels cost half until it has three stars.</summary>
    [Saved] public bool isHC { get; set => Watched.Set(ref field, value, halfCostChangeEvent); }

    /// <summary>Whether the piece was removed from the player's equipment.</summary>
    public bool deleted { get; set; }

    /// <summary>The recipe slots for which it is chosen.</summary>
    public Dictionary<EquipMergeMaterialData, int> mergeMaterialDatas { get; } = [];

    /// <summary>How the player got it.</summary>
    public RewardChannel? rewardChannel { get; set; }

    /// <summary>The chest that it came from; -1 for none.</summary>
    [Saved("sc")] public int sourceChestId { get; set; } = IC.NotFound;

    /// <summary>The piece in the running battle; null while the hero doesn't wear it.</summary>
    public EquipmentIns? ins { get; set; }

    public string uniqueKey { get; private set; } = "";

    /// <summary>The properties that the piece gives the hero.</summary>
    public Dictionary<string, double> properties { get; private set; } = null!;

    /// <summary><see cref="properties"/> in the order of the screens.</summary>
    public List<(string Key, double Value)> propertyList =>
        [.. BattlePropertyDataHandler.Instance.configRoot.cons.Keys.Where(properties.ContainsKey).Select(key => (key, properties[key]))];

    /// <summary>
    /// The piece's worth for auto-equip: stars count most, then the stars of a new piece, skill levels and level.
    /// </summary>
    public double autoEquipValue2 { get; private set; }

    public string name => LocalizedUtils.StringForKey(config.name);

    public bool isMaterial => config.isMaterial;

    public int quality => upgradeData.quality;

    public int level => upgradeData.level;

    public EquipmentQuality qualityObj => EquipmentQuality.Qualitys[quality];

    public EquipmentQuality? nextQualityObj => EquipmentQuality.Qualitys.GetValueOrDefault(quality + 1);

    public int maxLevel => qualityObj.maxLevel;

    public bool isMaxLevel => level >= maxLevel;

    public bool isMaxQuality => upgradeData.isMaxQuality;

    /// <summary>Whether it has fewer than four stars.</summary>
    public bool low => quality < EquipmentQuality.Q4;

    /// <summary>Whether it was upgraded in any way: stars, level, skills or smithing.</summary>
    public bool hasEdu => quality > config.quality.id || level > 1 || totalActualSkillLevel > 0 || isSmith;

    public bool displayHC => isHC || isHalfCost;

    public bool equiped => suitId != IC.NotFound && slotId != IC.NotFound;

    public double currentAttack => getProperty(BattleProperty.Attack);

    public double currentHealth => getProperty(BattleProperty.Health);

    public override void initialize()
    {
        base.initialize();
        upgradeData = new EquipmentUpgradeData();
        properties = [];
        suitId = slotId = IC.NotFound;
        upgradeAbilityAction = (_, _) => Appraise();
    }

    /// <summary>Removes all listeners.</summary>
    public override void clean()
    {
        base.clean();
        equipEvent = unequipEvent = newStateChangeEvent = protectedChangeEvent = halfCostChangeEvent = null;
        upgradeLevelEvent = upgradeQualityEvent = upgradeSmithEvent = setHalfCostAction = null;
        (upgradeSkillAction, unlockSkillAction, upgradeCapAction) = (null, null, null);
        unlockAbilityAction = upgradeAbilityAction = null;
        unlockAtkAction = upgradeAtkAction = null;
    }

    public override void reloadDataByIdAndConfig(int id, EquipmentConfig config)
    {
        base.reloadDataByIdAndConfig(id, config);
        StartNew();
        updateValue();
    }

    /// <summary>
    /// Attack and health depend on the stars and grow by a share with the level. Other properties are the sum of a value by level
    /// and one by stars.
    /// </summary>
    public double getProperty(string key) => key is BattleProperty.Attack or BattleProperty.Health
        ? AtStars(key, level, quality, upgradeData.propertyByQu(key))
        : upgradeData.property(key);

    public double getNextProperty(string key, bool byLv = true, bool byQu = false)
    {
        if (key is not (BattleProperty.Attack or BattleProperty.Health))
            return upgradeData.nextProperty(key, byLv, byQu);
        if (!isMaxLevel)
            return AtStars(key, level + 1, quality, upgradeData.propertyByQu(key));

        return isMaxQuality ? getProperty(key) : AtStars(key, 1, quality + 1, upgradeData.nextPropertyByQu(key));
    }

    /// <summary>The properties as text, such as 武器攻击+80.</summary>
    public string getPropertyDesc() =>
        string.Join('，', propertyList.Select(given => BattleProperty.getPropertyDesc(given.Key, given.Value, config)));

    public string getPropertyTitle(string key) =>
        (key is BattleProperty.Attack or BattleProperty.Health ? Equipment.GetNameById(config.type) : "")
        + BattleProperty.getPropertyName(key);

    /// <summary>Whether no other loadout holds the piece.</summary>
    public bool IsFreeFor(int suitId) => this.suitId == IC.NotFound || this.suitId == suitId;

    public void upgradeLevel(int level = 1, bool replace = false)
    {
        upgradeData.upgradeLevel(level, replace);
        reloadProperties();
        upgradeLevelEvent?.Invoke(this);
    }

    /// <summary>Adds stars, or sets them with <paramref name="replace"/>. The level goes back to 1.</summary>
    public void upgradeQuality(int level = 1, bool replace = false)
    {
        upgradeData.upgradeQuality(level, replace);
        upgradeData.upgradeLevel(1, replace: true);
        reloadProperties();
        RaiseSkillsWithStars(level, replace);
        if (quality > EquipmentQuality.Q2)
            isHC = false;
        upgradeQualityEvent?.Invoke(this);
    }

    /// <returns>Whether the piece is put on for the first time since its last level or star.</returns>
    public bool equip(int suitId, int slotId)
    {
        view();
        this.suitId = suitId;
        this.slotId = slotId;
        var first = !hadEquiped;
        hadEquiped = true;
        equipEvent?.Invoke();
        equipmentData?.setSuitDirty();
        return first;
    }

    public void unequip()
    {
        suitId = slotId = IC.NotFound;
        unequipEvent?.Invoke();
        equipmentData?.setSuitDirty();
    }

    /// <summary>Marks the piece as seen.</summary>
    public void view()
    {
        if (!isNew)
            return;

        isNew = false;
        newStateChangeEvent?.Invoke();
    }

    public bool setProtected(bool value)
    {
        if (isProtected == value)
            return false;

        isProtected = value;
        protectedChangeEvent?.Invoke();
        return true;
    }

    public void setHalfCost(bool halfCost)
    {
        if (isHalfCost != halfCost)
        {
            isHalfCost = halfCost;
            halfCostChangeEvent?.Invoke();
        }

        setHalfCostAction?.Invoke(this);
    }

    public void reloadProperties()
    {
        properties.Clear();
        foreach (var key in config.upgradeEffect.effectKeys)
        {
            if (getProperty(key) is > 0 and var value)
                properties[key] = value;
        }

        Appraise();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["upgrade"] = upgradeData.toCacheData();
        cacheData.setBool("in", isNew);
        cacheData.setInt("suitId", suitId, IC.NotFound);
        cacheData.setInt("slotId", slotId, IC.NotFound);
        cacheData.setDict("channel", rewardChannel?.toCacheData());
        SaveSkills();
        SaveSmithing();
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        StartNew();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        upgradeData.reloadDataByData(parameters.dictionaryValue("upgrade"), config.upgrade);
        isNew = parameters.boolValue("in", "isNew", false);
        suitId = parameters.intValue("suitId", IC.NotFound);
        slotId = parameters.intValue("slotId", IC.NotFound);
        rewardChannel = new RewardChannel(parameters.dictionaryValue("channel"));
        LoadSkills(parameters);
        LoadSmithing(parameters);
    }

    protected override void updateValue()
    {
        base.updateValue();
        uniqueKey = $"equipment_{config.id}_{id}";
        equipmentData ??= EquipmentDataHandler.Instance.dataRoot?.getData(config.id);
        if (weapon == null && WeaponDataHandler.Instance.dataRoot != null && WeaponCategory.AllByWQ.Contains(config.weaponType))
            Log.Error($"{config.name}({config.id}) is of the weapon type {config.weaponType}, which the weapons do not have");
        UnlockSkills();
        reloadProperties();
    }

    private void StartNew()
    {
        upgradeData.reloadDataByConfig(config.upgrade);
        upgradeData.upgradeQuality(config.quality.id, replace: true);
        isNew = true;
        suitId = slotId = IC.NotFound;
        LoadSkills(null);
    }

    private void Appraise()
    {
        autoEquipValue2 = (currentAttack + currentHealth) * 0.001 + level * 100 + totalActualSkillLevel * 10_000.0
            + (config.quality.id + 1) * 1_000_000.0 + (quality + 1) * 10_000_000.0;
        equipmentData?.setSuitDirty();
    }

    private double AtStars(string key, int level, int stars, double value)
    {
        var config = upgradeData.qualityData.config;
        var rate = upgradeData.config.getEffectRate(stars);
        var grown = 1 + rate * Math.Max(level - 1, 0) / (EquipmentQuality.Qualitys[stars].maxLevel - 1.0);
        var gained = 0.0;
        for (var star = config.level + 1; star <= stars; star++)
            gained += config.getEffect(star, key);
        return grown * value + extraQRate * gained + getSmithProperty(key);
    }
}
