namespace Game.Social;

/// <summary>The player's friends.</summary>
public sealed class FriendDataHandler : SimpleDataHandler<FriendConfig, FriendData, FriendDataHandler>
{
    public override string module => "friend";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: friends
public sealed class FriendConfig : NSConfigObject;

// TODO: friends - fetch the model; when "friend/applyMsg" succeeds with a sticker, removeSticker and count the gift for the day
public sealed class FriendData : UnitSimpleData<FriendConfig>
{
    public const int MaxGiveStickerCountByDay = 5;

    public Messages.FriendAllModel? model { get; set; }

    public List<FriendTaskData> taskList { get; } = [];

    /// <summary>Stickers given away today.</summary>
    public int giveCount { get; set; }

    public bool reachMaxGiveLimit => giveCount >= MaxGiveStickerCountByDay;
}
