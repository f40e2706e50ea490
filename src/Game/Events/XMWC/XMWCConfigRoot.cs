using Google.Protobuf.Collections;

namespace Game.Events;

partial class XMWCConfigRoot : ISimpleProtobufConfigRoot<XMWCConfig>
{
    public MapField<int, XMWCConfig> configs => Configs;

    /// <summary>Here and in every table below the key is the id, whatever the entry itself says.</summary>
    public void reload() => configs.Reload(static (id, entry) => entry.reload(id));
}

partial class XMWCConfig : ScheduledEventConfig, ScheduledEventConfig.IFields
{
    public void reload(int id)
    {
        ReloadLooks(id);
        Lottery?.reload();
        ReloadShops(Task, Exchange, Pack);
    }
}

partial class XMWCLotteryConfig
{
    public void reload()
    {
        TreeConfig?.reload();
        CompletionRewardConfig?.reload();
    }
}

partial class XMWCTreeConfig
{
    public void reload()
    {
        RewardPools.Reload(static (id, pool) => pool.reload(id));
        MhjNodes.Reload((place, node) => node.reload(place, RewardPools));
        ExitGiftNodes.Reload((place, node) => node.reload(place, RewardPools));
    }
}

partial class XMWCRewardPoolConfig : LotteryPoolConfig, LotteryPoolConfig.IFields
{
    public void reload(int id) => Reload(id, Pool, nameof(XMWCLotteryConfig));
}

partial class XMWCLimitedOfferRewardListConfig : LotteryOfferConfig, LotteryOfferConfig.IFields;

partial class XMWCNodeConfig : LotteryNodeConfig<XMWCRewardPoolConfig>, LotteryNodeConfig<XMWCRewardPoolConfig>.IFields
{
    public const string MhjType = "mhj";

    public bool isMhj => Type == MhjType;
}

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
    public override void reload() => Reload(Cells, static (id, cell) => cell.reload(id, cell.LuckyBoxReward));
}

partial class XMWCPackCellConfig : EventPackConfig, EventPackConfig.IFields;
