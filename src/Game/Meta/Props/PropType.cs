namespace Game.Meta;

/// <summary>The types of props, by their effect.</summary>
public enum PropType
{
    /// <summary>Levels of a piece of equipment cost half until it has three stars.</summary>
    X2SJ = 1,

    /// <summary>The merchant's goods cost half until his next delivery.</summary>
    RYSDSPBJ = 2,

    DoubleIronTrialReward = 3,
    DoublePvpTrialReward = 4,

    /// <summary>Has no effect; it is only counted.</summary>
    DoublePvpTrialReward2 = 5,

    ForeverBattleAds = 6,
    ForeverSpeedUp = 7,
    ResetNoAds = 8,

    /// <summary>The bonus of a breakthrough doesn't need an advertisement.</summary>
    SutongNoAds = 9,

    ResetNoAdsByTime = 10,
    DoubleChipTrialReward = 11,
    DoubleGoldTrialReward = 12,

    /// <summary>Has a time but no effect. No configured prop has this type.</summary>
    StageGemReward = 13,

    ThreeChipTrialReward = 14,
    NoAdsByTime = 15,
}
