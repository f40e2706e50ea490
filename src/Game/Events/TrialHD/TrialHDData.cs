namespace Game.Events;

/// <summary>The player's days and points in an event with a ranked trial, and what he has bought.</summary>
public sealed class TrialHDData : EventTrialData<TrialHDConfig>, IPointShop
{
    public Dictionary<int, HDRewardData> rewards { get; private set; } = [];

    public IReadOnlyList<HDRewardData> Goods { get; private set; } = [];

    public override string module => EduModule.TrialHD;

    public override string redPointKey => RedPointKey.TrialHD + id;

    public override int energyResource => config.energyResource;

    /// <summary>The trial's only level, which holds the player's best score.</summary>
    public TrialData? trialData => trialDataRoot?.getData(1);

    public override void BindTo(TrialDataRoot root)
    {
        base.BindTo(root);
        root.trialHDData = this;
    }

    public override void initialize()
    {
        base.initialize();
        rewards = [];
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheUserDataByDict("reward", rewards);
        return base.toCacheData();
    }

    protected override void PointsChanged() => this.updateRewardViewStatus();

    protected override void Load(Dictionary<string, object?>? saved)
    {
        base.Load(saved);
        loadUserDataByDict(saved, "reward", rewards, config.rewards);
    }

    protected override void updateValue()
    {
        base.updateValue();
        Goods = [.. rewards.Values.OrderBy(static reward => reward.id)];
        foreach (var good in Goods)
            good.BelongTo(this, redPointKey);
        Global.Instance.addUpdateTime(this, TrialHDDataHandler.Instance);
    }
}
