namespace Game.UI;

/// <summary>The additional offer of a reward window below its list.</summary>
public enum RewardAdsType
{
    None = 0,
    GoldAds = 1,
    GemAds = 2,

    /// <summary>Has no button.</summary>
    TaskAds = 3,

    // Events double the whole page.
    HdAds = 4,
    KFQDAds = 5,
    GQHDAds = 6,
    ZQHDAds = 7,

    EquipmentSwap = 8,
    TrialResultGold = 9,
    TrialResultIron = 10,
    Share = 11,
}
