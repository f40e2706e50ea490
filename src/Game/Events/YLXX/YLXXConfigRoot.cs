using Google.Protobuf.Collections;

namespace Game.Events;

partial class YLXXConfigRoot : ISimpleProtobufConfigRoot<YLXXConfig>
{
    public MapField<int, YLXXConfig> configs => Configs;

    /// <summary>Here and in every table below the key is the id, whatever the entry itself says.</summary>
    public void reload() => configs.Reload(static (id, entry) => entry.reload(id));
}

partial class YLXXConfig : ScheduledEventConfig, ScheduledEventConfig.IFields
{
    public void reload(int id)
    {
        ReloadLooks(id);
        Lottery?.reload();
        ReloadShops(Task, Exchange, Pack);
    }
}

partial class YLXXLotteryConfig
{
    public void reload()
    {
        TreeConfig?.reload();
        CompletionRewardConfig?.reload();
    }
}

partial class YLXXTreeConfig
{
    public void reload()
    {
        RewardPools.Reload(static (id, pool) => pool.reload(id));
        LhjNodes.Reload((place, node) => node.reload(place, RewardPools));
        ExitGiftNodes.Reload((place, node) => node.reload(place, RewardPools));
    }
}

partial class YLXXRewardPoolConfig : LotteryPoolConfig, LotteryPoolConfig.IFields
{
    public void reload(int id) => Reload(id, Pool, nameof(YLXXLotteryConfig));
}

partial class YLXXLimitedOfferRewardListConfig : LotteryOfferConfig, LotteryOfferConfig.IFields;

partial class YLXXNodeConfig : LotteryNodeConfig<YLXXRewardPoolConfig>, LotteryNodeConfig<YLXXRewardPoolConfig>.IFields
{
    public const string LhjType = "lhj";

    public bool isLhj => Type == LhjType;
}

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
    public override void reload() => Reload(Cells, static (id, cell) => cell.reload(id, cell.LuckyBoxReward));
}

partial class YLXXPackCellConfig : EventPackConfig, EventPackConfig.IFields;
