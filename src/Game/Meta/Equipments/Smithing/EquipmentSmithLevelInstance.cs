namespace Game.Meta;

/// <summary>A place for an affix on one of the player's pieces, with the drawn affix and its value.</summary>
public sealed partial class EquipmentSmithLevelInstance(EquipmentSmithInstance smithInstance) : UnitSimpleData<EquipmentSmithLevelConfig>
{
    public EquipmentSmithInstance smithInstance { get; } = smithInstance;

    /// <summary>The id of the drawn affix; 0 for none.</summary>
    [Saved] public int cId { get; private set; }

    [Saved] public double val { get; private set; }

    /// <summary>How far the value is above the least one. This part stays if the configuration changes the least value.</summary>
    [Saved] public double eVal { get; private set; }

    /// <summary>What failed tries add to the chance of the next one.</summary>
    [Saved("cep")] public double crFinalExtraPro { get; private set; }

    [Saved("crc")] public int changeRateCount { get; private set; }

    /// <summary>The affixes that can be drawn here, by id.</summary>
    public Dictionary<int, EquipmentSmithAbilityInstance> abilitys { get; private set; } = [];

    public List<EquipmentSmithAbilityInstance> abilityList { get; private set; } = [];

    /// <summary>How often a retired affix was replaced on loading.</summary>
    public int deprecateAbilityCount { get; private set; }

    public EquipmentSmithAbilityInstance? currentAbilityInstance => abilitys.GetValueOrDefault(cId);

    public bool isReachCrMaxVal => currentAbilityInstance is { } affix && val >= affix.maxCount;

    /// <summary>The chance of the first try; each failure adds as much again.</summary>
    public double crExtraPro => currentAbilityInstance?.getCrRate() ?? 0;

    /// <summary>The affixes that can be drawn here and in all earlier places.</summary>
    public List<EquipmentSmithAbilityInstance> canUpgradeAbilityList =>
        [.. smithInstance.levelList.Where(place => place.id <= id).SelectMany(static place => place.abilityList)];

    /// <summary>Draws a random affix.</summary>
    /// <param name="byDefaultRate">Where its value begins between the least and the highest, from 0 to 1.</param>
    public void setCId(double byDefaultRate) => Draw(abilityList, byDefaultRate);

    /// <summary>Draws an affix other than this one. Its value lies as far along its range as the old one's.</summary>
    public void setCIdWithoutCId(int cid) => Draw(
        abilityList.FindAll(other => other.id != cid),
        currentAbilityInstance is not { } old ? 0 : isReachCrMaxVal ? 1 : Progress(old, val - old.minCount));

    /// <param name="byDefault">Sets the value to a point of its range, instead of adding the gain of a successful try.</param>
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

    /// <summary>How much a successful try adds, as a share.</summary>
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

    /// <summary>The chance that the next try succeeds; can exceed 1.</summary>
    public double getCrExtraPro() => crExtraPro + crFinalExtraPro;

    public void addCrExtraPro() => crFinalExtraPro += crExtraPro;

    public void clearCrExtraPro() => crFinalExtraPro = 0;

    public void resetCId() => (cId, changeRateCount, val, eVal) = (0, 0, 0, 0);

    /// <summary>After loading: replaces a retired affix and adapts the value to a changed configuration.</summary>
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
            // Rounded, because counts are rounded up where they are used: a floating-point error would become one more.
            val = Math.Round(affix.minCount + eVal, 10);
        }
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters) => id = config.id;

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
