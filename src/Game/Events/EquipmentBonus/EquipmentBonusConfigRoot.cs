namespace Game.Events;

partial class EquipmentBonusConfigRoot : NSConfigObject
{
    public void reload() => BonusConfigs.Reload(static (_, step) => step.reload());
}

partial class EquipmentBonusByCountConfig
{
    /// <summary>One for each line, in the order of the lines.</summary>
    public List<SimpleRewardListConfig> simpleRewardConfigs { get; private set; } = [];

    public void reload() => simpleRewardConfigs = [.. RewardConfigs.Select(static line => line.ToRewards())];
}

partial class EquipmentBonusBuyConfig : NSConfigObject;
