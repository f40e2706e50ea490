namespace Game.Events;

/// <summary>One stage reward of the bounty.</summary>
public sealed partial class BountyData : StatusData<BountyConfig>
{
    public event Action<BountyData>? unlockAction, claimAction;

    [Saved("w")] public bool hadPopBountyWindow { get; set; }

    public bool unlock(int stage) => stage >= config.stage && Move(BountyStatus.Lock, BountyStatus.Unlock, unlockAction);

    public bool claim() => Move(BountyStatus.Unlock, BountyStatus.Claim, claimAction);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("st", status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = parameters.intValue("st");
    }
}

public static class BountyStatus
{
    public const int Lock = 0, Unlock = 1, Claim = 2;
}
