namespace Game.Events;

/// <summary>Goods that can be bought for an event's points.</summary>
public sealed partial class HDRewardConfig : NSConfigObject
{
    /// <summary>The reward of one purchase.</summary>
    [Read] public SimpleRewardListConfig free { get; private set; } = [];

    [Read] public int cost { get; private set; }

    /// <summary>How often the goods can be bought in a run; -1 for no limit.</summary>
    [Read] public int count { get; private set; } = 1;

    [Read] public bool isSpecial { get; private set; }

    /// <summary>Whether the player may buy as many as he can pay for at once.</summary>
    [Read] public bool canPurchaseAll { get; private set; }
}

/// <summary>Whether the player has seen that he can afford the goods.</summary>
public enum HDRewardViewStatus
{
    Prepare = 0, NeedView = 1, Viewed = 2,
}

/// <summary>How often the player has bought the goods in this run.</summary>
public sealed partial class HDRewardData : UnitSimpleData<HDRewardConfig>
{
    public event Action<HDRewardData>? claimFreeAction, viewStatusChangeEvent;

    [Saved("c")] public int count { get; private set; }

    [Saved("s")] public HDRewardViewStatus viewStatus { get; private set; }

    /// <summary>The event that sells it; set after loading.</summary>
    public IPointShop Shop { get; private set; } = null!;

    public bool reachMaxCount => config.count != -1 && count >= config.count;

    public string redPointKey { get; private set; } = "";

    /// <summary>How many units the player's points and the limit allow.</summary>
    public int Affordable => Math.Min(
        config.cost == 0 ? 0 : Shop.hdPoint / config.cost, config.count == -1 ? int.MaxValue : config.count - count);

    /// <param name="key">The beginning of the key of the badge.</param>
    public void BelongTo(IPointShop shop, string key) => (Shop, redPointKey) = (shop, $"{key}Reward{id}");

    public void reset() => count = 0;

    public bool updateViewStatus(int resourceCount) => resourceCount < config.cost
        ? SetViewStatus(HDRewardViewStatus.Prepare)
        : viewStatus == HDRewardViewStatus.Prepare && SetViewStatus(HDRewardViewStatus.NeedView);

    public bool view() => viewStatus == HDRewardViewStatus.NeedView && SetViewStatus(HDRewardViewStatus.Viewed);

    public void claimFree(int claimCount = 1)
    {
        count += claimCount;
        claimFreeAction?.Invoke(this);
    }

    private bool SetViewStatus(HDRewardViewStatus status)
    {
        if (status == viewStatus)
            return false;

        viewStatus = status;
        viewStatusChangeEvent?.Invoke(this);
        return true;
    }
}
