/*
 * Fits the trial's protobuf messages to the shared task, exchange and pack configurations. Reload
 * runs from the root down through the entries to their tables, handing over the map keys as ids
 * and copying message fields into those of the base types. Daily tasks also receive the task
 * table, because they refer to its stage rows.
 */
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
    /// <summary>
    /// Hides the base's member of the same name, so that callers holding this type reach the
    /// entrance and daily tables without a cast.
    /// </summary>
    public new XTJTrialTaskConfig task => Task;

    public void reload(int id)
    {
        ReloadLooks(id);
        ReloadShops(Task, Exchange, Pack);
    }
}

partial class XTJTrialTaskConfig : TicketTaskConfig
{
    public MapField<int, XTJTrialQualificationTaskConfig> qualificationTasks => QualificationTasks;
    public MapField<int, XTJTrialDailyTaskConfig> dailyTasks => DailyTasks;

    public override void reload()
    {
        QualificationTasks.Reload(static (id, task) => task.reload(id));
        Stage.Reload(static (id, table) => table.Id = id);
        // This lambda captures the task table, hence not static: a daily task finds its stage row
        // there.
        DailyTasks.Reload((id, task) => task.reload(id, this));
        StageReward?.reload();
    }
}

partial class XTJTrialQualificationTaskConfig : EventTaskConfig, EventTaskConfig.IFields
{
    /// <summary>Not a daily task: each player can do it only once.</summary>
    string IFields.Category => "repeat";

    public void reload(int id)
    {
        reload(id, null);
        reward.Named(Name);
        // Sets the message and the base field alike. A task without a quality gets AnyQuality in
        // both, and HasQuality is true from then on, so it no longer tells whether the file gave
        // one.
        quality = Quality = HasQuality ? Quality : AnyQuality;
    }
}

partial class XTJTrialDailyTaskConfig : EventTaskConfig, EventTaskConfig.IFields
{
    /// <summary>
    /// For a task that asks for new stages: how many it asks for, by the player's best stage. Null for any other task.
    /// </summary>
    public XTJTrialTaskStageConfig? stageConfig { get; private set; }

    public void reload(int id, XTJTrialTaskConfig taskConfig)
    {
        reload(id, boxes: null);
        reward.Named(Name);
        // Null has two causes: the task names no stage, or it names one that the table lacks. With
        // Stage 3 and no key 3, the task looks like one without stages.
        stageConfig = HasStage ? taskConfig.Stage.GetValueOrDefault(Stage) : null;
        quality = Quality = HasQuality ? Quality : AnyQuality;
    }
}

partial class XTJTrialTaskStageRewardConfig : MilestoneTable
{
    public void reload() => Reload(SingleRewards, RepeatRewards);
}

partial class XTJTrialTaskStageRewardItemConfig : MilestoneConfig, MilestoneConfig.IFields
{
    /// <summary>
    /// The tuple sets both fields at once; "this" is needed because the parameter hides the id
    /// field.
    /// </summary>
    public override void reload(int id) => (this.id, reward) = (id, Reward.ToRewards());
}

partial class XTJTrialExchangeConfig : TicketExchangeConfig
{
    public override void reload() => Reload(Cells);
}

partial class XTJTrialExchangeCellConfig : ExchangeCellConfig
{
    /// <summary>
    /// Fills the base fields itself, from the message's own names.
    /// </summary>
    public override void reload(int id)
    {
        Id = this.id = id;
        (name, order, limit, resetType) = (Name, Order, MaxExchangeCount, EventResetType.getResetType(Reset));
        // The price is a single entry in tokens: a TokenCost of 30 becomes one cost of 30
        // XTJToken.
        costs = [new SimpleRewardConfig(SimpleRewardType.Resource, Resource.XTJToken, TokenCost)];
        // Has to follow the assignment of name above, which it reads.
        rewards = Reward.ToRewards().Named(name);
    }
}

partial class XTJTrialPackConfig : TicketPackConfig
{
    public override void reload() => Reload(Cells, static (id, cell) => cell.reload(id));
}

partial class XTJTrialGiftPackConfig : EventPackConfig, EventPackConfig.IFields;
