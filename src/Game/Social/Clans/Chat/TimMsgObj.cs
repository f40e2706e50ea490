/*
 * Turns two sources into one kind of line for the chat's lists: GetObj reads a line from the
 * server, GetMsgByDonateModel wraps a chip request. Both fill the properties first and then build
 * finalText from them, with a player's text escaped and notices worded by Notice. A line from the
 * server has a msg and no donateModel, a request the reverse, and the lists tell them apart by
 * this.
 */
using Messages;

namespace Game.Social;

/// <summary>A line of the chat: a member's text, a notice, or a request for chips.</summary>
public sealed partial class TimMsgObj
{
    /// <summary>
    /// Sent as "t" by EducationData, so changing a value would make lines already sent read
    /// wrongly. The same holds for the notices' ids below, sent as "mId".
    /// </summary>
    public const int TypeText = 0, TypeMsg = 1;

    public const int MsgIdJoin = 0;
    public const int MsgIdQuit = 1;
    public const int MsgIdTick = 2; // expelled
    public const int MsgIdMysteryTrial = 3;
    public const int MsgIdGetQ5Equipment = 5;
    /// <summary>
    /// Given to requests by GetMsgByDonateModel, for the click on their link. Notice has no wording
    /// for it.
    /// </summary>
    public const int MsgIdDonateEquipmentChip = 6;
    public const int MsgIdUpdateRoleToGM = 7;
    public const int MsgIdUpdateRoleToNormal = 8;
    public const int MsgIdUpdateRoleToAdmin = 9;

    private const string NameColor = "#7dd9f5", PrizeColor = "#ffaa00", RarePrizeColor = "#ff5f09";

    public int type { get; private init; }

    /// <summary>
    /// Taken from the message's Sender, while name, avatarId and rId come from the JSON that the
    /// sender's game wrote.
    /// </summary>
    public string userId { get; private init; } = "";

    /// <summary>As typed by the player: escape it before showing it.</summary>
    public string name { get; private init; } = "";

    public int avatarId { get; private init; }

    public int rId { get; private init; }

    public string roleName => ClanMemModel.GetRoleName(rId);

    public int mId { get; private init; }

    /// <summary>The id of a piece of equipment.</summary>
    public int eId { get; private init; }

    /// <summary>In server seconds, as <see cref="timeStamp"/>; 0 for none.</summary>
    public int endTime { get; private init; }

    public int timeStamp { get; private init; }

    /// <summary>The line as markup, with the players' own texts escaped.</summary>
    public string finalText { get; private set; } = "";

    /// <summary>Null for a request for chips.</summary>
    public ChatLineModel? msg { get; private init; }

    public ClanDonateModel? donateModel { get; private init; }

    /// <summary>
    /// 0 for a line from the server, by which the chat leaves it out when it looks for requests.
    /// </summary>
    public long donateId => donateModel?.DonateId ?? 0;

    /// <summary>
    /// Looked up at each reading; null if the id is unknown.
    /// </summary>
    public EquipmentData? Equipment => EquipmentDataHandler.Instance.dataRoot.getData(eId);

    /// <returns>Null for a line that can't be read.</returns>
    public static TimMsgObj? GetObj(ChatLineModel? message)
    {
        // A line without a sender or without readable JSON gives null, which the chat drops.
        if (message is not { Sender: not "" } || JsonParse.DeserializeObject(message.Text) is not { } payload)
            return null;

        var line = new TimMsgObj
        {
            msg = message,
            userId = message.Sender,
            timeStamp = message.Time,
            type = payload.intValue("t"),
            name = payload.stringValue("n", "")!,
            avatarId = payload.intValue("aId"),
            rId = payload.intValue("rId"),
            mId = payload.intValue("mId"),
            eId = payload.intValue("eId"),
            endTime = payload.intValue("et"),
        };
        var text = payload.stringValue("txt", "")!;
        // Comes after the initializer because Notice reads name, mId and eId of the finished line.
        line.finalText = line.type == TypeMsg ? line.Notice(text) : Markup.Escape(text);
        return line;
    }

    public static TimMsgObj GetMsgByDonateModel(ClanDonateModel request)
    {
        var line = new TimMsgObj
        {
            donateModel = request,
            type = TypeMsg,
            mId = MsgIdDonateEquipmentChip,
            timeStamp = request.Time,
            userId = request.UserId,
            name = request.Name,
            endTime = request.EndTime,
            eId = request.EquipmentId,
            rId = request.Role,
        };
        // The link's tag is part of the format, so only the equipment's name is escaped, by
        // Marked.
        line.finalText = LocalizedUtils.Format(
            "请求捐赠<a href='{0}'>{1}</a>碎片！请求各位侠士祝我一臂之力！", line.eId, Marked($"[{line.EquipmentName}]", PrizeColor));
        return line;
    }

    /// <summary>
    /// An unknown id still gives a readable notice, with a general name in place of the
    /// equipment's.
    /// </summary>
    private string EquipmentName => Equipment?.name ?? LocalizedUtils.StringForKey("神秘装备");

    /// <summary>Also escapes the brackets around the name, since together with it they could form a tag.</summary>
    private static string Marked(string text, string color) => StringConvert.colorString(Markup.Escape(text), color);

    /// <summary>
    /// The meaning of the text depends on mId: for an expulsion or a change of role it is the other
    /// member's name, for an unknown id it is shown as it stands, escaped.
    /// </summary>
    private string Notice(string text)
    {
        // Both names are prepared for every notice. Without a text the second is just "[]", which
        // the notices about a single member don't use.
        var (sender, other) = (Marked($"[{name}]", NameColor), Marked($"[{text}]", NameColor));
        return mId switch
        {
            MsgIdJoin => LocalizedUtils.Format("{0}加入了门派", sender),
            MsgIdQuit => LocalizedUtils.Format("{0}退出了门派", sender),
            MsgIdTick => LocalizedUtils.Format("{0}将{1}逐出了门派", sender, other),
            MsgIdMysteryTrial =>
                LocalizedUtils.Format("{0}发现了", sender) + Link(LocalizedUtils.Format("[{0}试炼]", EquipmentName), PrizeColor),
            MsgIdGetQ5Equipment => LocalizedUtils.Format("{0}获得了", sender) + Link($"[{EquipmentName}]", RarePrizeColor),
            MsgIdUpdateRoleToGM => LocalizedUtils.Format("{0}将{1}提升为长老", sender, other),
            MsgIdUpdateRoleToNormal => LocalizedUtils.Format("{0}将{1}降为普通弟子", sender, other),
            MsgIdUpdateRoleToAdmin => LocalizedUtils.Format("{0}将掌门传授给了{1}", sender, other),
            _ => Markup.Escape(text),
        };
    }

    /// <summary>
    /// The chat's click handler gets the whole line and chooses by mId.
    /// </summary>
    private string Link(string text, string color) => $"<a href='{eId}'>{Marked(text, color)}</a>";
}
