namespace Game.Events;

public enum KFQDStageStatus { Lock, Unlock, Doubled, Claim }

/// <summary>A reward for the total of draws, and whether it was doubled.</summary>
public sealed partial class KFQDStageData : UnitSimpleData<KFQDStageConfig>, IGoal
{
    /// <summary>Tries at doubling, not saved.</summary>
    private int failCount;

    public event Action? unlockAction;

    public event Action<KFQDStageData>? claimAction;

    [Saved("st")] public KFQDStageStatus status { get; private set; }

    public bool IsReady => status is KFQDStageStatus.Unlock or KFQDStageStatus.Doubled;

    public bool checkHasExtraReward => config.extraReward.count > 0;

    public SimpleRewardListConfig DoubledReward
    {
        get
        {
            SimpleRewardListConfig sum = [.. config.reward, .. config.extraReward];
            sum.merge();
            return sum;
        }
    }

    public SimpleRewardListConfig Reward => status == KFQDStageStatus.Doubled ? DoubledReward : config.reward;

    public bool unlock(int cnt)
    {
        if (status != KFQDStageStatus.Lock || cnt < config.count)
            return false;

        status = KFQDStageStatus.Unlock;
        unlockAction?.Invoke();
        return true;
    }

    public bool claim()
    {
        if (!IsReady)
            return false;

        status = KFQDStageStatus.Claim;
        claimAction?.Invoke(this);
        return true;
    }

    /// <summary>Tries once to double the reward.</summary>
    public bool checkCanGetExtraReward()
    {
        if (status != KFQDStageStatus.Unlock || failCount++ < config.forceFailCount || RandomSync.CCRANDOM_0_1 >= config.rate)
            return false;

        status = KFQDStageStatus.Doubled;
        return true;
    }
}
