namespace Game.State;

/// <summary>Taking equipment apart for iron, and resetting a piece for a partial refund.</summary>
partial class EducationData
{
    public event Action<SimpleRewardListConfig>? disassembleEquipmentAction;

    /// <summary>Raised with the refund, after the piece is reset and before the player gets the refund.</summary>
    public event Action<SimpleRewardListConfig>? resetEquipmentAction;

    /// <summary>Raised with the skill refund of a three-star piece, which consists of copies of the piece.</summary>
    public event Action<SimpleRewardListConfig>? resetEquipment3Action;

    public SimpleRewardListConfig disassembleEquipment(List<EquipmentInstance> instanceList)
    {
        var iron = new SimpleRewardListConfig();
        iron.addIron(instanceList.Distinct().Where(static piece => !piece.deleted).Sum(getIronByDisassembleEquipment));
        RemovePieces(instanceList);

        var reward = instantiateReward(iron);
        disassembleEquipmentAction?.Invoke(reward);
        claimReward(reward, RewardChannel.DisassembleEquipment);
        statFJZB();
        return reward;
    }

    public double getIronByDisassembleEquipment(EquipmentInstance instance) =>
        getIronByDisassemble(instance.qualityObj.getDisassembly(instance.level), instance.config.type);

    public double getIronByDisassemble(double count, int type) => count * (1 + getIronRateByDisassemble + type switch
    {
        Equipment.Weapon => getIronRateByDisassembleWeapon,
        Equipment.Helmet => getIronRateByDisassembleHelmet,
        Equipment.Armor => getIronRateByDisassembleArmor,
        Equipment.Boot => getIronRateByDisassembleBoot,
        Equipment.Wrist => getIronRateByDisassembleWrist,
        _ => 0,
    });

    /// <summary>Sets stars, level and skill levels back to those of a new piece. It stays smithed and worn.</summary>
    /// <returns>The refund, followed by the piece itself, which is only there for display.</returns>
    public SimpleRewardListConfig resetEquipment(EquipmentInstance instance, int resetStoneId = 0)
    {
        var reward = instantiateReward(getRewardByResetEquipment(instance, resetStoneId, out var stone));
        instance.BeginAnew();
        OnEquipmentRaised(instance);
        reloadMergeByEquipmentInstance(instance);
        resetEquipmentAction?.Invoke(reward);

        claimReward(reward, RewardChannel.ResetEquipment);
        reward.add(new EquipmentInstanceRewardConfig(instance));
        if (stone != 0)
            costResource(stone, 1);
        return reward;
    }

    /// <param name="resourceId">The stone that the reset takes; 0 for none, or for one that doesn't work on this piece.</param>
    public SimpleRewardListConfig getRewardByResetEquipment(EquipmentInstance instance, int resetStoneId, out int resourceId)
    {
        var rates = EquipmentResetRates.For(instance, resetStoneId);
        resourceId = rates.Stone;

        var refund = instance.config.quality.id <= EquipmentQuality.Q5 ? instance.getUpgradeCostToCurrentSkill(rates.Skills) : [];
        if (instance.config.quality.id == ThreeStars && refund.count > 0)
            resetEquipment3Action?.Invoke(refund);
        if (instance.getUpgradeCostToCurrentQualityAndLevel(rates.Iron) is > 0 and var iron)
            refund.addIron(iron);
        refund.add(instance.getUpgradeCostToCurrentQuality(rates.Stars));
        refund.sort();
        return refund;
    }

    /// <summary>A preview of the refund, with the piece as it would be after the reset.</summary>
    public SimpleRewardListConfig getRewardEquipmentByReset(EquipmentInstance instance, int resetStoneId = 0)
    {
        var shown = getRewardByResetEquipment(instance, resetStoneId, out _);
        shown.add(new EquipmentInstanceRewardConfig(instance)
        {
            quality = instance.config.quality.id,
            level = 1,
            smithLevel = instance.smithLevel,
        });
        shown.sort();
        return shown;
    }

    public void statFJZB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.FJZB);
}
