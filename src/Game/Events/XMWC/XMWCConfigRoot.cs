/*
 * Fits the protobuf messages of the plum-twig event to the shared flower-path, lottery, shop and
 * task configurations. The partial classes add base types to the messages, and their overrides
 * expose the messages' fields under the types that the bases expect. Loading ends in a reload of
 * the root; the reload methods below it pass their own tables to the bases' Reload helpers.
 */
using Google.Protobuf.Collections;

namespace Game.Events;

partial class XMWCConfigRoot : FlowerPathConfigRoot<XMWCConfig>
{
    public override MapField<int, XMWCConfig> configs => Configs;
}

partial class XMWCConfig : FlowerPathConfig, ScheduledEventConfig.IFields
{
    public override FlowerLotteryConfig lottery => Lottery;

    /// <summary>
    /// The lottery is not among the arguments; the base type reaches it only through the override
    /// above.
    /// </summary>
    public override void reload(int id) => Reload(id, Task, Exchange, Pack);
}

partial class XMWCLotteryConfig : FlowerLotteryConfig, FlowerLotteryConfig.IFields
{
    /// <summary>
    /// Narrows nothing for callers: they see the shared tree type, while the message keeps its own.
    /// </summary>
    public override FlowerTreeConfig treeConfig => TreeConfig;

    public override MilestoneTable completionRewardConfig => CompletionRewardConfig;

    /// <summary>
    /// A protobuf message field that the file leaves out is null, so an event without milestones
    /// skips this step.
    /// </summary>
    protected override void ReloadMilestones() => CompletionRewardConfig?.reload();
}

partial class XMWCTreeConfig : FlowerTreeConfig
{
    public override void reload() => Reload(RewardPools, MhjNodes, ExitGiftNodes);
}

partial class XMWCRewardPoolConfig : LotteryPoolConfig, LotteryPoolConfig.IFields
{
    /// <summary>The chance of each prize, in whole per cents. Equal prizes are listed separately.</summary>
    public override IEnumerable<LotteryRate> Rates =>
        Offers.Values.Select(offer => new LotteryRate(offer.reward, 1d / Offers.Count) { Text = $"{100 / Offers.Count}%" });

    /// <summary>
    /// The last argument is the lottery class's name as text; nameof makes it follow when the class
    /// is renamed.
    /// </summary>
    public override void reload(int id) => Reload(id, Pool, nameof(XMWCLotteryConfig));
}

partial class XMWCLimitedOfferRewardListConfig : LotteryOfferConfig, LotteryOfferConfig.IFields;

partial class XMWCNodeConfig : LotteryNodeConfig, LotteryNodeConfig.IFields;

partial class XMWCMhjCompletionRewardConfig : MilestoneTable
{
    public void reload() => Reload(SingleRewards, RepeatableRewards);
}

partial class XMWCMhjCompletionRewardItemConfig : LotteryMilestoneConfig, LotteryMilestoneConfig.IFields;

partial class XMWCExchangeConfig : TicketExchangeConfig
{
    public override void reload() => Reload(Cells, Categories, Page);
}

partial class XMWCExchangePageConfig : TicketExchangeConfig.IPage;

partial class XMWCExchangeCategoryConfig : TicketExchangeConfig.ICategory;

partial class XMWCExchangeCellConfig : ExchangeCellConfig, ExchangeCellConfig.IFields;

partial class XMWCTaskConfig : TicketTaskConfig
{
    public override void reload() => Reload(Tasks, Stage, LuckyBoxReward);
}

partial class XMWCTaskCellConfig : EventTaskConfig, EventTaskConfig.IFields;

partial class XMWCTaskStageConfig : EventTaskStageConfig, EventTaskStageConfig.IFields;

partial class XMWCPackConfig : TicketPackConfig
{
    /// <summary>
    /// Passes the cell its key in the table as id, together with the box reward from its own
    /// message.
    /// </summary>
    public override void reload() => Reload(Cells, static (id, cell) => cell.reload(id, cell.LuckyBoxReward));
}

partial class XMWCPackCellConfig : EventPackConfig, EventPackConfig.IFields;
