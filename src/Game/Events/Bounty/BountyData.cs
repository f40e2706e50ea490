/*
 * Keeps the status of one stage reward, which play moves from Lock to Unlock to Claim.
 * BountyDataRoot.Reach calls unlock, and only once the bounty is paid.
 */
namespace Game.Events;

/// <summary>One stage reward of the bounty.</summary>
public sealed partial class BountyData : StatusData<BountyConfig, BountyStatus>
{
    public event Action<BountyData>? unlockAction, claimAction;

    [Saved("w")] public bool hadPopBountyWindow { get; set; }

    /// <summary>
    /// For a reward at stage 20, stage 19 changes nothing; neither does a second call at 20, as the
    /// status is no longer Lock.
    /// </summary>
    public bool unlock(int stage) => stage >= config.stage && Move(BountyStatus.Lock, BountyStatus.Unlock, unlockAction);

    public bool claim() => Move(BountyStatus.Unlock, BountyStatus.Claim, claimAction);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("st", (int)status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = (BountyStatus)parameters.intValue("st");
    }
}

/// <summary>
/// The numbers are written to the save, so existing ones must keep their meaning.
/// </summary>
public enum BountyStatus
{
    Lock = 0, Unlock = 1, Claim = 2,
}
