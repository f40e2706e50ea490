namespace Game.Meta;

public sealed partial class StageRewardDataRoot : SimpleDataRoot<StageRewardConfig, StageRewardData, StageRewardConfigRoot>
{
    public event Action? redPointChangeEvent;

    [Saved("redPoint")] public StageRewardRedPointStatus redPointStatus { get; private set; }

    [Saved("max")] public int maxClaimedRewardStage { get; private set; }

    /// <summary>The reward for defeating a foe with a chest.</summary>
    public StageRewardData chestFoeReward { get; private set; } = null!;

    /// <summary>The first unclaimed reward for this stage; null if there is none.</summary>
    /// <param name="triggerType">One of <see cref="StageRewardTriggerType"/>.</param>
    public StageRewardData? Offer(int stage, int triggerType)
    {
        var first = dataList.Find(one => !one.claimed && one.config.triggerType == triggerType && one.checkStageMatch(stage));
        first?.claimStage = stage;
        return first;
    }

    /// <summary>Marks a reward as claimed, together with those that it closes.</summary>
    public void Claim(StageRewardData reward)
    {
        reward.claim();
        updateMaxClaimedRewardStage(Math.Max(maxClaimedRewardStage, reward.claimStage));

        // One that was claimed before has closed its own successor. Also ends the chain if two rewards close each other.
        if (getData(reward.config.triggerCloseId) is { claimed: false } closed)
            Claim(closed);
    }

    /// <returns>False if the red point was shown before.</returns>
    public bool setRedPoint() => Move(StageRewardRedPointStatus.locked, StageRewardRedPointStatus.unlocked);

    public bool view() => Move(StageRewardRedPointStatus.unlocked, StageRewardRedPointStatus.viewed);

    public void updateMaxClaimedRewardStage(int stage) => maxClaimedRewardStage = stage;

    protected override void updateValue()
    {
        base.updateValue();
        chestFoeReward = new StageRewardData();
        chestFoeReward.reloadByConfig(config.chestFoeReward);
    }

    private bool Move(StageRewardRedPointStatus from, StageRewardRedPointStatus to)
    {
        if (redPointStatus != from)
            return false;

        redPointStatus = to;
        redPointChangeEvent?.Invoke();
        return true;
    }
}
