namespace Game.Events;

partial class LoginBonusConfigRoot : NSConfigObject
{
    /// <summary>The track that everybody has.</summary>
    public const string FreeRewardType = "free";

    /// <summary>The track that is bought.</summary>
    public const string AdvancedRewardType = "advanced";

    public void reload() => Configs.Reload(static (id, calendar) => calendar.reload(id));
}

partial class LoginBonusConfig : NSConfigObject
{
    public void reload(int id)
    {
        this.id = id;
        DayConfigs.Reload(static (day, config) => config.reload(day));
    }
}

partial class LoginBonusDayConfig
{
    /// <summary>The number of the day.</summary>
    public int id { get; private set; }

    /// <summary>Rewards by track.</summary>
    public Dictionary<string, SimpleRewardListConfig> rewardsInEachType { get; private set; } = [];

    public IReadOnlyCollection<string> rewardTypes => rewardsInEachType.Keys;

    public void reload(int id)
    {
        this.id = id;
        rewardsInEachType = RewardInEachRewardType.ToDictionary(
            static track => track.Key, static track => track.Value.convertToSimpleRewardListConfigOld());
    }
}
