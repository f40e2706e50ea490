namespace Game.Events;

/// <summary>The calendars, which the months use in turn.</summary>
public sealed class SignInConfigRoot : SimpleConfigRoot<SignInConfig>
{
    /// <summary>The ids of the calendars, from January 2023 on.</summary>
    public PassListConfig cycle { get; private set; } = new();

    /// <summary>Gems for making up one missed day.</summary>
    public double completeCost { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        cycle = parameters.objectValue<PassListConfig>("cycle");
        completeCost = parameters.doubleValue("completeCost");
    }
}

/// <summary>One calendar: a reward for each day, and the gift of the month's pass.</summary>
public sealed class SignInConfig : NSConfigObject
{
    /// <summary>The rewards by day of the month.</summary>
    public Dictionary<int, SignInRewardConfig> rewards { get; private set; } = [];

    public SimpleRewardListConfig paidReward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rewards = parameters.objectDictValueByDict<SignInRewardConfig>("reward");
        paidReward = parameters.objectValue<SimpleRewardListConfig>("paidReward");
    }
}

/// <summary>One day. With more than one reward it is shown as a chest.</summary>
public sealed class SignInRewardConfig : NSConfigObject
{
    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        reward = parameters.objectValue<SimpleRewardListConfig>("reward");
    }
}
