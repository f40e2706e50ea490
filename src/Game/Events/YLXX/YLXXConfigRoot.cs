/*
 * Joins the protobuf messages of the orchid event to the shared configuration classes for flower
 * paths, lotteries, exchanges, tasks and packs. Each partial class names its base class, and the
 * overrides hand the message's own fields to it. YLXXDataHandler calls reload on the root once the
 * configuration is loaded; the reload overrides here pass their tables to the base class's Reload.
 */
using Google.Protobuf.Collections;

namespace Game.Events;

partial class YLXXConfigRoot : FlowerPathConfigRoot<YLXXConfig>
{
    /// <summary>
    /// Returns the message's own map, not a copy, so a change made through either name shows in
    /// both.
    /// </summary>
    public override MapField<int, YLXXConfig> configs => Configs;
}

partial class YLXXConfig : FlowerPathConfig, ScheduledEventConfig.IFields
{
    /// <summary>
    /// Null when the message carries no lottery, as for any unset protobuf message field.
    /// </summary>
    public override FlowerLotteryConfig lottery => Lottery;

    public override void reload(int id) => Reload(id, Task, Exchange, Pack);
}

partial class YLXXLotteryConfig : FlowerLotteryConfig, FlowerLotteryConfig.IFields
{
    public override FlowerTreeConfig treeConfig => TreeConfig;

    public override MilestoneTable completionRewardConfig => CompletionRewardConfig;

    /// <summary>
    /// The table of milestones may be absent from the message; then nothing is reloaded.
    /// </summary>
    protected override void ReloadMilestones() => CompletionRewardConfig?.reload();
}

partial class YLXXTreeConfig : FlowerTreeConfig
{
    public override void reload() => Reload(RewardPools, LhjNodes, ExitGiftNodes);
}

partial class YLXXRewardPoolConfig : LotteryPoolConfig, LotteryPoolConfig.IFields
{
    public override void reload(int id) => Reload(id, Pool, nameof(YLXXLotteryConfig));
}

partial class YLXXLimitedOfferRewardListConfig : LotteryOfferConfig, LotteryOfferConfig.IFields;

partial class YLXXNodeConfig : LotteryNodeConfig, LotteryNodeConfig.IFields;

partial class YLXXLhjCompletionRewardConfig : MilestoneTable
{
    public void reload() => Reload(SingleRewards, RepeatableRewards);
}

partial class YLXXLhjCompletionRewardItemConfig : LotteryMilestoneConfig, LotteryMilestoneConfig.IFields;

partial class YLXXExchangeConfig : TicketExchangeConfig
{
    public override void reload() => Reload(Cells, Categories, Page);
}

partial class YLXXExchangePageConfig : TicketExchangeConfig.IPage;

partial class YLXXExchangeCategoryConfig : TicketExchangeConfig.ICategory;

partial class YLXXExchangeCellConfig : ExchangeCellConfig, ExchangeCellConfig.IFields;

partial class YLXXTaskConfig : TicketTaskConfig
{
    public override void reload() => Reload(Tasks, Stage, LuckyBoxReward);
}

partial class YLXXTaskCellConfig : EventTaskConfig, EventTaskConfig.IFields;

partial class YLXXTaskStageConfig : EventTaskStageConfig, EventTaskStageConfig.IFields;

partial class YLXXPackConfig : TicketPackConfig
{
    /// <summary>
    /// The lucky box reward belongs to the single cell here, unlike that of the tasks, which is one
    /// for the whole table. The callback therefore passes each cell its own.
    /// </summary>
    public override void reload() => Reload(Cells, static (id, cell) => cell.reload(id, cell.LuckyBoxReward));
}

partial class YLXXPackCellConfig : EventPackConfig, EventPackConfig.IFields;
