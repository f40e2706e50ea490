namespace Game.Events;

/// <summary>An event with a shop for its points. The page <see cref="HDUI.HDRewardNode"/> shows it.</summary>
public interface IPointShop : IPointEvent
{
    /// <summary>In the order of the shelves.</summary>
    IReadOnlyList<IPointReward> Goods { get; }

    /// <summary>He has seen what he can newly afford.</summary>
    void MarkGoodsSeen(EducationData hub);
}

/// <summary>One of the goods, and how often he has bought it in this run.</summary>
public interface IPointReward
{
    IPointEvent Owner { get; }

    PointRewardConfig Good { get; }

    int count { get; }

    bool reachMaxCount { get; }

    void claimReward(int units = 1);

    /// <summary>The caller has looked at limit and price.</summary>
    /// <returns>What was given.</returns>
    SimpleRewardListConfig Buy(EducationData hub, int units);
}

/// <summary>Whether the player knows that he can afford something.</summary>
public static class HDRewardViewStatus
{
    public const int Prepare = 0, NeedView = 1, Viewed = 2;
}

/// <summary>One of the goods of an event. A family says whose it is and how it is bought.</summary>
public abstract class PointRewardData<TConfig> : UnitSimpleData<TConfig>, IPointReward where TConfig : PointRewardConfig
{
    public event Action<IPointReward>? claimRewardAction, viewStatusChangeEvent;

    public int count { get; private set; }

    /// <summary>One of <see cref="HDRewardViewStatus"/>.</summary>
    public int viewStatus { get; private set; }

    public abstract IPointEvent Owner { get; }

    public PointRewardConfig Good => config;

    public bool reachMaxCount => config.count != -1 && count >= config.count;

    /// <summary>He can newly afford it.</summary>
    public bool IsNews => !reachMaxCount && viewStatus == HDRewardViewStatus.NeedView;

    public abstract SimpleRewardListConfig Buy(EducationData hub, int units);

    public void reset() => count = 0;

    public bool updateViewStatus(int resourceCount) => resourceCount < config.cost
        ? SetViewStatus(HDRewardViewStatus.Prepare)
        : viewStatus == HDRewardViewStatus.Prepare && SetViewStatus(HDRewardViewStatus.NeedView);

    public bool view() => viewStatus == HDRewardViewStatus.NeedView && SetViewStatus(HDRewardViewStatus.Viewed);

    public void claimReward(int units = 1)
    {
        count += units;
        claimRewardAction?.Invoke(this);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("c", count);
        cacheData.setInt("s", viewStatus);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        (count, viewStatus) = (parameters.intValue("c"), parameters.intValue("s"));
    }

    private bool SetViewStatus(int status)
    {
        if (status == viewStatus)
            return false;

        viewStatus = status;
        viewStatusChangeEvent?.Invoke(this);
        return true;
    }
}

public static class PointRewards
{
    /// <summary>How many his points and the limit allow.</summary>
    public static int Affordable(this IPointReward reward)
    {
        var (cost, limit) = (reward.Good.cost, reward.Good.count);
        return Math.Min(cost == 0 ? 0 : reward.Owner.hdPoint / cost, limit == -1 ? int.MaxValue : limit - reward.count);
    }

    /// <summary>At the beginning of a run: a costume or portrait that he has is not offered again.</summary>
    public static void SellOutWhatHeOwns(this IPointShop shop, EducationData hub)
    {
        foreach (var reward in shop.Goods)
        {
            if (reward.Good.count > 0 && reward.Good.reward.All(hub.IsOwnedKeepsake))
                reward.claimReward(reward.Good.count);
        }
    }
}
