namespace Game.Meta;

/// <summary>Where the player gets a portrait, title or costume, according to the "channel" in its configuration.</summary>
/// <param name="Page">The page of the window's controller "channel"; "sale" shows the price.</param>
/// <param name="Label">The text while the player can't get it.</param>
/// <param name="Event">The key of the live event that gives it; null for none.</param>
public sealed record DressChannel(string Page, string Label, string? Event = null)
{
    private static readonly DressChannel Sale = new("sale", "");

    private static readonly Dictionary<string, string> SharedEvents = new()
    {
        ["hd16"] = "粽子排队\n活动限定",
        ["summerhd"] = "夏日\n活动限定",
        ["xmwc"] = "2026寻梅问春\n活动限定",
        ["xmwcencore"] = "2026寻梅问春\n活动返场限定",
        ["xmwcpack"] = "2026寻梅问春活动\n返场礼包限定",
        ["ylxx"] = "2026dodi\n活动限定",
        ["ylxxencore"] = "2026dodi\n活动返场限定",
        ["ylxxpack"] = "2026dodi活动\n返场礼包限定",
    };

    private static readonly Dictionary<string, string> AvatarEvents = new(SharedEvents)
    {
        ["summerhdencore"] = "夏日\n活动返场限定",
        ["hd4"] = "2023新春\n活动限定",
        ["hd7"] = "春日踏青\n活动限定",
        ["hd9"] = "开服庆典\n活动限定",
        ["hd10"] = "中秋活动\n活动限定",
        ["hd15"] = "夏夜萤火\n活动限定",
        ["thd"] = "瘦头陀试炼\n活动限定",
        ["thd2"] = "周年大挑战\n活动限定",
        ["chd"] = "圣诞开箱\n活动限定",
        ["trhd"] = "新年礼品树\n活动限定",
        ["wyhd"] = "五一\n活动限定",
        ["cihd"] = "新春红包\n活动限定",
        ["xtjtrial"] = "二娘招徒\n活动限定",
    };

    private static readonly Dictionary<string, string> TitleEvents = new(SharedEvents)
    {
        ["summerhdencore"] = "夏日活动\n返场限定",
        ["summerhdpack"] = "夏日活动\n礼包限定",
    };

    private static readonly Dictionary<string, string> CostumeEvents = new(AvatarEvents)
    {
        ["bwhd"] = "百万用户\n活动限定",
        ["cihd"] = "新春红包活动\n活动限定",
        ["hd8"] = "充值返利\n活动限定",
        ["hd11"] = "新春秘籍活动\n活动限定",
        ["hd13"] = "玩家充值回馈\n活动限定",
        ["hd16"] = "粽香端午活动\n活动限定",
        ["hd17"] = "周年秘籍活动\n活动限定",
        ["hd18"] = "周年庆活动\n限时返场",
        ["kfqd"] = "每日抽奖\n活动限定",
        ["kfqd2"] = "国庆狂欢\n活动限定",
        ["summerhdencore"] = "夏日活动\n限定返场",
    };

    public static DressChannel Of(PlayerAvatarConfig avatar) => avatar.channel switch
    {
        "" or RewardChannel.Avatar => Sale,
        "vip" => new("other", "Vip专属"),
        var key => AvatarEvents.TryGetValue(key, out var label) ? new("event", label, key) : new("other", "未解锁"),
    };

    public static DressChannel Of(PlayerTitleConfig title) => title.channel switch
    {
        null or "" or RewardChannel.Title => Sale,
        "ptl" => new("other", "英雄大会\n结算解锁"),
        "sgw" => new("other", "过关获得"),
        var key => TitleEvents.TryGetValue(key, out var label) ? new("event", label, key) : new("other", "暂未获得"),
    };

    public static DressChannel Of(VanityConfig costume) =>
        CostumeEvents.TryGetValue(costume.channel, out var label) ? new("event", label, costume.channel) : Sale;

    /// <summary>The event that gives it; null if there is none, or if the player has no data of that event.</summary>
    public DressEvent? EventIn(EducationData hub)
    {
        var (channel, tab) = Event switch
        {
            RewardChannel.CircleHD => (EduModule.CircleHD + 1, HDModule.Circle),
            RewardChannel.TreeHD => (EduModule.TreeHD + 1, HDModule.Chest),
            "hd4" => (Event, HDModule.Roulette),
            "hd7" => (Event, HDModule.Dice),
            RewardChannel.ChestHD => (EduModule.ChestHD + 1, HDModule.Chest),
            "thd" => ("trialHD1", HDModule.Reward),
            "thd2" => ("trialHD2", HDModule.Reward),
            "summerhd" or "xmwc" or "ylxx" => (Event, "exchange"),
            { } key when key.EndsWith("encore", StringComparison.Ordinal) => (key[..^"encore".Length], "exchange"),
            { } key when key.EndsWith("pack", StringComparison.Ordinal) => (key[..^"pack".Length], "pack"),
            _ => (Event, null),
        };
        return hub.LiveEvents.OfChannel(channel) is { } entry
            ? new(entry.Data.openData, () => entry.Data.isOpen, () => entry.MakeWindow(tab))
            : null;
    }
}

/// <summary>A live event that gives a portrait, title or costume, and the event's window.</summary>
public sealed record DressEvent(OpenData? OpenData, Func<bool> IsOpen, Func<Window> MakeWindow);
