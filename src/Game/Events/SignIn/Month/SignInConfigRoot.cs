namespace Game.Events;

/// <summary>The calendars, which the months use in turn.</summary>
public sealed partial class SignInConfigRoot : SimpleConfigRoot<SignInConfig>
{
    /// <summary>The ids of the calendars, from January 2023 on.</summary>
    [Read] public PassListConfig cycle { get; private set; } = new();

    /// <summary>Gems for making up one missed day.</summary>
    [Read] public double completeCost { get; private set; }
}

/// <summary>One calendar: a reward for each day, and the gift of the month's pass.</summary>
public sealed partial class SignInConfig : NSConfigObject
{
    /// <summary>The rewards by day of the month.</summary>
    [Read("reward")] public Dictionary<int, SignInRewardConfig> rewards { get; private set; } = [];

    [Read] public SimpleRewardListConfig paidReward { get; private set; } = [];
}

/// <summary>One day. With more than one reward it is shown as a chest.</summary>
public sealed partial class SignInRewardConfig : NSConfigObject
{
    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}
