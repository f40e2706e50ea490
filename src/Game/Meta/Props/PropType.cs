namespace Game.Meta;

/// <summary>What a prop does.</summary>
public static class PropType
{
    /// <summary>The next level of a piece with one or two stars costs half.</summary>
    public const int X2SJ = 1;

    /// <summary>The merchant's goods cost half until he brings new ones.</summary>
    public const int RYSDSPBJ = 2;

    public const int DoubleIronTrialReward = 3;
    public const int DoublePvpTrialReward = 4;

    /// <summary>Is only counted.</summary>
    public const int DoublePvpTrialReward2 = 5;

    public const int ForeverBattleAds = 6;
    public const int ForeverSpeedUp = 7;
    public const int ResetNoAds = 8;

    /// <summary>The bonus of a breakthrough needs no advertisement.</summary>
    public const int SutongNoAds = 9;

    public const int ResetNoAdsByTime = 10;
    public const int DoubleChipTrialReward = 11;
    public const int DoubleGoldTrialReward = 12;

    /// <summary>Has a timer and no effect; the content has no such prop.</summary>
    public const int StageGemReward = 13;

    public const int ThreeChipTrialReward = 14;
    public const int NoAdsByTime = 15;
}
