/*
 * Names the scenes in which a player can take a break. The texts are also keys: AdsManager finds a
 * button by them, and EducationData saves them among the player's kept breaks. After a change of
 * text, a break saved under the old one is no longer found, and buttons with equal texts share one
 * entry. When no button name is given, addUtils derives it from the text: 复活 becomes 点击复活.
 */
namespace Game.Sdk;

/// <summary>The places of tea buttons. The texts are for the statistics; no player sees them.</summary>
public static partial class AdsScene
{
    public const string SCENE_BOOK_RESET = "重置秘籍";
    public const string SCENE_SECT_BOOK_RESET = "重置门派秘籍";
    public const string SCENE_DOUBLE_REWARD_GOLD = "双倍金币奖励";
    public const string SCENE_DOUBLE_REWARD_GEM = "双倍宝石奖励";
    public const string SCENE_RESET_COOLDOWN = "减少领悟冷却";
    public const string SCENE_SPECTASK_TIME = "祝福时间";
    public const string SCENE_REFRESH_TRIAL_TECH = "刷新副本秘籍";
    public const string SCENE_REVIVE = "复活";
    public const string SCENE_SIGN_IN = "补签";
    public const string SCENE_DASHU_FREEREWARD = "达叔免费获得";
    public const string SCENE_HD_REROLL = "骰子重Roll";
    public const string SCENE_HD_FREEROLL = "免费投掷骰子";
    public const string SCENE_HD_DOUBLEREWARD = "活动翻倍奖励";
    public const string SCENE_PAIDHD = "开服活动";
    public const string SCENE_SWAP_EQUIPMENT = "装备置换";
    public const string SCENE_KFQD_DOUBLE = "每日抽奖双倍奖励";
    public const string SCENE_GQHD = "国庆狂欢活动";
    public const string SCENE_GQHD_ADD = "国庆狂欢活动增加参与次数";
    public const string SCENE_GQHD_DOUBLE = "国庆狂欢活动双倍奖励";
    /// <summary>
    /// A key of its own: a break kept under SCENE_GQHD_DOUBLE is not used up by a tap here, because
    /// the whole text is compared.
    /// </summary>
    public const string SCENE_GQHD_STAGE_DOUBLE = "国庆狂欢活动阶段双倍奖励";
    /// <summary>
    /// The prefix keeps this apart from SCENE_HD_REROLL, so the two events can each hold a kept
    /// break.
    /// </summary>
    public const string SCENE_ZQHD_REROLL = "中秋赏灯活动骰子重Roll";
    public const string SCENE_ZQHD_FREEROLL = "中秋赏灯活动免费投掷骰子";
    public const string SCENE_ZQHD_DOUBLEREWARD = "中秋赏灯活动活动翻倍奖励";
    public const string SCENE_TRIALHD = "瘦头陀试炼";
    public const string SCENE_OFFLINE_DOUBLEREWARD = "挂机翻倍奖励";
    public const string SCENE_TRAIL_EXTRAREWARD = "试炼额外奖励";
    public const string SCENE_WYHD_PACK = "五一活动广告礼包";
    public const string SCENE_SUMMERHD_PACK = "夏日活动广告礼包";
    public const string SCENE_XMWC_PACK = "寻梅问春广告礼包";
    public const string SCENE_YLXX_PACK = "dodi广告礼包";
    public const string defaultScene = "default";
}

/// <summary>Kinds of break, for the statistics.</summary>
public static partial class AdsTypeDesc
{
    public const string AdTypeRewardVideo = "激励视频";
}

/// <summary>The kinds of rewards for a break.</summary>
public static partial class AdsPosition
{
    /// <summary>By scene. A scene without an entry reports the empty text.</summary>
    public static readonly Dictionary<string, string> scenePositions = [];
}
