/*
 * Keeps the reward states of one ticket group, one reward per track. Claiming, opening and
 * resetting all go through Move, which computes each new status and reports a change once. The
 * data root calls refreshOpenState when the count is reached or the luxury track is bought, and
 * listens to the event to pass it on.
 */
using static Game.Events.TrialBonusRewardData;

namespace Game.Events;

/// <summary>The rewards that one count of tickets opens. Its id is that count.</summary>
public sealed class TrialBonusRewardGroupData : UnitSimpleData<TrialBonusRewardConfigGroup>, ITrackRow
{
    public event Action<TrialBonusRewardGroupData>? rewardStateUpdateEvent;

    public override int id => trialTicketCount;

    public int trialTicketCount => config.TrialTicketCount;

    /// <summary>The rewards by track, as a <see cref="TrialBonusRewardType"/>.</summary>
    public Dictionary<int, TrialBonusRewardData> rewardDatas { get; } = [];

    public bool unlock => rewardDatas.Values.Any(static one => one.status != StatusNotOpen);

    public SimpleRewardListConfig RewardOn(RewardTrack track) => On(track)?.config.reward ?? [];

    /// <summary>
    /// A track that has no reward in this group counts as claimed, so nothing is left waiting on
    /// it.
    /// </summary>
    public bool isClaimed(RewardTrack track) => On(track) is null or { status: StatusClaimed };

    public bool claim(RewardTrack track) => Move(one => one == On(track) ? StatusClaimed : one.status);

    /// <summary>
    /// Can be repeated, as a claimed reward stays claimed. An unbought luxury reward goes from 0 to
    /// 1, and a second call after the purchase takes it to 2.
    /// </summary>
    public void refreshOpenState(bool isLuxuryBought) => Move(one => one switch
    {
        { status: StatusClaimed } => StatusClaimed,
        { rewardType: TrialBonusRewardType.Luxury } when !isLuxuryBought => StatusCanUnlock,
        _ => StatusCanClaim,
    });

    public void resetRewardStates() => Move(static _ => StatusNotOpen);

    protected override void Load(Dictionary<string, object?>? saved)
    {
        // Filled by index, so a second reward for the same track replaces the first instead of
        // throwing.
        var byTrack = new Dictionary<int, TrialBonusRewardConfig>();
        foreach (var one in config.RewardConfigs)
            byTrack[(int)one.RewardType] = one;
        rewardDatas.Clear();
        loadUserDataByDict(saved, "rewardDatas", rewardDatas, byTrack);
    }

    private TrialBonusRewardData? On(RewardTrack track) => rewardDatas.GetValueOrDefault((int)track);

    private bool Move(Func<TrialBonusRewardData, int> statusOf)
    {
        var changed = false;
        // The |= operator evaluates its right side even when changed is already true, so no reward
        // is skipped. Listeners run after the loop and see the whole group updated.
        foreach (var one in rewardDatas.Values)
            changed |= one.setStatus(statusOf(one));
        if (changed)
            rewardStateUpdateEvent?.Invoke(this);
        return changed;
    }
}
