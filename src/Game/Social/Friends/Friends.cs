using Messages;

namespace Game.State;

partial class EducationData
{
    /// <summary>The player's friends: server answers, sticker gifts, tasks, and targets for the tour.</summary>
    private sealed partial class Friends(EducationData hub)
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

        public FriendData Data => FriendDataHandler.Instance.dataRoot;

        private void Save() => hub.addCacheData("friend");

        public void friendGet() => SendUnlessOut(HttpUtils.Instance?.friendGetRequest);

        /// <summary>For a page that shows the friends: their news is requested every few seconds until the scope ends.</summary>
        public void WatchFriends(Scope page)
        {
            friendWatchers++;
            page.Defer(() => friendWatchers--);
        }

        /// <summary>The sticker leaves the player when the server has it. A gift that got no answer is the same when he gives it again.</summary>
        public void GiveSticker(FriendModel friend, int sticker)
        {
            var gift = Data.GivenGifts.Find(one => (one.UserId, one.Sticker) == (friend.UserId, sticker));
            if (gift == null)
            {
                var content = new Dictionary<string, object?> { ["sid"] = sticker, ["cnt"] = 1, ["nm"] = friend.UserName };
                Data.GivenGifts.Add(gift = new StickerGift(friend.UserId, sticker, JsonParse.SerializeObject(content), CallNumber.Next()));
                Save();
                hub.SaveAndUpload(); // after a crash it must be repeated under the same number
            }

            Send(gift);
        }

        private static void Send(StickerGift gift) =>
            HttpUtils.Instance?.friendApplyMsgRequest.request(gift.UserId, FriendMsg.GiveSticker, gift.Content, gift.Sent);

        /// <summary>The sticker comes with the server's answer.</summary>
        public void AcceptGift(int msgId)
        {
            Data.AcceptedGifts.Add(msgId);
            Save();
            hub.CallOnceUploaded(() => HttpUtils.Instance?.friendReplyMsgRequest.request(msgId, true)); // the server offers it only once
        }

        /// <summary>An answer without a model is ignored, as is one in a test without friend tables.</summary>
        public void updateFriendModel(FriendAllModel? model)
        {
            if (model == null || Data == null)
                return;

            (Data.model, isFriendGetOvertaken) = (model, true);
            statYQHY(new TaskParameters(model.InviteCountByDeeplink));
            AnswerVisits(model);
            hub.friendGetSuccAction?.Invoke(Data);
        }

        public void statYQHY(TaskParameters ps) => hub.statTaskParameters(ps, TaskType.YQHY);

        public void claimFriendTask(FriendTaskData task)
        {
            if (SaveIf(task.claim(), Save))
                hub.claimReward(task.config.reward, RewardChannel.Friend);
        }

        private void addFriendGiveCount()
        {
            Data.addGiveCount();
            Save();
        }

        /// <summary>An invented player to raid, for a player without friends.</summary>
        public FriendModel getFakeFriend() => new()
        {
            UserAvatarId = 1,
            UserName = LocalizedUtils.Format("江湖小虾米{0}", FirstFakeNumber + IntConvert.toCCRandomIndex(FakeNumbers)),
        };

