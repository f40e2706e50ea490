/*
 * Plays the clan's chat with sample data in three steps: empty, then filled, then open. The second
 * step puts a chip request into the clan's data and hands the lines of Talk to addMsgs, as an
 * answer of the server would. Line builds each of them in the JSON form that TimMsgObj.GetObj
 * reads.
 */
using ClanUI;
using Messages;

namespace Game.Social;

/// <summary>The chat with every kind of line.</summary>
public sealed class ClanChatPreview : PlayerPreview
{
    /// <summary>The sender's index among the other sample players, null for the player himself; then the content.</summary>
    private static readonly (int? Sender, string Payload)[] Talk =
    [
        (2, """ "t":1,"mId":0 """),
        (0, """ "txt":"山門口那位又來了，誰有空去招呼一下？" """),
        (null, """ "txt":"我去。先說好，打不過算師父教的。" """),
        (1, """ "t":1,"mId":5,"eId":2600 """),
        (1, """ "txt":"[color=#ff0000]看我的紅字[/color]……咦，怎麼沒變色？上回明明聽隔壁門派的人說可以的，他還收了我三個包子。" """),
        (0, """ "t":1,"mId":7,"txt":"<b>" """),
        (2, """ "t":1,"mId":3,"eId":2600 """),
    ];

    public ClanChatPreview() : base(SamplePlayer.Mid)
    {
        Open("nobody has written", static () =>
        {
            Hub.TakeClan(ClanSample.Pretend(SamplePlayer.Mid, Hub));
            return new ClanSceneWindow(Hub.clanData);
        });
        Step("lines and a request arrive", static () =>
        {
            var now = NTPManager.Instance.time;
            var asker = SamplePlayer.Others[2];
            var armour = Hub.equipmentDataRoot.dataList.First(static kind => kind.config.type == Equipment.Armor);
            // Must stand before addMsgs, whose rebuilding of the lists picks the request up. Its
            // time equals that of the fourth line, so it is listed right after it.
            Hub.clanData.donateModels[1] = new ClanDonateModel
            {
                DonateId = 1, UserId = asker.Key, Name = asker.Name, Role = UserClanRole.Normal, EquipmentId = armour.id,
                Count = 2, Time = now + 3, EndTime = now + IC.OneDay,
            };
            // The index gives ids from 1 and times from now on, so the lines keep the order of
            // Talk.
            Chat.addMsgs([.. Talk.Select((line, index) => Line(line.Sender, line.Payload, index, now))]);
        });
        Step("it is opened", static () => Tap(Chat.sendBtn));
    }

    private static ClanChatNode Chat => ((ClanSceneWindow)UIRoot.Instance.TopWindow!).viewNode.chatNode;

    /// <summary>
    /// The payload is a list of JSON members without braces, set behind the sender's own. The
    /// player's lines carry his account's id, by which the rows know them as his. His avatar is 1;
    /// the others get place + 2.
    /// </summary>
    private static ChatLineModel Line(int? place, string payload, int index, int now)
    {
        var sender = place is { } other ? SamplePlayer.Others[other] : SamplePlayer.Mid;
        return new ChatLineModel
        {
            Id = index + 1,
            Time = now + index,
            Sender = place == null ? Hub.accountData?.userId ?? sender.Key : sender.Key,
            Text = $$"""{"n":"{{sender.Name}}","aId":{{place + 2 ?? 1}},"rId":{{(place == 0 ? 3 : 2)}},{{payload}}}""",
        };
    }
}
