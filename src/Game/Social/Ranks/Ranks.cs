using Messages;

namespace Game.State;

partial class EducationData
{
    /// <summary>Uploads the player's scores to the main boards, requests their standings and follows their periods.</summary>
    private sealed partial class Ranks(EducationData hub)
    {
        private const float RankRefreshSeconds = 10;

        private float _currentRankDelay;

        private RankDataRoot Data => RankDataHandler.Instance.dataRoot;

        /// <summary>The arena's board.</summary>
        public RankData rankData => Data.getData(RankType.PvpTrial)!;

        /// <summary>Whether no standings have arrived since the start.</summary>
        public bool needRankGetByNext { get; private set; }

        private void Save() => hub.addCacheData("rank");

        /// <param name="force">Also sends a score below his best. The server keeps the better one.</param>
        public void rankSet(RankData rankData, double count, List<RankEquipmentQuery>? es, string text, bool force = false)
        {
            var entry = rankData.curr;
            if (count < entry.count && !force)
                return;

            (entry.count, entry.text, entry.status) = (count, text, RankSelfDataStatus.Upload);
            entry.addEquipment(es);
            Save();
            UploadScores([rankData]);
        }

        /// <summary>Sends all scores that the server has not confirmed, including an arena score that never reached the board.</summary>
        private void rankSetRequestAll()
        {
            if (rankData.curr is { status: RankSelfDataStatus.None } entry && hub.pvpTrialDataRoot is { } arena
                && arena.pvpScore > entry.count)
                (entry.count, entry.status) = (arena.pvpScore, RankSelfDataStatus.Upload);
            UploadScores(Data.dataList.FindAll(static board => board.curr.status != RankSelfDataStatus.None));
        }

        public void rankGetSuccByRequest(IDictionary<int, RankGetModel> models)
        {
            TakeStandings(models);
            needRankGetByNext = false;
            AskForRankSettlement();
        }

        private void rankGetRuleSuccByRequest(IDictionary<int, RankGetRuleModel> models)
        {
            foreach (var (board, model) in ByBoard(models))
            {
                board.reloadByGetRuleModel(model);
                hub.rankGetRuleSuccAction?.Invoke(board);
            }
        }

        private static void UploadScores(List<RankData> boards)
        {
            var queries = boards.ToDictionary(static board => board.config.type, static board => board.curr.ToQuery());
            if (queries.Count > 0)
                HttpUtils.Instance?.rankSetRequest.request(queries);
        }

        public void Start()
        {
            if (RankDataHandler.Instance.dataRoot?.getData(RankType.PvpTrial) == null)
                return; // no board is configured

            needRankGetByNext = true;
            var http = HttpUtils.Instance;
            hub.OnAnswer(http?.rankGetRequest, request => rankGetSuccByRequest(request.answer.Datas));
            hub.OnAnswer(http?.rankSetRequest, RankSetRequest_RequestSuccEvent);
            hub.Scope.Listen(http?.rankGetRequest, it => it.requestFailEvent += _ => RankGetRequest_RequestFailEvent(it));
            hub.Scope.Listen(http?.rankSetRequest, it => it.requestFailEvent += RankSetRequest_RequestFailEvent);
            rankSetRequestAll();

            hub.AskAtStart(AllGet.GetRank, all => rankGetSuccByRequest(all.RankDatas));
            hub.allGetQuery.RankTypes.Add(Data.dataList.Select(static board => board.config.type));
            hub.AskAtStart(AllGet.GetRankRule, all => rankGetRuleSuccByRequest(all.RankRuleDatas));
            StartRankSettlements();
            rankData.isUnlock = true;
            hub.DropArenaRecordsOfEndedPeriod();
        }

        public void Update()
        {
            _currentRankDelay += Time.UnscaledDelta;
            if (_currentRankDelay < RankRefreshSeconds)
                return;

            _currentRankDelay = 0;
            if (RankDataHandler.Instance.dataRoot is not { dataList: var boards })
                return;

            AcknowledgeRanks();
            AskForRankSettlement(); // again, if the answer was lost
            var now = NTPManager.Instance.time;
            if (needRankGetByNext || boards.Exists(board => board.curr.deadline >= 0 && now > board.curr.deadline))
                HttpUtils.Instance?.rankGetRequest.request(boards.Select(static board => board.config.type));
        }

        /// <summary>The entries of an answer, without those for unknown boards.</summary>
        private List<(RankData Board, T Value)> ByBoard<T>(IDictionary<int, T> byType) =>
            [.. from entry in byType let board = Data.OfType(entry.Key) where board != null select (board, entry.Value)];

        private void TakeStandings(IDictionary<int, RankGetModel> models)
        {
            foreach (var (board, model) in ByBoard(models))
            {
                var period = board.curr.period;
                board.reloadByModel(model, rankRefresh);

                // Saved in the same frame as the lowered tier: if the next start found the old period again, it would lower the tier once more.
                if (board.curr.period != period)
                    Save();
                if (board.curr is { status: RankSelfDataStatus.None } entry && model.Rank is { } own && entry.count > (own.Data?.Count ?? 0))
                {
                    entry.status = RankSelfDataStatus.Upload; // another server has the same period, and doesn't know him yet
                    UploadScores([board]);
                }

                hub.rankGetSuccAction?.Invoke(board);
            }
        }

        private void rankRefresh(RankData data)
        {
            if (data.curr.status == RankSelfDataStatus.Upload)
                UploadScores([data]); // the call got lost as the period ended: the server still takes it
            var ended = hub.pttDataRoot.getData(data.curr.pttId) ?? hub.pttDataRoot.getData(PTTDataRoot.FallbackId);
            if (data.config.type == RankType.PvpTrial && ended?.trialObj?.dataRoot is TrialDataRoot arena)
                hub.clearPvp(arena);
            hub.rankRefreshAction?.Invoke(data);
        }

        private void RankGetRequest_RequestFailEvent(RankGetHttpRequest request)
        {
            // A listener may repeat the request, which refills its list.
            foreach (var type in request.body.Types_.ToArray())
                hub.rankGetFailAction?.Invoke(type);
        }

        private void RankSetRequest_RequestSuccEvent(RankSetHttpRequest request)
        {
            foreach (var (board, sent) in ByBoard(request.body.Datas))
            {
                if (sent.Count >= board.curr.count) // else a better score was sent since, whose answer is still to come
                    board.curr.status = RankSelfDataStatus.None;
            }

            Save();
            TakeStandings(request.answer.Datas);
        }

        private void RankSetRequest_RequestFailEvent(HttpRequest request)
        {
            if (request.responseParam.status is RankHttp.ScoreRefused or RankHttp.Blocked)
                return;

            OfferToUploadAgain(rankSetRequestAll);
        }
    }
}
