/*
 * Turns the loaded config into the lists that the rest of the hub reads. The root's reload sorts
 * the entries and passes the call down to the accumulated rewards and then to each step. Until it
 * has run, the lists are empty.
 */
namespace Game.Events;

partial class TreasureHubConfigRoot : NSConfigObject
{
    /// <summary>The bonuses in the order in which the hub shows them.</summary>
    public List<TreasureHubEntryConfig> treasureEntryConfigList { get; private set; } = [];

    public TreasureHubAccumulatedRewardConfig accumulatedRewardConfigGroup => AccumulatedRewardConfig;

    public void reload()
    {
        treasureEntryConfigList = [.. TreasureEntryConfigs.Values.OrderBy(static entry => entry.Order)];
        // A config without this part gets an empty one, so accumulatedRewardConfigGroup isn't null
        // after a reload and simply has no rewards.
        AccumulatedRewardConfig ??= new TreasureHubAccumulatedRewardConfig();
        AccumulatedRewardConfig.reload();
    }
}

partial class TreasureHubEntryConfig : NSConfigObject;

partial class TreasureHubAccumulatedRewardConfig : NSConfigObject
{
    public List<TreasureHubAccRewardConfig> accRewardConfigList { get; private set; } = [];

    public void reload()
    {
        accRewardConfigList = [.. AccRewardConfigs];
        accRewardConfigList.ForEach(static step => step.reload());
    }
}

partial class TreasureHubAccRewardConfig : NSConfigObject
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    public void reload() => (id, reward) = (Id, Reward.ToRewards());
}
