namespace Game.Meta;

/// <summary>The types of props, by their effect.</summary>
public static class PropType
{
    /// <summary>Levels of a piece of equipment cost half until it has three stars.</summary>
    public const int X2SJ = 1;

    /// <summary>The merchant's goods cost half until his next delivery.</summary>
    public const int RYSDSPBJ = 2;

    public const int DoubleIronTrialReward = 3;
    public const int DoublePvpTrialReward = 4;

    /// <summary>Has no effect; it is only counted.</summary>
    public const int DoublePvpTrialReward2 = 5;

    public const int ForeverBattleAds = 6;
    public const int ForeverSpeedUp = 7;
    public const int ResetNoAds = 8;

    /// <summary>The bonus of a breakthrough doesn't need an advertisement.</summary>
    public const int SutongNoAds = 9;

    public const int ResetNoAdsByTime = 10;
    public const int DoubleChipTrialReward = 11;
    public const int DoubleGoldTrialReward = 12;

    /// <summary>Has a time but no effect. No configured prop has this type.</summary>
    public const int StageGemReward = 13;

    public const int ThreeChipTrialReward = 14;
    public const int NoAdsByTime = 15;
}