        public void Start()
        {
            var http = HttpUtils.Instance;
            hub.AskAtStart(AllGet.GetFriend, all => updateFriendModel(all.FriendAllModel));
            hub.Scope.Listen(http?.friendGetRequest, it => it.packDataEvent += _ => isFriendGetOvertaken = false);
            hub.OnAnswer(http?.friendGetRequest, request =>
            {
                if (!isFriendGetOvertaken)
                    updateFriendModel(request.answer.Data);
                AcceptGiftsAgain();
                if (http?.friendApplyMsgRequest is { status: not HttpStatus.Send })
                    Data.GivenGifts.ForEach(Send);
                ShareShields();
            });
            hub.OnAnswer(http?.friendApplyAddRequest, request => updateFriendModel(request.answer.Data));
            hub.OnAnswer(http?.friendReplyAddRequest, request => updateFriendModel(request.answer.Data));
            hub.OnAnswer(http?.friendRemoveRequest, request => updateFriendModel(request.answer.Data));
            hub.OnAnswer(http?.friendAddRequest, OnLinkFollowed);
            hub.OnAnswer(http?.friendApplyMsgRequest, request => OnFriendMsgSent(request.body));
            hub.OnFailure(http?.friendApplyMsgRequest, request =>
            {
                if (request.responseParam is { isUnknown: false, NeedsLogin: false })
                    EndGift(request.body);
            });
            hub.OnAnswer(http?.friendReplyMsgRequest, request =>
            {
                ForgetAcceptance(request);
                OnGiftAccepted(request.answer);
            });
            hub.OnFailure(http?.friendReplyMsgRequest, request =>
            {
                if (request.responseParam is { isUnknown: false, NeedsLogin: false })
                    ForgetAcceptance(request);
            });
            hub.OnFailure(http?.friendGetRequest, _ => hub.friendGetFailAction?.Invoke(Data));
            hub.OnFailure(http?.friendApplyAddRequest, _ => hub.friendGetFailAction?.Invoke(Data));
            hub.Scope.Listen(hub, it => it.statAction += statFriend);
        }

        public void Update(float dt)
        {
            _currentFriendGetDelay += dt;
            if (_currentFriendGetDelay < (friendWatchers > 0 ? FriendGetWatched : FriendGetDelay))
                return;

            _currentFriendGetDelay = 0;
            friendGet();
        }

        private void statFriend(TaskParameters ps) => SaveIf(Data?.taskList.Count(task => task.statCount(ps) != CalResult.None) > 0, Save);

        private void OnFriendMsgSent(FriendApplyMsgReq message)
        {
            if (!EndGift(message))
                return;

            var gift = FriendEntries.ReadContent(message.MsgContent);
            hub.removeSticker(gift.intValue("sid"), gift.intValue("cnt"));
            addFriendGiveCount();
        }

        /// <returns>False for another message, and for a gift that is already paid: it may have been answered twice.</returns>
        private bool EndGift(FriendApplyMsgReq message) =>
            SaveIf(message.MsgType == FriendMsg.GiveSticker && Data.GivenGifts.RemoveAll(gift => gift.Sent == message.Sent) > 0, Save);

        /// <summary>Repeats acceptances that got no answer, also before the last start. One that still runs may yet be answered.</summary>
        private void AcceptGiftsAgain()
        {
            if (Data is not { AcceptedGifts.Count: > 0 })
                return;

            hub.CallOnceUploaded(() =>
            {
                if (HttpUtils.Instance?.friendReplyMsgRequest is not { status: not HttpStatus.Send } accept)
                    return;

                foreach (var gift in Data.AcceptedGifts.ToArray())
                    accept.request(gift, true);
            });
        }

        private void ForgetAcceptance(FriendReplyMsgHttpRequest request)
        {
            Data.AcceptedGifts.Remove(request.body.Data.MsgId);
            Save();
        }

        private void OnGiftAccepted(FriendReplyMsgResp answer)
        {
            updateFriendModel(answer.Data);
            if (answer.Msg is not { MsgType: FriendMsg.GiveSticker } message || !takenGifts.Add(message.MsgId))
                return;

            var gift = FriendEntries.ReadContent(message.MsgContent);
            hub.addSticker(gift.intValue("sid"), gift.intValue("cnt"));
        }

        private void OnLinkFollowed(FriendAddHttpRequest request)
        {
            updateFriendModel(request.answer.Data);
            var (inviter, own) = (request.body.UserId, hub.accountData?.userId);
            if (request.body.Type != "deeplink")
            {
                StatManager.gt_add_friend(inviter, own);
                return;
            }

            var picture = FriendEntries.ReadContent(request.body.Deeplink).stringValue("imageUrlId", "");
            StatManager.gt_invite_friend(inviter, own, picture, NTPManager.Instance.time - hub.accountData?.registerTime < NewcomerTime);
        }
    }
}
