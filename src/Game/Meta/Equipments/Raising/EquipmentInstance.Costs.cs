namespace Game.Meta;

/// <summary>The cost of upgrades and the refund of a reset. Refunds are calculated in single precision.</summary>
partial class EquipmentInstance
{
    private const int FirstStarMaterial = 18000;

    /// <summary>Iron for the next level.</summary>
    public double cost => getUpgradeCost();

    /// <summary>Iron for the next level without the half-price voucher.</summary>
    public double originCost => getOriginCost();

    public double getUpgradeCost() => getUpgradeCostByLevel(level, qualityObj);

    public double getOriginCost() => getOriginCostByLevel(level);

    /// <summary>Iron for the step from this level to the next.</summary>
    public double getUpgradeCostByLevel(int lv, EquipmentQuality qualityObj) => qualityObj.upgrade.CostAt(lv) * (displayHC ? 0.5 : 1);

    public double getOriginCostByLevel(int lv) => qualityObj.upgrade.CostAt(lv);

    public double getUpgradeCostToTargetLevel(int targetLevel) => IronBetween(level, targetLevel, qualityObj) * (displayHC ? 0.5 : 1);

    /// <summary>The level that this much iron reaches; 0 if the piece is at its top level.</summary>
    public int getFinalUpgradeLevelByCount(double cost)
    {
        if (isMaxLevel)
            return 0;

        var reached = level;
        for (; reached < maxLevel && cost >= getUpgradeCostByLevel(reached, qualityObj); reached++)
            cost -= getUpgradeCostByLevel(reached, qualityObj);
        return reached;
    }

    /// <summary>
    /// The refund for levels: a share of the iron spent on them, at the present and all earlier stars. A half-price voucher counts
    /// once the piece has used it, not while it lies in the bag.
    /// </summary>
    public double getUpgradeCostToCurrentQualityAndLevel(float rate)
    {
        var spent = 0.0;
        for (var stars = config.quality.id; stars <= quality; stars++)
        {
            var then = EquipmentQuality.Qualitys[stars];
            spent += IronBetween(1, stars < quality ? then.maxLevel : level, then);
        }

        return MathF.Floor((float)(isHC ? spent / 2 : spent) * rate);
    }

    /// <summary>
    /// The refund for stars, as star material. The first three stars give nothing; for equipment that starts below three, nor
    /// does the fourth.
    /// </summary>
    public SimpleRewardListConfig getUpgradeCostToCurrentQuality(float rate)
    {
        var refund = new SimpleRewardListConfig();
        for (var stars = config.quality.id >= EquipmentQuality.Q3 ? config.quality.id : EquipmentQuality.Q4; stars < quality; stars++)
            AddPieces(refund, FirstStarMaterial + 100 * stars, MathF.Round((stars == EquipmentQuality.Q3 ? 1 : 2) * rate));
        return refund;
    }

    /// <summary>
    /// The refund for skill levels: skill material, or copies of the piece where there is none. Equipment that starts below three
    /// stars gives nothing.
    /// </summary>
    public SimpleRewardListConfig getUpgradeCostToCurrentSkill(float rate)
    {
        var refund = new SimpleRewardListConfig();
        var material = config switch
        {
            { quality.id: EquipmentQuality.Q4, isWeapon: true } => 17005,
            { quality.id: EquipmentQuality.Q4, isAcc: true } => 17003,
            { quality.id: EquipmentQuality.Q5, isWeapon: true } => 17004,
            { quality.id: EquipmentQuality.Q5, isAcc: true } => 17002,
            _ => config.id,
        };
        if (config.quality.id >= EquipmentQuality.Q3)
            AddPieces(refund, material, MathF.Floor((config.quality.id == EquipmentQuality.Q4 ? rate / 2 : rate) * totalActualSkillLevel));
        return refund;
    }

    /// <summary>The refund for smithing: a share of what it took.</summary>
    /// <param name="rate">The share of the pieces.</param>
    /// <param name="resRate">The share of everything else.</param>
    public SimpleRewardListConfig getUpgradeCostToSmithLevel(EducationData mainData, float rate, float resRate)
    {
        var refund = new SimpleRewardListConfig();
        if (!isSmith)
            return refund;

        var spent = smith!.totalCost;
        var pieces = spent.Where(static entry => entry.rewardType == SimpleRewardType.Equipment).ToList();
        AddPieces(refund, config.id, Math.Floor((pieces.Find(entry => entry.rewardId == config.id)?.count ?? 0) * rate));
        refund.add(spent.Except(pieces)
            .Select(entry => new SimpleRewardConfig(entry.rewardType, entry.rewardId, Math.Floor(entry.count * resRate)))
            .Where(static entry => entry.count > 0));

        for (var stars = EquipmentQuality.Q5; stars >= EquipmentQuality.Q3; stars--)
        {
            var kinds = pieces
                .Where(entry => entry.rewardId != config.id && mainData.equipmentConfigRoot.getConfig(entry.rewardId)?.quality.id == stars)
                .OrderByDescending(static entry => entry.count).ToList();

            // Each kind is rounded down. The pieces lost by that are given back for the most numerous kinds first.
            var rest = Math.Floor(kinds.Sum(static entry => entry.count) * rate) - kinds.Sum(entry => Math.Floor(entry.count * rate));
            foreach (var kind in kinds)
            {
                var share = Math.Floor(kind.count * rate);
                var more = Math.Min(rest, kind.count - share);
                rest -= more;
                AddPieces(refund, kind.rewardId, share + more);
            }
        }

        return refund;
    }

    private static void AddPieces(SimpleRewardListConfig list, int id, double count)
    {
        if (count > 0)
            list.add(new SimpleRewardConfig(SimpleRewardType.Equipment, id, count));
    }

    private static double IronBetween(int from, int to, EquipmentQuality stars) =>
        Enumerable.Range(from, Math.Max(0, to - from)).Sum(stars.upgrade.CostAt);
}
