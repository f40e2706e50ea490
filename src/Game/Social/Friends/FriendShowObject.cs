using Google.Protobuf.Collections;

namespace Game.Social;

/// <summary>A friend in the lists: whether he is online, his stage, and the age of his message.</summary>
public sealed class FriendShowObject
{
    private const int StaysOnline = 300;

    private readonly EducationData mainData;
    private readonly int avatarId;

    /// <param name="timestamp">0 for a friend without a message.</param>
    public FriendShowObject(EducationData mainData, string userName, int avatarId, int timestamp, MapField<string, string> infos)
    {
        (this.mainData, this.avatarId) = (mainData, avatarId);
        this.userName = userName;
        houseLevel = MapFieldConvert.intValue(infos, "houseLevel");
        stickerCount = MapFieldConvert.intValue(infos, "stickerOwnCount");

        var now = NTPManager.Instance.time;
        var lastSeen = MapFieldConvert.intValue(infos, "lpt");
        if (lastSeen < 1)
            lastSeen = MapFieldConvert.intValue(infos, "lastLoginTime");
        var away = Math.Max(now - lastSeen, 0);
        offlineText = away < StaysOnline ? "online" : "offline";
        timeText = away < StaysOnline
            ? LocalizedUtils.Format("在线")
            : LocalizedUtils.Format("{0}前登录", DateTimeFormatter.Default2Unit.GetFormatString(away));

        if (timestamp >= 1)
            timestampText = AgeOf(now - timestamp);
    }

    public string userName { get; }

    public PlayerAvatarData? avatarData => mainData.playerData.AvatarOrDefault(avatarId);

    /// <summary>"online" or "offline".</summary>
    public string offlineText { get; }

    public string timeText { get; }
    public int houseLevel { get; }
    public int stickerCount { get; }
    public string? timestampText { get; }

    public void ShowOn(CommonUI.AvatarNode avatarNode, TextField nameLabel)
    {
        avatarNode.reloadAvatar(avatarData);
        nameLabel.Text = Markup.Escape(userName);
    }

    private static string AgeOf(int seconds) => seconds switch
    {
        < IC.OneHour => LocalizedUtils.Format("1小时内"),
        >= IC.OneDay => LocalizedUtils.Format("{0}天前", seconds / IC.OneDay),
        _ => LocalizedUtils.Format("{0}小时前", seconds / IC.OneHour),
    };
}
