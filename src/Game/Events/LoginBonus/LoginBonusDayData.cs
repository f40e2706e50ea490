/*
 * Keeps the set of reward type names already claimed for one configured day, and looks up rewards
 * and claims by the name that a track maps to. Claiming adds a name and raises the event; saving
 * copies the set into the cache, and loading replaces it from there.
 */
namespace Game.Events;

/// <summary>One day of the login bonus, and which of its tracks are claimed.</summary>
public sealed class LoginBonusDayData : UnitSimpleData<LoginBonusDayConfig>, ITrackRow
{
    private HashSet<string> claimedRewardTypes = [];

    public event Action? claimRewardStateChangeEvent;

    public override int id => config.id;

    public bool unlock { get; internal set; }

    public SimpleRewardListConfig RewardOn(RewardTrack track) => config.rewardsInEachType.GetValueOrDefault(NameOf(track)) ?? [];

    public bool isClaimed(RewardTrack track) => claimedRewardTypes.Contains(NameOf(track));

    public bool claim(RewardTrack track)
    {
        if (!claimedRewardTypes.Add(NameOf(track)))
            return false;

        claimRewardStateChangeEvent?.Invoke();
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        // An empty set writes no entry, so without this removal a list from an earlier save would
        // stay in the cache.
        cacheData.Remove("claimedRewardTypes");
        if (claimedRewardTypes.Count > 0)
            cacheData["claimedRewardTypes"] = claimedRewardTypes.ToList<object?>();
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters) =>
        claimedRewardTypes = [.. parameters.stringListValue("claimedRewardTypes") ?? []];

    private static string NameOf(RewardTrack track) =>
        track == RewardTrack.Free ? LoginBonusConfigRoot.FreeRewardType : LoginBonusConfigRoot.AdvancedRewardType;
}
