namespace Game.Events;

/// <summary>The player's days and points in an event with a ranked trial, and what he has bought.</summary>
public sealed class TrialHDData : EventTrialData<TrialHDConfig>, IPointShop
{
    public Dictionary<int, HDRewardData> rewards => RewardTable.ById;

    public IReadOnlyList<HDRewardData> Goods => RewardTable.List;

    public override string module => EduModule.TrialHD;

    public override string redPointKey => RedPointKey.TrialHD + id;

    public override int energyResource => config.energyResource;

    /// <summary>The trial's only level, which holds the player's best score.</summary>
    public TrialData? trialData => trialDataRoot?.getData(1);

    protected override RewardTable<TrialHDConfig, HDRewardConfig, HDRewardData> RewardTable { get; } =
        new(static config => config.rewards);

    public override void BindTo(TrialDataRoot root)
    {
        base.BindTo(root);
        root.trialHDData = this;
    }

    protected override void PointsChanged() => this.updateRewardViewStatus();

    protected override void updateValue()
    {
        base.updateValue();
        foreach (var good in Goods)
            good.BelongTo(this, redPointKey);
        Global.Instance.addUpdateTime(this, TrialHDDataHandler.Instance);
    }
}
