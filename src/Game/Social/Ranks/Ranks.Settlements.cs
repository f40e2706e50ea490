using Messages;

namespace Game.State;

partial class EducationData
{
    /// <summary>The reward of a finished period: requested, offered until the player claims it, then acknowledged.</summary>
    private sealed partial class Ranks
    {
        /// <summary>Call it in the frame in which the reward is given, so that both are saved together.</summary>
        public void rankGetRewardAck(RankData rankData)
        {
            rankData.prev.status = RankSelfDataStatus.NeedAckReward;
            rankData.prevRewardPeriod = Math.Min(rankData.prev.period, rankData.curr.period - 1); // it may be another server's
            Save();
            AcknowledgeRanks();
        }

        private void TakeRankSettlements(IDictionary<int, RankGetRewardModel> models)
        {
            foreach (var (board, model) in ByBoard(models))
            {
                if (board.reloadByGetRewardModel(model))
                    hub.rankGetRewardSuccAction?.Invoke(board);
            }

            Save();
        }

        /// <summary>A title from the board is valid until the running period ends.</summary>
        public int getRankTitleRemainTime() => Math.Max(0, rankData.curr.deadline - NTPManager.Instance.time);

        private void StartRankSettlements()
        {
            var http = HttpUtils.Instance;
            hub.OnAnswer(http?.rankGetRewardRequest, request => TakeRankSettlements(request.answer.Datas));
            hub.OnAnswer(http?.rankGetRewardAckRequest, RankGetRewardAckRequest_RequestSuccEvent);
            hub.Scope.Listen(hub.mainNode, it => it.startMainBattleEndEvent += onStartBattleGameOverByRank);

            AcknowledgeRanks();
        }

        /// <summary>Tells the server which rewards he has got, until it has confirmed that.</summary>
        private void AcknowledgeRanks()
        {
            if (BoardsAt(RankSelfDataStatus.NeedAckReward) is [_, ..] paid)
                hub.CallOnceUploaded(() => HttpUtils.Instance?.rankGetRewardAckRequest.request(
                    paid.ToDictionary(static board => board.config.type, static board => board.prev.period)));
        }

        private List<RankData> BoardsAt(RankSelfDataStatus status) => Data.dataList.FindAll(board => board.prev.status == status);

        private void AskForRankSettlement()
        {
            BoardsAt(RankSelfDataStatus.NeedGetReward).FirstOrDefault()?.prev.status = RankSelfDataStatus.PrepareClaimReward;
            var isScoreOut = HttpUtils.Instance?.rankSetRequest.status == HttpStatus.Send; // the period's last one counts: the next update asks
            if (!isScoreOut && BoardsAt(RankSelfDataStatus.PrepareClaimReward).Count > 0)
                SendUnlessOut(HttpUtils.Instance?.rankGetRewardRequest);
        }

        private void onStartBattleGameOverByRank()
        {
            foreach (var board in BoardsAt(RankSelfDataStatus.NeedClaimReward))
                hub.rankGetRewardSuccAction?.Invoke(board);
        }

        private void RankGetRewardAckRequest_RequestSuccEvent(RankGetRewardAckHttpRequest request)
        {
            foreach (var (board, _) in ByBoard(request.answer.Datas))
                board.clearGetRewardModel();
            AskForRankSettlement();
            Save();
        }
    }
}
