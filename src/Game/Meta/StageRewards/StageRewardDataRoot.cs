namespace Game.Meta;

public sealed partial class StageRewardDataRoot : SimpleDataRoot<StageRewardConfig, StageRewardData, StageRewardConfigRoot>
{
    public event Action? redPointChangeEvent;

    [Saved("redPoint")] public StageRewardRedPointStatus redPointStatus { get; private set; }

    [Saved("max")] public int maxClaimedRewardStage { get; private set; }

    /// <summary>The reward for defeating a foe with a chest.</summary>
    public StageRewardData chestFoeReward { get; private set; } = null!;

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
