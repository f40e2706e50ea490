using Messages;

namespace Game.Social;

/// <summary>A message between players as a sentence, for the lists and the banner. Its colours need a dark background.</summary>
public static class FriendMsgText
{
    private static string Silver => $" <img src='{Resource.getResourceIcon(Resource.LGPoint)}' width='70' height='70'/>";

    public static string Received(EducationData hub, FriendMsgModel message)
    {
        var content = FriendEntries.ReadContent(message.MsgContent);
        return message.MsgType switch
        {
            FriendMsg.GiveSticker => LocalizedUtils.Format(
                "向你赠送卡牌{0}", StringConvert.colorString(hub.stickerDataRoot?.getData(content.intValue("sid"))?.name)),
            FriendMsg.Rob => LocalizedUtils.Format("从你的小金库偷走{0}{1}", Silver, Amount(content, "otherCnt")),
            FriendMsg.Ruin when content.boolValue("succ") => LocalizedUtils.Format(
                "干扰了你，{0}等级下降", StringConvert.colorString(PartName(hub, content.intValue("partId")))),
            FriendMsg.Ruin => LocalizedUtils.Format("试图干扰你修炼，被金钟罩抵挡！"),
            _ => "",
        };
    }

    /// <summary>The given sticker, to stand before a sentence.</summary>
    public static string StickerPicture(EducationData hub, FriendMsgModel gift) =>
        hub.stickerDataRoot?.getData(FriendEntries.ReadContent(gift.MsgContent).intValue("sid")) is { } sticker
            ? $"{StringConvert.iconString(sticker.config.icon, 175, 224)}  "
            : "";

    public static string Sent(FriendMsgModel message) => message.MsgType switch
    {
        FriendMsg.Rob => LocalizedUtils.Format(
            "你抢了{0}{1}{2}", Markup.Escape(message.UserName), Silver,
                Amount(FriendEntries.ReadContent(message.MsgContent), "cnt")),
        FriendMsg.Ruin => LocalizedUtils.Format("你干扰了{0}", StringConvert.colorString(Markup.Escape(message.UserName))),
        _ => "",
    };

    private static string Amount(Dictionary<string, object?> content, string key) =>
        StringConvert.colorString(ObjectConvert.toMPString(content.doubleValue(key)));

    private static string PartName(EducationData hub, int id) =>
        hub.houseDataRoot.currentHouseData?.part.GetValueOrDefault(id)?.name ?? LocalizedUtils.StringForKey("部位");
}
