using Google.Protobuf.Collections;

namespace Game.Events;

partial class XTJTrialConfigRoot : ISimpleProtobufConfigRoot<XTJTrialConfig>
{
    public MapField<int, XTJTrialConfig> configs => Configs;

    /// <summary>Here and in every table below the key is the id, whatever the entry itself says.</summary>
    public void reload() => configs.Reload(static (id, entry) => entry.reload(id));
}

partial class XTJTrialConfig : ScheduledEventConfig, ScheduledEventConfig.IFields
{
    public XTJTrialTaskConfig task => Task;
    public XTJTrialExchangeConfig exchange => Exchange;
    public XTJTrialPackConfig pack => Pack;

    public void reload(int id)
    {
        Id = id;
        ReloadLooks();
        Task?.reload();
        Exchange?.reload();
        Pack?.reload();
    }
}

partial class XTJTrialTaskConfig
{
    public MapField<int, XTJTrialQualificationTaskConfig> qualificationTasks => QualificationTasks;
    public MapField<int, XTJTrialDailyTaskConfig> dailyTasks => DailyTasks;

    public void reload()
    {
        QualificationTasks.Reload(static (id, task) => task.reload(id));
        Stage.Reload(static (id, table) => table.Id = id);
        DailyTasks.Reload((id, task) => task.reload(id, this));
        StageReward?.SingleRewards.Reload(static (_, item) => item.reload());
        StageReward?.RepeatRewards.Reload(static (_, item) => item.reload());
    }
}

partial class XTJTrialQualificationTaskConfig : EventTaskConfig, EventTaskConfig.IFields
{
    public const int AnyQuality = -1;

    public void reload(int id)
    {
        (Id, reward) = (id, Reward.ToRewards().Named(Name));
        if (!HasQuality)
            Quality = AnyQuality;
    }
}

partial class XTJTrialDailyTaskConfig : EventTaskConfig, EventTaskConfig.IFields
{
    /// <summary>For a task that asks for stages: how many, by how far the player is.</summary>
    public XTJTrialTaskStageConfig? stageConfig { get; private set; }

    public void reload(int id, XTJTrialTaskConfig taskConfig)
    {
        (Id, reward) = (id, Reward.ToRewards().Named(Name));
        stageConfig = HasStage ? taskConfig.Stage.GetValueOrDefault(Stage) : null;
        if (!HasQuality)
            Quality = XTJTrialQualificationTaskConfig.AnyQuality;
    }
}

partial class XTJTrialTaskStageRewardItemConfig : MilestoneConfig, MilestoneConfig.IFields
{
    public void reload() => reward = Reward.ToRewards();
}

partial class XTJTrialExchangeConfig
{
    public MapField<int, XTJTrialExchangeCellConfig> shopItemConfigs => Cells;

    public List<XTJTrialExchangeCellConfig> shopItemList { get; private set; } = [];

    public void reload()
    {
        Cells.Reload(static (id, cell) => cell.reload(id));
        shopItemList = Cells.InOrderOfIds();
    }
}

partial class XTJTrialExchangeCellConfig
{
    public int id => Id;
    public string name => Name;
    public int tokenCost => TokenCost;
    public int maxExchangeCount => MaxExchangeCount;

    /// <summary>One of <see cref="EventResetType"/>.</summary>
    public int resetType => EventResetType.getResetType(Reset);

    public SimpleRewardListConfig reward { get; private set; } = [];

    public void reload(int id) => (Id, reward) = (id, Reward.ToRewards().Named(Name));
}

partial class XTJTrialPackConfig
{
    public MapField<int, XTJTrialGiftPackConfig> cells => Cells;

    public List<XTJTrialGiftPackConfig> cellsList { get; private set; } = [];

    public void reload()
    {
        Cells.Reload(static (id, cell) => cell.reload(id));
        cellsList = Cells.InOrderOfIds();
    }
}

partial class XTJTrialGiftPackConfig : EventPackConfig, EventPackConfig.IFields
{
    public void reload(int id) => (Id, rewards) = (id, Reward.ToRewards());
}
