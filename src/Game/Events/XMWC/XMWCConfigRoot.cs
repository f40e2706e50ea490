using Google.Protobuf.Collections;

namespace Game.Events;

partial class XMWCConfigRoot : FlowerPathConfigRoot<XMWCConfig>
{
    public override MapField<int, XMWCConfig> configs => Configs;
}

partial class XMWCConfig : FlowerPathConfig, FlowerPathConfig.IFields
{
    public override FlowerLotteryConfig lottery => Lottery;

    protected override void ReloadShops()
    {
        Exchange?.reload();
        Task?.reload();
        Pack?.reload();
    }
}

partial class XMWCLotteryConfig : FlowerLotteryConfig, FlowerLotteryConfig.IFields
{
    public override FlowerTreeConfig treeConfig => TreeConfig;

    protected override void ReloadMilestones() => CompletionRewardConfig?.reload();
}

partial class XMWCTreeConfig : FlowerTreeConfig
{
    public override string StopType => "mhj";

    public override void reload() => Reload(RewardPools, MhjNodes, ExitGiftNodes);
}

partial class XMWCRewardPoolConfig : LotteryPoolConfig, LotteryPoolConfig.IFields
{
    public override void reload(int id) => Reload(id, Pool, nameof(XMWCLotteryConfig));
}

partial class XMWCLimitedOfferRewardListConfig : LotteryOfferConfig, LotteryOfferConfig.IFields;

partial class XMWCNodeConfig : LotteryNodeConfig, LotteryNodeConfig.IFields;

partial class XMWCMhjCompletionRewardConfig
{
    public void reload()
    {
        SingleRewards.Reload(static (place, item) => item.reload(place));
        RepeatableRewards.Reload(static (place, item) => item.reload(place));
    }
}

partial class XMWCMhjCompletionRewardItemConfig : LotteryMilestoneConfig, LotteryMilestoneConfig.IFields;

partial class XMWCExchangeConfig
{
    public MapField<int, XMWCExchangeCellConfig> shopItemConfigs => Cells;
    public MapField<int, XMWCExchangeCategoryConfig> categories => Categories;
    public MapField<int, XMWCExchangePageConfig> page => Page;

    /// <summary>All cells as the shop shows them.</summary>
    public List<XMWCExchangeCellConfig> shopItemList { get; private set; } = [];

    public void reload()
    {
        Cells.Reload(static (id, cell) => cell.reload(id));
        shopItemList = [.. Cells.Values.OrderBy(static cell => cell.Order)];
        Categories.Reload(
            (id, category) => (category.Id, category.cellConfigs) = (id, shopItemList.FindAll(cell => cell.CategoryId == id)));
        Page.Reload((id, one) => (one.Id, one.categoryList) = (id, Categories.Pick(one.Categories)));
    }
}

partial class XMWCExchangePageConfig
{
    public List<XMWCExchangeCategoryConfig> categoryList { get; internal set; } = [];
}

partial class XMWCExchangeCategoryConfig
{
    public string name => Name;

    public List<XMWCExchangeCellConfig> cellConfigs { get; internal set; } = [];
}

partial class XMWCExchangeCellConfig : LotteryExchangeCellConfig, LotteryExchangeCellConfig.IFields;

partial class XMWCTaskConfig
{
    public MapField<int, XMWCTaskCellConfig> tasks => Tasks;
    public MapField<int, XMWCTaskStageConfig> stage => Stage;

    public void reload()
    {
        Stage.Reload(static (id, one) => one.reload(id));
        Tasks.Reload((id, task) => task.reload(id, this));
    }
}

partial class XMWCTaskCellConfig : EventTaskConfig, EventTaskConfig.IFields
{
    /// <summary>Every task gives the event's lucky boxes beside its own reward.</summary>
    public void reload(int id, XMWCTaskConfig taskConfig) => (Id, reward) = (id, Reward.ToRewards(taskConfig.LuckyBoxReward));
}

partial class XMWCTaskStageConfig
{
    public int id => Id;

    public SimpleRewardListConfig reward { get; private set; } = [];

    public void reload(int id) => (Id, reward) = (id, Reward.ToRewards().Named(Name));
}

partial class XMWCPackConfig
{
    public MapField<int, XMWCPackCellConfig> cells => Cells;

    public List<XMWCPackCellConfig> cellsList { get; private set; } = [];

    public void reload()
    {
        Cells.Reload(static (id, cell) => cell.reload(id));
        cellsList = Cells.InOrderOfIds();
    }
}

partial class XMWCPackCellConfig : EventPackConfig, EventPackConfig.IFields
{
    public void reload(int id) => (Id, rewards) = (id, Reward.ToRewards(LuckyBoxReward));
}
