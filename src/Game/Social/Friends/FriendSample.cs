using System.Collections;
using Messages;
using static Game.Samples.SampleCalls;

namespace Game.Social;

/// <summary>Makes all sample players on a server friends, and lets one of them send the player a sticker.</summary>
public sealed class FriendSample : SampleShare
{
    private static readonly Dictionary<SamplePlayer, (int Number, SampleSession Session)> Earlier = [];

    private static HttpUtils Http => HttpUtils.Instance!;

    protected override SampleTurn Turn => SampleTurn.Last;

    /// <summary>For previews and tests without a server: the others as friends, a request, a gift and a log of visits.</summary>
    public static FriendAllModel Pretend(EducationData hub)
    {
        var now = NTPManager.Instance.time;
        var friends = SamplePlayer.Others.Select((other, place) => new FriendModel
        {
            UserId = other.Key,
            UserName = other.Name,
            UserAvatarId = place + 2,
            Infos = { ["lpt"] = $"{now - place * 5000}", ["houseLevel"] = $"{other.Stage / 4}", ["stickerOwnCount"] = "31" },
        }).ToList();
        return new FriendAllModel
        {
            List = { friends },
            ReplyAdd =
            {
                new FriendAddModel { UserId = "new", UserName = SamplePlayer.New.Name, UserAvatarId = 7, Timestamp = now },
            },
            ReplyMsg =
            {
                From(0, 1, FriendMsg.GiveSticker, $$"""{"sid":{{Giftable(hub)}},"cnt":1}"""),
                From(1, 2, FriendMsg.Rob, """{"otherCnt":1250}"""),
                From(2, 5, FriendMsg.Ruin, """{"partId":1,"succ":true}"""),
                From(0, 50, FriendMsg.Ruin, """{"partId":2,"succ":false}"""),
            },
        };

        FriendMsgModel From(int friend, int hoursAgo, int type, string content) => new()
        {
            UserId = friends[friend].UserId,
            UserName = friends[friend].UserName,
            UserAvatarId = friends[friend].UserAvatarId,
            MsgId = hoursAgo,
            Timestamp = now - hoursAgo * IC.OneHour,
            Status = type == FriendMsg.GiveSticker ? FriendApplyMsgStatus.None : FriendApplyMsgStatus.Succ,
            MsgType = type,
            MsgContent = content,
        };
    }

    /// <summary>Adds nothing, since friendships are stored on the server.</summary>
    public override void Grow(SamplePlayer player, EducationData hub) { }

    public override IEnumerator GoOnline(SamplePlayer player, EducationData hub)
    {
        var own = SampleSession.Current;
        foreach (var (other, (number, session)) in Earlier.ToList())
        {
            // He may have played on another server, in an earlier test.
            yield return Send(Http.friendGetUserRequest, call => call.request(number));
            if (Http.friendGetUserRequest.answer.Data?.UserId != session.Id)
                continue;

            yield return SendAs(session, new FriendApplyAddHttpRequest(), call => call.request(own.Id));
            yield return Send(Http.friendApplyAddRequest, call => call.request(session.Id));
            if (other == SamplePlayer.Others[0] && !SamplePlayer.Others.Contains(player))
            {
                var gift = new Dictionary<string, object?> { ["sid"] = Giftable(hub), ["cnt"] = 1 };
                yield return SendAs(
                    session, new FriendApplyMsgHttpRequest(), call => call.request(own.Id, FriendMsg.GiveSticker, gift));
            }
        }

        if (SamplePlayer.Others.Contains(player))
            Earlier[player] = (hub.accountData!.orderId, own);
    }

    private static int Giftable(EducationData hub) =>
        hub.stickerDataRoot!.curStickerSetList[0].stickerDataList.First(static sticker => !sticker.config.isGold).id;
}
