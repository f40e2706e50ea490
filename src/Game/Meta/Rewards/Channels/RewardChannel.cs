namespace Game.Meta;

/// <summary>What the player got a reward for, and when. The server may close a channel that is abused.</summary>
public sealed partial class RewardChannel
{
    private static Dictionary<string, RewardChannelInfo>? channelInfoDict;

    private Dictionary<string, object?>? cacheData;

    /// <param name="id">The id of the reward's source within the channel; -1 for none.</param>
    /// <param name="iapOrderId">The order with which the player paid for it; -1 for none.</param>
    public RewardChannel(string channel, int id = -1, int iapOrderId = -1, StageRewardData? stageReward = null)
    {
        this.channel = channel;
        this.id = id;
        this.iapOrderId = iapOrderId;
        stageRewardData = stageReward;
        time = NTPManager.Instance is { isEffective: true } clock ? clock.time : 0;
    }

    /// <summary>Restores the channel from saved data.</summary>
    public RewardChannel(Dictionary<string, object?>? param)
    {
        time = param.intValue("tm");
        channel = param.stringValue("ch", null);
        id = param.intValue("id", -1);
        iapOrderId = param.intValue("ii", -1);
    }

    public static IReadOnlyDictionary<string, RewardChannelInfo> ChannelInfoDict
    {
        get
        {
            InitChannelDict();
            return channelInfoDict!;
        }
    }

    public string? channel { get; }

    /// <summary>Server time in seconds; 0 if it was unknown.</summary>
    public int time { get; }

    public int id { get; }

    public int iapOrderId { get; }

    public StageRewardData? stageRewardData { get; }

    /// <summary>Whether the player only gets back what he had.</summary>
    public bool IsRefund => channel == ResetEquipment;

    public static void InitChannelDict()
    {
        if (channelInfoDict != null)
            return;

        channelInfoDict = [];
        foreach (var info in ChannelInfoList)
            channelInfoDict[info.key] = info;
    }

    public static string GetChannelName(string channel) =>
        ChannelInfoDict.GetValueOrDefault(channel)?.name ?? LocalizedUtils.Format("未知渠道({0})", channel);

    public Dictionary<string, object?> toCacheData()
    {
        if (cacheData != null)
            return cacheData;

        cacheData = new() { ["tm"] = time, ["ch"] = channel };
        cacheData.setInt("id", id, -1);
        cacheData.setInt("ii", iapOrderId, -1);
        return cacheData;
    }
}
