namespace Game.UI;

/// <summary>The additional offer of a reward window below its list.</summary>
public static class RewardAdsType
{
    public const int None = 0;
    public const int GoldAds = 1;
    public const int GemAds = 2;

    /// <summary>Has no button.</summary>
    public const int TaskAds = 3;

    // Events double the whole page.
    public const int HdAds = 4;
    public const int KFQDAds = 5;
    public const int GQHDAds = 6;
    public const int ZQHDAds = 7;

    public const int EquipmentSwap = 8;
    public const int TrialResultGold = 9;
    public const int TrialResultIron = 10;
    public const int Share = 11;
}
