using Messages;

namespace Game.State;

partial class EducationData
{
    /// <summary>Applies other players' raids and ruins to the player. Each is settled on arrival, and only once.</summary>
    private sealed partial class Friends
    {
        /// <summary>The largest loss by a raid, in base rewards of the tour.</summary>
        private const int MostRaidedRewards = 50;

        /// <summary>Applies a visit, and writes the result into its content. A repeated one only gets its content.</summary>
        /// <returns>Whether it was new.</returns>
        private bool tourReplyMsg(FriendMsgModel message)
        {
            if (message.MsgType is not (FriendMsg.Rob or FriendMsg.Ruin))
                return false;

            var (content, isRaid) = (FriendEntries.ReadContent(message.MsgContent), message.MsgType == FriendMsg.Rob);
            var known = Data.LossBy(message);
            var loss = known ?? (isRaid ? SufferRaid(content.intValue("hl")) : SufferRuin(message, content));
            if (isRaid)
                content["otherCnt"] = loss;
            else
                content["succ"] = loss > 0;
            message.MsgContent = JsonParse.SerializeObject(content);
            if (known != null)
                return false;

            Data.Remember(message, loss);
            Save();
            return true;
        }

        private void AnswerVisits(FriendAllModel model)
        {
            var replies = new List<FriendReplyMsgQuery>();
            foreach (var message in model.ReplyMsg)
            {
                if (message.Status != FriendApplyMsgStatus.None || message.MsgType == FriendMsg.GiveSticker)
                    continue;

                var isNew = tourReplyMsg(message);
                replies.Add(new FriendReplyMsgQuery { MsgId = message.MsgId, Reply = true, MsgContent = message.MsgContent });
                message.Status = FriendApplyMsgStatus.Succ;
                if (isNew)
                    hub.getReplyMsgAction?.Invoke(message);
            }

            if (replies.Count > 0)
                hub.SaveAndUpload(); // once it has the replies, the server no longer repeats the visits
            ShareShields();
            if (replies.Count > 0)
                HttpUtils.Instance?.friendReplyMulMsgRequest.request(replies);
        }

        /// <summary>
        /// Others look up the player's shields at the server. It gets their number, which a repeated or late call can't falsify, until it has the
        /// right one.
        /// </summary>
        public void ShareShields()
        {
            if (hub.hasInteractions && hub.allInteractGetModel.Infos.GetValueOrDefault("shield") != hub.resourceCount(Resource.Shield)
                && hub.accountData?.userId is { } userId && HttpUtils.Instance?.allInteractSetRequest is { status: not HttpStatus.Send } share)
                share.request("shield", hub.resourceCount(Resource.Shield), AllInteractCalType.Set, userId);
        }

        /// <returns>The lost silver, rounded up. A raider with a lower house takes more.</returns>
        private double SufferRaid(int raiderHouse)
        {
            var share = raiderHouse.CompareTo(hub.houseDataRoot.currentHouse) switch { < 0 => 0.35f, 0 => 0.25f, _ => 0.15f };
            var most = MostRaidedRewards * (hub.finalBaseReward?.FirstOrDefault()?.count ?? 0);
            var loss = Math.Min(share * hub.resourceCount(Resource.LGPoint), most);
            hub.costResource(Resource.LGPoint, loss);
            return Math.Ceiling(loss);
        }

        /// <returns>The lost levels.</returns>
        private int SufferRuin(FriendMsgModel message, Dictionary<string, object?> content)
        {
            if (hub.resourceCount(Resource.Shield) != 0)
            {
                hub.addResource(Resource.Shield, -1);
                return 0;
            }

            var levels = content.intValue("level");
            if (hub.houseDataRoot.currentHouseData is not { } house || !house.part.TryGetValue(content.intValue("partId"), out var part))
                return 0;

            // Set first, since an open house window shows the attacker as soon as it gets the ruin.
            if (house.unlockStatus && part.level > 0)
                (part.ruinUserInfo["nm"], part.ruinUserInfo["aid"]) = (message.UserName, message.UserAvatarId);
            return hub.addHousePartRuinLevel(house, part, levels) ? levels : 0;
        }
    }
}
