namespace Game.Store;

partial class ShopProductConfig
{
    [Read("isHot")] public bool IsHot { get; private set; }

    public ObjectKeyCount? CostKeyCount => CostDataHandler.Instance.getFirstCost(CostId);

    public ShopLevelRewardConfig? GetLevelReward(int level) => LevelRewards.GetValueOrDefault(level);
}
