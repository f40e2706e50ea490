namespace Game.Events;

/// <summary>One stage reward of the bounty.</summary>
public sealed class BountyData : UnitSimpleData<BountyConfig>
{
    public event Action<BountyData>? unlockAction, claimAction;

    /// <summary>One of <see cref="BountyStatus"/>.</summary>
    public int status { get; private set; }

    public bool hadPopBountyWindow { get; set; }

    public bool unlock(int stage) => stage >= config.stage && Move(BountyStatus.Lock, BountyStatus.Unlock, unlockAction);

    public bool claim() => Move(BountyStatus.Unlock, BountyStatus.Claim, claimAction);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["w"] = hadPopBountyWindow;
        cacheData.setInt("st", status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        (hadPopBountyWindow, status) = (parameters.boolValue("w"), parameters.intValue("st"));
    }

    private bool Move(int from, int to, Action<BountyData>? news)
    {
        if (status != from)
            return false;

        status = to;
        news?.Invoke(this);
        return true;
    }
}

public static class BountyStatus
{
    public const int Lock = 0, Unlock = 1, Claim = 2;
}
