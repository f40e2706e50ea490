using Messages;

namespace Game.State;

/// <summary>The player's friends: server answers, sticker gifts, tasks, and targets for the tour.</summary>
public partial class EducationData
{
    private const int FirstFakeNumber = 9999;
    private const int FakeNumbers = 999;

    /// <summary>Seconds after the registration in which a player who follows a link counts as invited by it.</summary>
    private const int NewcomerTime = 300;

    // Seconds between two looks for news of the friends.
    private const float FriendGetWatched = 5, FriendGetDelay = 120;

    private readonly HashSet<int> takenGifts = [];

    private float _currentFriendGetDelay;
    private int friendWatchers;

    /// <summary>Whether another answer has brought the friends since the last request was sent, so that its answer may be older.</summary>
    private bool isFriendGetOvertaken;

    public event Action<FriendData>? friendGetSuccAction, friendGetFailAction;

    public FriendData friendData => FriendDataHandler.Instance.dataRoot;

    public void saveFriend() => addCacheData("friend");

    public void friendGet() => SendUnlessOut(HttpUtils.Instance?.friendGetRequest);

    /// <summary>For a page that shows the friends: their news is requested every few seconds until the scope ends.</summary>
    public void WatchFriends(Scope page)
    {
        friendWatchers++;
        page.Defer(() => friendWatchers--);
    }

    /// <summary>The sticker comes with the server's answer.</summary>
    public void AcceptGift(int msgId)
    {
        friendData.AcceptedGifts.Add(msgId);
        saveFriend();
        HttpUtils.Instance?.friendReplyMsgRequest.request(msgId, true);
    }

    /// <summary>An answer without a model is ignored, as is one in a test without friend tables.</summary>
    public void updateFriendModel(FriendAllModel? model)
    {
        if (model == null || friendData == null)
            return;

        (friendData.model, isFriendGetOvertaken) = (model, true);
        statYQHY(new TaskParameters(model.InviteCountByDeeplink));
        AnswerVisits(model);
        friendGetSuccAction?.Invoke(friendData);
    }

    public void statYQHY(TaskParameters ps) => statTaskParameters(ps, TaskType.YQHY);

    public void claimFriendTask(FriendTaskData task)
    {
        if (!task.claim())
            return;

        claimReward(task.config.reward, RewardChannel.Friend);
        saveFriend();
    }

    public void addFriendGiveCount()
    {
        friendData.addGiveCount();
        saveFriend();
    }

    public FriendModel? getFriendByUserId(string userId) => friendData.Friends.FirstOrDefault(friend => friend.UserId == userId);

    public FriendModel? getRandomFriend() => friendData.model?.List is { Count: > 0 } friends ? friends.getRandomOne() : null;

    /// <summary>An invented player to raid, for a player without friends.</summary>
    public FriendModel getFakeFriend() => new()
    {
        UserAvatarId = 1,
        UserName = LocalizedUtils.Format("江湖小虾米{0}", FirstFakeNumber + IntConvert.toCCRandomIndex(FakeNumbers)),
    };

    private void startFriend()
    {
        var http = HttpUtils.Instance;
        AskAtStart(AllGet.GetFriend, all => updateFriendModel(all.FriendAllModel));
        Scope.Listen(http?.friendGetRequest, it => it.packDataEvent += _ => isFriendGetOvertaken = false);
        OnAnswer(http?.friendGetRequest, request =>
        {
            if (!isFriendGetOvertaken)
                updateFriendModel(request.answer.Data);
            AcceptGiftsAgain();
        });
        OnAnswer(http?.friendApplyAddRequest, request => updateFriendModel(request.answer.Data));
        OnAnswer(http?.friendReplyAddRequest, request => updateFriendModel(request.answer.Data));
        OnAnswer(http?.friendRemoveRequest, request => updateFriendModel(request.answer.Data));
        OnAnswer(http?.friendAddRequest, OnLinkFollowed);
        OnAnswer(http?.friendApplyMsgRequest, request => OnFriendMsgSent(request.body));
        OnAnswer(http?.friendReplyMsgRequest, request =>
        {
            ForgetAcceptance(request);
            OnGiftAccepted(request.answer);
        });
        OnFailure(http?.friendReplyMsgRequest, request =>
        {
            if (!request.responseParam.isUnknown)
                ForgetAcceptance(request);
        });
        OnFailure(http?.friendGetRequest, _ => friendGetFailAction?.Invoke(friendData));
        OnFailure(http?.friendApplyAddRequest, _ => friendGetFailAction?.Invoke(friendData));
        Scope.Listen(this, it => it.statAction += statFriend);
    }

    private void updateFriend(float dt)
    {
        _currentFriendGetDelay += dt;
        if (_currentFriendGetDelay < (friendWatchers > 0 ? FriendGetWatched : FriendGetDelay))
            return;

        _currentFriendGetDelay = 0;
        friendGet();
    }

    private void statFriend(TaskParameters ps)
    {
        var hasCounted = false;
        foreach (var task in friendData?.taskList ?? [])
            hasCounted |= task.statCount(ps) != Events.CalResult.None;
        if (hasCounted)
            saveFriend();
    }

    private void OnFriendMsgSent(FriendApplyMsgReq message)
    {
        if (message.MsgType != FriendMsg.GiveSticker)
            return;

        var gift = FriendEntries.ReadContent(message.MsgContent);
        removeSticker(gift.intValue("sid"), gift.intValue("cnt"));
        addFriendGiveCount();
    }

    /// <summary>Repeats acceptances that got no answer, also before the last start. One that still runs may yet be answered.</summary>
    private void AcceptGiftsAgain()
    {
        if (friendData == null || HttpUtils.Instance?.friendReplyMsgRequest is not { status: not HttpStatus.Send } accept)
            return;

        foreach (var gift in friendData.AcceptedGifts.ToArray())
            accept.request(gift, true);
    }

    private void ForgetAcceptance(FriendReplyMsgHttpRequest request)
    {
        friendData.AcceptedGifts.Remove(request.body.Data.MsgId);
        saveFriend();
    }

    private void OnGiftAccepted(FriendReplyMsgResp answer)
    {
        updateFriendModel(answer.Data);
        if (answer.Msg is not { MsgType: FriendMsg.GiveSticker } message || !takenGifts.Add(message.MsgId))
            return;

        var gift = FriendEntries.ReadContent(message.MsgContent);
        addSticker(gift.intValue("sid"), gift.intValue("cnt"));
    }

    private void OnLinkFollowed(FriendAddHttpRequest request)
    {
        updateFriendModel(request.answer.Data);
        var (inviter, own) = (request.body.UserId, accountData?.userId);
        if (request.body.Type != "deeplink")
        {
            StatManager.gt_add_friend(inviter, own);
            return;
        }

        var picture = FriendEntries.ReadContent(request.body.Deeplink).stringValue("imageUrlId", "");
        StatManager.gt_invite_friend(inviter, own, picture, NTPManager.Instance.time - accountData?.registerTime < NewcomerTime);
    }
}
