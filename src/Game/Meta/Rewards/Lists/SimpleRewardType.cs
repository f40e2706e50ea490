namespace Game.Meta;

/// <summary>The types of rewards.</summary>
public static class SimpleRewardType
{
    public const int None = 0;
    public const int Resource = 1;
    public const int Equipment = 2;
    public const int Book = 3;
    /// <summary>A piece that the player already owns, shown in a window after a change.</summary>
    public const int EquipmentInstance = 4;
    public const int Mind = 5;
    /// <summary>A chest that is opened at once.</summary>
    public const int Chest = 6;
    public const int Property = 7;
    public const int EquipmentTryUse = 8;
    public const int Vanity = 9;
    public const int Tech = 10;
    public const int EquipmentChip = 11;
    public const int Prop = 12;
    // These three arrive by mail.
    public const int GetProp = 13;
    public const int GetResource = 14;
    public const int GetBucket = 21;
    public const int Avatar = 15;
    public const int Title = 16;
    /// <summary>A title that lasts until the end of the ranking's season.</summary>
    public const int RankTitle = 17;
    public const int Patron = 18;
    /// <summary>The player chooses one reward out of several.</summary>
    public const int Bucket = 19;
    public const int RandomVanity = 20;
    public const int WeaponExp = 22;
    public const int LuckyBox = 23;
    /// <summary>An amount for each stage that the player has won.</summary>
    public const int StageResource = 24;
    /// <summary>An amount that grows by steps of some hundred stages, see <see cref="SegmentReward"/>.</summary>
    public const int SegmentResource = 25;
    public const int Sticker = 26;
    // These exist only during a run.
    public const int Ability = 27;
    public const int BaseAbility = 28;
    public const int ExtraAbility = 29;
    public const int CommonAbility = 30;
    public const int StoreExtraAbility = 31;
    public const int StoreCommonAbility = 32;
    public const int Item = 33;
    public const int Bless = 34;
    /// <summary>Only shown in a window, see <see cref="RewardMiscData"/>.</summary>
    public const int Misc = 99;

    public static readonly Dictionary<int, string> RewardNameDict = new()
    {
        [Resource] = "资源奖励",
        [Equipment] = "装备奖励",
        [Book] = "秘籍奖励",
        [EquipmentInstance] = "具体装备奖励(仅展示用)",
        [Mind] = "心法奖励",
        [Chest] = "随机奖励奖励",
        [Property] = "属性奖励",
        [EquipmentTryUse] = "装备试用奖励",
        [Vanity] = "时装奖励",
        [Tech] = "秘籍奖励",
        [EquipmentChip] = "装备碎片奖励",
        [Prop] = "道具奖励",
        [GetProp] = "获得道具奖励",
        [GetResource] = "获得资源奖励",
        [Avatar] = "头像奖励",
        [Title] = "称号奖励",
        [RankTitle] = "排行榜称号奖励",
        [Patron] = "月卡奖励",
        [Bucket] = "自选奖励",
        [RandomVanity] = "时装奖励",
        [GetBucket] = "获得自选奖励",
        [WeaponExp] = "武器经验",
        [LuckyBox] = "福袋",
        [Sticker] = "贴纸",
        [Ability] = "能力",
        [BaseAbility] = "基础能力",
        [ExtraAbility] = "扩展能力",
        [CommonAbility] = "通用能力",
        [StoreExtraAbility] = "商店流派能力",
        [StoreCommonAbility] = "商店专有能力",
        [Item] = "战中道具",
        [Bless] = "祝福",
        [Misc] = "展示用其他奖励",
    };

    public static string GetRewardTypeName(int rewardType) => LocalizedUtils.StringForKey(RewardNameDict.GetValueOrDefault(rewardType));
}
