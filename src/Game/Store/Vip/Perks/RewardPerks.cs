namespace Game.Store;

/// <summary>A perk that adds some resources to a reward.</summary>
/// <param name="isRate">Whether its value is a fraction of the reward instead of an amount.</param>
public abstract class VipRewardSkill(bool isRate, params int[] resourceList) : VipSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(mainData, Subscribe);
    }

    public void reloadReward(SimpleRewardListConfig reward)
    {
        foreach (var entry in reward.Where(entry => entry.rewardType == SimpleRewardType.Resource && resourceList.Contains(entry.rewardId)))
        {
            var source =
                new SimpleRewardSource { type = SimpleRewardSourceType.Vip, skillConfig = skillConfig, desc = skillConfig.briefDesc };
            entry.addExtraCount("vip", isRate ? skillConfig.value * entry.baseCount : skillConfig.value, source);
        }
    }

    protected abstract void Subscribe(EducationData hub);
}

public abstract class VipTrialSkill(string trialKey, bool isRate, params int[] resources) : VipRewardSkill(isRate, resources)
{
    protected override void Subscribe(EducationData hub) => hub.updateTrialFinalRewardEvent += (trial, reward) =>
    {
        if (trial.dataRoot.trialKey == trialKey)
            reloadReward(reward);
    };
}

/// <summary>More of the three grades of a forge material.</summary>
public abstract class VipForgeTrialSkill(string trialKey, int lowest)
    : VipTrialSkill(trialKey, isRate: true, lowest, lowest + 1, lowest + 2);

public sealed class VipCoinTrialGetCoinRateSkill() : VipTrialSkill("gold", isRate: true, Resource.Gold);

public sealed class VipIronTrialGetIronRateSkill() : VipTrialSkill("iron", isRate: true, Resource.Iron);

public sealed class VipIronTrialGetIronCountSkill() : VipTrialSkill("iron", isRate: false, Resource.Iron);

public sealed class VipPvPTrialExtraHonorSkill() : VipTrialSkill("pvp", isRate: false, Resource.Honor);

public sealed class VipCommonMatTrialRewardRateSkill() : VipForgeTrialSkill("commonForgeMat", Resource.CommonForgeMat1);

public sealed class VipFistMatTrialRewardRateSkill() : VipForgeTrialSkill("fistForgeMat", Resource.FistForgeMat1);

public sealed class VipSwordMatTrialRewardRateSkill() : VipForgeTrialSkill("swordForgeMat", Resource.SwordForgeMat1);

public sealed class VipBladeMatTrialRewardRateSkill() : VipForgeTrialSkill("bladeForgeMat", Resource.BladeForgeMat1);

public sealed class VipStickMatTrialRewardRateSkill() : VipForgeTrialSkill("stickForgeMat", Resource.StickForgeMat1);

public abstract class VipResetSkill(bool isRate, int resource) : VipRewardSkill(isRate, resource)
{
    protected override void Subscribe(EducationData hub) => hub.setLastResetRewardAction += reloadReward;
}

public sealed class VipResetGetCoinCountSkill() : VipResetSkill(isRate: false, Resource.Gold);

public sealed class VipResetGetCoinRateSkill() : VipResetSkill(isRate: true, Resource.Gold);

public sealed class VipResetGetContributionCountSkill() : VipResetSkill(isRate: false, Resource.Contribution);

public sealed class VipResetGetInternalForceCountSkill() : VipResetSkill(isRate: false, Resource.InternalForce);

public sealed class VipResetGetInternalForceRateSkill() : VipResetSkill(isRate: true, Resource.InternalForce);

public sealed class VipGetIronRateByDisassembleSkill() : VipRewardSkill(isRate: true, Resource.Iron)
{
    protected override void Subscribe(EducationData hub) => hub.disassembleEquipmentAction += reloadReward;
}

public sealed class VipSTGetGoldRateSkill() : VipRewardSkill(isRate: true, Resource.Gold)
{
    protected override void Subscribe(EducationData hub) => hub.addBreakthroughRewardEvent += reloadReward;
}

public sealed class VipOfflineGoldSkill() : VipRewardSkill(isRate: true, Resource.Gold)
{
    protected override void Subscribe(EducationData hub) => hub.getOfflineRewardEvent += reloadReward;
}

public sealed class VipOfflineIronSkill() : VipRewardSkill(isRate: true, Resource.Iron)
{
    protected override void Subscribe(EducationData hub) => hub.getOfflineRewardEvent += reloadReward;
}
