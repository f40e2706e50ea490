namespace Game.Meta;

/// <summary>A place for an affix on one of the player's pieces: which one it drew, and how good that is.</summary>
public sealed class EquipmentSmithLevelInstance(EquipmentSmithInstance smithInstance) : UnitSimpleData<EquipmentSmithLevelConfig>
{
    public EquipmentSmithInstance smithInstance { get; } = smithInstance;

    /// <summary>The affix; 0 is none.</summary>
    public int cId { get; private set; }

    public double val { get; private set; }

    /// <summary>So far the value is above the least: this is what the player keeps when the least is changed.</summary>
    public double eVal { get; private set; }

    /// <summary>What failed tries add to the chance of the next.</summary>
    public double crFinalExtraPro { get; private set; }

    public int changeRateCount { get; private set; }

    /// <summary>All that it could draw, by id.</summary>
    public Dictionary<int, EquipmentSmithAbilityInstance> abilitys { get; private set; } = [];

    public List<EquipmentSmithAbilityInstance> abilityList { get; private set; } = [];

    /// <summary>So often a retired affix was exchanged on loading.</summary>
    public int deprecateAbilityCount { get; private set; }

    public EquipmentSmithAbilityInstance? currentAbilityInstance => abilitys.GetValueOrDefault(cId);

    public bool isReachCrMaxVal => currentAbilityInstance is { } affix && val >= affix.maxCount;

    /// <summary>The chance of a first try, and what each failure adds to it.</summary>
    public double crExtraPro => currentAbilityInstance?.getCrRate() ?? 0;

    /// <summary>What this place and all before it could draw.</summary>
    public List<EquipmentSmithAbilityInstance> canUpgradeAbilityList =>
        [.. smithInstance.levelList.Where(place => place.id <= id).SelectMany(static place => place.abilityList)];

    /// <summary>Draws an affix.</summary>
    /// <param name="byDefaultRate">Where between its least and its most it begins, from 0 to 1.</param>
    public void setCId(double byDefaultRate) => Draw(abilityList, byDefaultRate);

    /// <summary>Draws another affix, as far along its range as this one was.</summary>
    public void setCIdWithoutCId(int cid) => Draw(
        abilityList.FindAll(other => other.id != cid),
        currentAbilityInstance is not { } old ? 0 : isReachCrMaxVal ? 1 : Progress(old, val - old.minCount));

    /// <param name="byDefault">Sets the value within its range, instead of adding what a lucky try brings.</param>
    public void setRate(bool byDefault, double byDefaultRate)
    {
        if (currentAbilityInstance is not { } affix)
            return;

        var (least, most) = (affix.minCount, affix.maxCount);
        val = byDefault
            ? Counted(double.Lerp(least, most, byDefaultRate))
            : Math.Min(most, val + Counted(affix.config.getGrCount(getCrAddRate(), affix.getActualSkillRate())));
        eVal = Math.Max(val - least, 0);

        double Counted(double value) => affix.config.IsCounted ? Math.Round(Math.Max(1, value)) : value;
    }

    /// <summary>How much a lucky try adds.</summary>
    public double getCrAddRate()
    {
        var affix = currentAbilityInstance?.config;
        if (affix?.crAddRate > 0)
            return affix.crAddRate;
        if (affix == null || !EquipmentSmith.AbilityObjs.TryGetValue(affix.forgeLevel, out var rates))
            return EquipmentSmith.AbilityCrAddRate;

        var piece = smithInstance.instance.config;
        var own = affix.equipmentId == piece.id;
        if (piece.isWeapon)
            return own ? rates.crAddRateForEquipByWeapon : rates.crAddRateForNormalByWeapon;
        return !piece.isAcc ? 0 : own ? rates.crAddRateForEquipByAcc : rates.crAddRateForNormalByAcc;
    }

    /// <summary>The chance of the next try; it may be above 1.</summary>
    public double getCrExtraPro() => crExtraPro + crFinalExtraPro;

    public void addCrExtraPro() => crFinalExtraPro += crExtraPro;

    public void setValToMax() => setRate(byDefault: true, 1);

    public void clearCrExtraPro() => crFinalExtraPro = 0;

    public void resetCId() => (cId, changeRateCount, val, eVal) = (0, 0, 0, 0);

    /// <summary>After loading, the affix follows what has changed in the configuration.</summary>
    public void updateValyeByFix()
    {
        if (cId > 0 && currentAbilityInstance == null)
        {
            var progress = 0.0;
            if (config.abilitys.TryGetValue(cId, out var retired))
            {
                var old = new EquipmentSmithAbilityInstance(this, retired);
                old.upgradeLevel(smithInstance.level);
                progress = Math.Clamp(Progress(old, eVal), 0, 1);
                deprecateAbilityCount++;
            }

            resetCId();
            setCId(progress);
        }

        if (currentAbilityInstance is { } affix && eVal > 0)
        {
            // Whole numbers are rounded up where they are used: what the sum gains by rounding must not become one more.
            val = Math.Round(affix.minCount + eVal, 10);
        }
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("cId", cId);
        cacheData.setInt("crc", changeRateCount);
        cacheData.setDouble("val", val);
        cacheData.setDouble("eVal", eVal);
        cacheData.setDouble("cep", crFinalExtraPro);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        id = config.id;
        cId = parameters.intValue("cId");
        changeRateCount = parameters.intValue("crc");
        val = parameters.doubleValue("val");
        eVal = parameters.doubleValue("eVal");
        crFinalExtraPro = parameters.doubleValue("cep");
    }

    protected override void updateValue()
    {
        base.updateValue();
        abilityList = [.. from affix in config.abilitys.Values where !affix.IsRetired select new EquipmentSmithAbilityInstance(this, affix)];
        abilitys = abilityList.ToDictionary(static affix => affix.id);
    }

    private static double Progress(EquipmentSmithAbilityInstance affix, double aboveLeast) =>
        aboveLeast / (affix.maxCount - affix.minCount) is var share && double.IsFinite(share) ? share : 0;

    private void Draw(List<EquipmentSmithAbilityInstance> candidates, double progress)
    {
        if (candidates.Count == 0)
            return;

        cId = candidates.getRandomOne()!.id;
        setRate(byDefault: true, progress);
    }
}
