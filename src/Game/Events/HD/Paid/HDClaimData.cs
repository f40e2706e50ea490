namespace Game.Events;

/// <summary>The states of a paid, a gem or a VIP reward.</summary>
public enum HDClaimStatus
{
    None = 0, Complete = 1, Claim = 2,
}

/// <summary>A reward that purchases earn.</summary>
public partial class HDClaimConfig : NSConfigObject
{
    [Read] public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>The number of VIP points that the reward takes.</summary>
    [Read] public int count { get; private set; }
}

/// <summary>What paid, gem and VIP rewards have in common: they count, become claimable and are claimed.</summary>
public abstract partial class HDClaimData<TConfig> : UnitSimpleData<TConfig>, IHDDrawRewardData, IGoal where TConfig : HDClaimConfig, new()
{
    public event Action? countChangeEvent, statusChangeEvent;

    public HDContentData parent { get; internal set; } = null!;

    [Saved("c")] public int count { get; private set; }

    [Saved("s")] public HDClaimStatus status { get; protected set => Watched.Set(ref field, value, statusChangeEvent); }

    public bool isDrawn => status != HDClaimStatus.None;

    public bool IsReady => status == HDClaimStatus.Complete;

    public virtual SimpleRewardListConfig Reward => reward;

    public virtual SimpleRewardListConfig reward => config.reward;

    public abstract string redPointKey { get; }

    public abstract string taskDesc { get; }

    public abstract string desc { get; }

    public virtual void reset()
    {
        (count, status) = (0, HDClaimStatus.None);
        checkAddStatus();
    }

    /// <returns>Whether the reward has just become claimable.</returns>
    public bool checkAddStatus()
    {
        if (status != HDClaimStatus.None || !IsEarned)
            return false;

        status = HDClaimStatus.Complete;
        return true;
    }

    public virtual bool claim()
    {
        if (!IsReady)
            return false;

        status = HDClaimStatus.Claim;
        return true;
    }

    internal void Watch(HDBadges badges, string tabKey) => badges.Add(redPointKey, under: tabKey)
        .Dot(() => IsReady).On(this, (it, rule) => it.statusChangeEvent += rule.Check);

    protected virtual bool IsEarned => count >= config.count;

    protected void SetCount(int now)
    {
        count = now;
        countChangeEvent?.Invoke();
    }
}
