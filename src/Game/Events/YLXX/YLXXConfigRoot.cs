using Google.Protobuf.Collections;

namespace Game.Events;

partial class YLXXConfigRoot : FlowerPathConfigRoot<YLXXConfig>
{
    public override MapField<int, YLXXConfig> configs => Configs;
}

partial class YLXXConfig : FlowerPathConfig, FlowerPathConfig.IFields
{
    public override FlowerLotteryConfig lottery => Lottery;

    protected override void ReloadShops()
    {
        Exchange?.reload();
        Task?.reload();
        Pack?.reload();
    }
}

partial class YLXXLotteryConfig : FlowerLotteryConfig, FlowerLotteryConfig.IFields
{
    public override FlowerTreeConfig treeConfig => TreeConfig;

    protected override void ReloadMilestones() => CompletionRewardConfig?.reload();
}

partial class YLXXTreeConfig : FlowerTreeConfig
{
    public override string StopType => "lhj";

    public override void reload() => Reload(RewardPools, LhjNodes, ExitGiftNodes);
}

partial class YLXXRewardPoolConfig : LotteryPoolConfig, LotteryPoolConfig.IFields
{
    public override void reload(int id) => Reload(id, Pool, nameof(YLXXLotteryConfig));
}

partial class YLXXLimitedOfferRewardListConfig : LotteryOfferConfig, LotteryOfferConfig.IFields;

partial class YLXXNodeConfig : LotteryNodeConfig, LotteryNodeConfig.IFields;

partial class YLXXLhjCompletionRewardConfig
{
    public void reload()
    {
        SingleRewards.Reload(static (place, item) => item.reload(place));
        RepeatableRewards.Reload(static (place, item) => item.reload(place));
    }
}

partial class YLXXLhjCompletionRewardItemConfig : LotteryMilestoneConfig, LotteryMilestoneConfig.IFields;

partial class YLXXExchangeConfig
{
    public MapField<int, YLXXExchangeCellConfig> shopItemConfigs => Cells;
    public MapField<int, YLXXExchangeCategoryConfig> categories => Categories;
    public MapField<int, YLXXExchangePageConfig> page => Page;

    /// <summary>All cells as the shop shows them.</summary>
    public List<YLXXExchangeCellConfig> shopItemList { get; private set; } = [];

    public void reload()
    {
        Cells.Reload(static (id, cell) => cell.reload(id));
        shopItemList = [.. Cells.Values.OrderBy(static cell => cell.Order)];
        Categories.Reload(
            (id, category) => (category.Id, category.cellConfigs) = (id, shopItemList.FindAll(cell => cell.CategoryId == id)));
        Page.Reload((id, one) => (one.Id, one.categoryList) = (id, Categories.Pick(one.Categories)));
    }
}

partial class YLXXExchangePageConfig
{
    public List<YLXXExchangeCategoryConfig> categoryList { get; internal set; } = [];
}

partial class YLXXExchangeCategoryConfig
{
    public string name => Name;

    public List<YLXXExchangeCellConfig> cellConfigs { get; internal set; } = [];
}

partial class YLXXExchangeCellConfig : LotteryExchangeCellConfig, LotteryExchangeCellConfig.IFields;

partial class YLXXTaskConfig
{
    public MapField<int, YLXXTaskCellConfig> tasks => Tasks;
    public MapField<int, YLXXTaskStageConfig> stage => Stage;

    public void reload()
    {
        Stage.Reload(static (id, one) => one.reload(id));
        Tasks.Reload((id, task) => task.reload(id, this));
    }
}

partial class YLXXTaskCellConfig : EventTaskConfig, EventTaskConfig.IFields
{
    /// <summary>Every task gives the event's lucky boxes beside its own reward.</summary>
    public void reload(int id, YLXXTaskConfig taskConfig) => (Id, reward) = (id, Reward.ToRewards(taskConfig.LuckyBoxReward));
}

partial class YLXXTaskStageConfig
{
    public int id => Id;

    public SimpleRewardListConfig reward { get; private set; } = [];

    public void reload(int id) => (Id, reward) = (id, Reward.ToRewards().Named(Name));
}

partial class YLXXPackConfig
{
    public MapField<int, YLXXPackCellConfig> cells => Cells;

    public List<YLXXPackCellConfig> cellsList { get; private set; } = [];

    public void reload()
    {
        Cells.Reload(static (id, cell) => cell.reload(id));
        cellsList = Cells.InOrderOfIds();
    }
}

partial class YLXXPackCellConfig : EventPackConfig, EventPackConfig.IFields
{
    public void reload(int id) => (Id, rewards) = (id, Reward.ToRewards(LuckyBoxReward));
}
