using Messages;

namespace Game.State;

/// <summary>The score boards of events, which count spent tickets.</summary>
partial class EducationData
{
    public const string ScoreRankBoardKeyYLXX = "ylxx";

    private bool hasAskedToUpload;

    public event Action<ScoreRankData>? scoreRankGetSuccAction;

    /// <summary>Gets null for an unknown key.</summary>
    public event Action<ScoreRankData?>? scoreRankGetFailAction;

    public ScoreRankDataRoot scoreRankDataRoot => ScoreRankDataHandler.Instance.dataRoot;

    private EventBoardSync<string, ScoreRankConfig, ScoreRankData> ScoreBoards => field ??= new()
    {
        Boards = () => scoreRankDataRoot.dataList.Where(static board => !string.IsNullOrEmpty(board.boardKey)),
        KeyOf = static board => board.boardKey!,
        IsOpen = IsBoardOpen,
        Save = saveScoreRank,
        Tell = board => scoreRankGetSuccAction?.Invoke(board),
        Pay = handleScoreRankGetRewardSucc,
        SendScores = static scores => HttpUtils.Instance?.scoreRankSetRequest.request(scores),
        AskForStandings = static keys => HttpUtils.Instance?.scoreRankGetRequest.request(keys),
        AskForRewards = static keys => HttpUtils.Instance?.scoreRankGetRewardRequest.request(keys),
        SendPaid = boards => CallOnceUploaded(() => HttpUtils.Instance?.scoreRankGetRewardAckRequest.request(
            boards.ToDictionary(static board => board.boardKey!, static board => board.prev.period))),
    };

    public void saveScoreRank() => addCacheData("scoreRank");

    public ScoreRankData? getScoreRankDataByKey(string? key) =>
        string.IsNullOrEmpty(key) ? null : ScoreRankDataHandler.Instance.dataRoot?.dataList.Find(board => board.boardKey == key);

    public void scoreRankGet(ScoreRankData board) => HttpUtils.Instance?.scoreRankGetRequest.request([board.boardKey!]);

    /// <param name="force">Also sends a score that is not above his best.</param>
    public void scoreRankSet(ScoreRankData? board, double count, List<RankEquipmentQuery>? es, string text, bool force = false)
    {
        if (board is { boardKey: not (null or "") })
            ScoreBoards.Set(board, count, es, text, force);
    }

    public void scoreRankGetSuccByRequest(IDictionary<string, ScoreRankGetModel> models) =>
        ScoreBoards.TakeStandings(Each(models, EventStandings.Of));

    private void handleScoreRankGetRewardSucc(ScoreRankData board)
    {
        MailBoardReward(
            board, LocalizedUtils.Format("由于你在排行榜中获得了第{0}名，特此发放奖励！", board.prev.no));
        ScoreBoards.Acknowledge(board);
    }

    private void startScoreRank()
    {
        if (ScoreRankDataHandler.Instance.dataRoot == null)
            return; // the module is not listed

        var http = HttpUtils.Instance;
        OnAnswer(http?.scoreRankGetRequest, request => scoreRankGetSuccByRequest(request.answer.Datas));
        OnAnswer(http?.scoreRankSetRequest, request =>
        {
            hasAskedToUpload = false;
            ScoreBoards.TakeUploads(Each(request.answer.Datas, EventStandings.Of));
        });
        OnAnswer(http?.scoreRankGetRewardRequest, request => ScoreBoards.TakeRewards(Each(request.answer.Datas, EventSettlement.Of)));
        OnAnswer(http?.scoreRankGetRewardAckRequest, request => ScoreBoards.TakeAcknowledged(request.answer.Datas));
        OnFailure(http?.scoreRankSetRequest, _ =>
        {
            // Each spent ticket sends a score, so he is only asked once until an upload succeeds again.
            if (!hasAskedToUpload)
                OfferToUploadAgain(ScoreBoards.SetAll);
            hasAskedToUpload = true;
        });
        OnFailure(http?.scoreRankGetRequest, request =>
        {
            // A listener may repeat the request, which refills its list.
            foreach (var key in request.body.Keys.ToArray())
                scoreRankGetFailAction?.Invoke(getScoreRankDataByKey(key));
        });
        OnFailure(http?.scoreRankGetRewardRequest, request =>
        {
            if (request.responseParam.status == ScoreRankHttp.NotSettled)
                ScoreBoards.PutBack(request.body.Keys);
        });

        AskAtStart(AllGet.GetScoreRank, all => scoreRankGetSuccByRequest(all.ScoreRankDatas));
        allGetQuery.ScoreRankKeys.Add(ScoreBoards.Unsettled);
        ScoreBoards.Start(this, Scope, ScoreBoards.SetAll);
    }

    private void updateScoreRank()
    {
        if (ScoreRankDataHandler.Instance.dataRoot != null)
            ScoreBoards.Update();
    }
}
