namespace Game.Meta;

/// <summary>What raising a piece costs, and what a reset gives back. Refunds are worked out in single precision.</summary>
partial class EquipmentInstance
{
    private const int FirstStarMaterial = 18000;

    /// <summary>Iron for the next level.</summary>
    public double cost => getUpgradeCost();

    /// <summary>The same without an offer's halving.</summary>
    public double originCost => getOriginCost();

    public double getUpgradeCost() => getUpgradeCostByLevel(level, qualityObj);

    public double getOriginCost() => getOriginCostByLevel(level);

    /// <summary>Iron for the step from this level to the next.</summary>
    public double getUpgradeCostByLevel(int lv, EquipmentQuality qualityObj) => qualityObj.upgrade.CostAt(lv) * (displayHC ? 0.5 : 1);

    public double getOriginCostByLevel(int lv) => qualityObj.upgrade.CostAt(lv);

    public double getUpgradeCostToTargetLevel(int targetLevel) => IronBetween(level, targetLevel, qualityObj);

    /// <summary>The level that so much iron reaches; 0 at the top level.</summary>
    public int getFinalUpgradeLevelByCount(double cost)
    {
        if (isMaxLevel)
            return 0;

        var reached = level;
        for (; reached < maxLevel && cost >= getUpgradeCostByLevel(reached, qualityObj); reached++)
            cost -= getUpgradeCostByLevel(reached, qualityObj);
        return reached;
    }

    /// <summary>A share of the iron that went into its levels, at all its stars.</summary>
    public double getUpgradeCostToCurrentQualityAndLevel(float rate)
    {
        var spent = 0.0;
        for (var stars = config.quality.id; stars <= quality; stars++)
        {
            var then = EquipmentQuality.Qualitys[stars];
            spent += IronBetween(1, stars < quality ? then.maxLevel : level, then);
        }

        return MathF.Floor((float)spent * rate);
    }

    /// <summary>Star material for the stars that it has gained. The cheap stars of a cheap piece give nothing back.</summary>
    public SimpleRewardListConfig getUpgradeCostToCurrentQuality(float rate)
    {
        var refund = new SimpleRewardListConfig();
        for (var stars = config.quality.id >= EquipmentQuality.Q3 ? config.quality.id : EquipmentQuality.Q4; stars < quality; stars++)
            AddPieces(refund, FirstStarMaterial + 100 * stars, MathF.Round((stars == EquipmentQuality.Q3 ? 1 : 2) * rate));
        return refund;
    }

    /// <summary>Skill material for the levels of what it can do; copies of itself where there is no such material.</summary>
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

    /// <summary>A share of what the smith has taken.</summary>
    /// <param name="rate">For pieces.</param>
    /// <param name="resRate">For everything else.</param>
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

            // Each kind is rounded down; what that takes from the whole goes to the largest kinds first.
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

    private double IronBetween(int from, int to, EquipmentQuality stars) =>
        Enumerable.Range(from, Math.Max(0, to - from)).Sum(step => getUpgradeCostByLevel(step, stars));
}
