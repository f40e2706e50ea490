namespace Game.Meta;

/// <summary>The smithing of a piece: its level, cost and affixes.</summary>
partial class EquipmentInstance
{
    /// <summary>As the number of a skill (its order): all skills of the piece.</summary>
    public const int AnyOrder = -1;

    private EquipmentSmithInstance? _smith;

    public event Action<EquipmentInstance>? upgradeSmithEvent;

    /// <summary>Null if the piece can't be smithed.</summary>
    public EquipmentSmithInstance? smith => _smith ??= LoadSmith(null);

    /// <summary>The smithing that will use this piece: key of the smithed piece, number of the requirement.</summary>
    public Dictionary<string, int> beSelectedSmithMaterials { get; private set; } = [];

    public int smithLevel => _smith?.level ?? 0;

    public bool isSmith => smithLevel > 0;

    /// <summary>The resource that a smith level costs.</summary>
    public int smithUpgradeCostType => SmithPrice?.rewardId ?? IC.NotFound;

    public double smithBaseUpgradeCost => SmithPrice?.count ?? 0;

    public double smithUpgradeCost => smithBaseUpgradeCost * (smithLevel + 1);

    /// <summary>The pieces that the next smith level takes; null if there is no next level.</summary>
    public EquipmentSmithUpgradeMaterialConfig? NextSmithMaterials =>
        smithLevel < EquipmentSmith.MaxLevelByShow ? config.smithConfig?.upgradeMaterial.GetValueOrDefault(smithLevel + 1) : null;

    public double currentAttackWithSmith => currentAttack * (1 + SmithRate);

    private SimpleRewardConfig? SmithPrice => config.smithConfig?.upgrade.upgrade.FirstOrDefault();

    private float SmithRate => _smith?.skill.actualRate ?? 0;

    public void upgradeSmith(int lv = 1)
    {
        smith?.upgradeLevel(lv);
        OnSmithed();
    }

    public void resetSmith()
    {
        smith?.resetLevel();
        OnSmithed();
    }

    public void addSmithCost(SimpleRewardListConfig cost) => smith?.addCost(cost);

    public void addBeSelectedByEquipmentInstance(string key, int index) => beSelectedSmithMaterials[key] = index;

    public void removeBeSelectedByEquipmentInstance(string key) => beSelectedSmithMaterials.Remove(key);

    public bool checkBeSelectedByEquipmentInstance(string key, int index) =>
        beSelectedSmithMaterials.TryGetValue(key, out var chosen) && chosen == index;

    /// <summary>The attack or health that affixes add to the piece; 0 for other properties.</summary>
    public double getSmithProperty(string key) => key switch
    {
        BattleProperty.Attack => SumOfAffixes(EquipmentSmithAbilityConfig.ByAttack, static (affix, name) => Runs(affix, name)),
        BattleProperty.Health => SumOfAffixes(EquipmentSmithAbilityConfig.ByHealth, static (affix, name) => Runs(affix, name)),
        _ => 0,
    };

    /// <summary>How much of the hero's attack comes from smithing this piece.</summary>
    public double additionAttackWithSmith(Hero hero) => ShareOfSmith(hero.ins.attackObj, BattleProperty.Attack);

    public double additionHealthWithSmith(Hero hero) => ShareOfSmith(hero.ins.healthObj.maxObj, BattleProperty.Health);

    /// <summary>The sum that affixes add to one number of a skill, an ability or a cap.</summary>
    /// <param name="type">The number, one of <see cref="ESAT"/>.</param>
    /// <param name="order">The skill: see <see cref="EquipmentSmithAbilityConfig.order"/>, or <see cref="AnyOrder"/>.</param>
    public double getValueBySmith(string type, int order) =>
        SumOfAffixes((type, order), static (affix, asked) => Raises(affix, asked) ? affix.actualCount : 0);

    public int getIntValueBySmith(string type, int order) =>
        (int)SumOfAffixes((type, order), static (affix, asked) => Raises(affix, asked) ? affix.actualCountInt : 0);

    public double getAttackRateBySmith(int order) => getValueBySmith(ESAT.AttackRate, order);

    public double getAttackRate1BySmith(int order) => getValueBySmith(ESAT.AttackRate1, order);

    public double getJGAttackRateBySmith(int order) => getValueBySmith(ESAT.JGAttackRate, order);

    public int getSignCountBySmith(int order) => getIntValueBySmith(ESAT.SignCount, order);

    public double getDurationBySmith(int order) => getValueBySmith(ESAT.Duration, order);

    public double getRateBySmith(int order) => getValueBySmith(ESAT.Rate, order);

    public int getCountBySmith(int order) => getIntValueBySmith(ESAT.Count, order);

    public int getCount2BySmith(int order) => getIntValueBySmith(ESAT.Count2, order);

    public double getProbabilityBySmith(int order) => getValueBySmith(ESAT.Probability, order);

    public double getMulBySmith(int order) => getValueBySmith(ESAT.Mul, order);

    public double getMul1BySmith(int order) => getValueBySmith(ESAT.Mul1, order);

    public int getMaxCountBySmith(int order) => getIntValueBySmith(ESAT.MaxCount, order);

    public int getMinCountBySmith(int order) => getIntValueBySmith(ESAT.MinCount, order);

    public double getARateBySmith(int order) => getValueBySmith(ESAT.ARate, order);

    public double getSDRBySmith(int order) => getValueBySmith(ESAT.SDR, order);

    public double getDotRateBySmith(int order) => getValueBySmith(ESAT.DotRate, order);

    private static double Runs(EquipmentSmithAbilityInstance affix, string className) =>
        affix.config.className == className ? affix.actualCount : 0;

    private static bool Raises(EquipmentSmithAbilityInstance affix, (string Type, int Order) asked) =>
        affix.config.type == asked.Type && (asked.Order == AnyOrder || affix.config.order == asked.Order);

    /// <summary>Skills call this at every hit, so <paramref name="asked"/> is passed on: capturing it would allocate.</summary>
    private double SumOfAffixes<T>(T asked, Func<EquipmentSmithAbilityInstance, T, double> share)
    {
        var sum = 0.0;
        for (var i = 0; i < _smith?.levelList.Count; i++)
        {
            if (_smith.levelList[i].currentAbilityInstance is { } affix)
                sum += share(affix, asked);
        }

        return sum;
    }

    private double ShareOfSmith(UnitPropertyObject whole, string key) => isSmith
        ? whole.baseValueResult - whole.baseRateResult * (whole.baseResult - getSmithProperty(key)) * (whole.extraRateResult - SmithRate)
        : 0;

    private void OnSmithed()
    {
        reloadProperties();
        upgradeSmithEvent?.Invoke(this);
    }

    private EquipmentSmithInstance? LoadSmith(Dictionary<string, object?>? saved) =>
        config.smithConfig is { } smithing ? Loaded(new EquipmentSmithInstance(this), saved, smithing) : null;

    private void LoadSmithing(Dictionary<string, object?>? saved)
    {
        _smith = saved.dictionaryValue("smith") is { } smithed && smithed.intValue("lv") > 0 ? LoadSmith(smithed) : null;
        beSelectedSmithMaterials = saved.stringIntDictValue("bssm");
    }

    private void SaveSmithing()
    {
        cacheData.setDict("smith", isSmith ? _smith!.toCacheData() : null);
        cacheData.setDict("bssm", beSelectedSmithMaterials.ToDictionary(static chosen => chosen.Key,
            static object? (chosen) => chosen.Value));
    }
}
