/*
 * Keeps the boards of the trial events in step with the server through one EventBoardSync,
 * TrialBoards, which is built on first use. startTrialHDRank routes the answers for standings,
 * uploads, rewards and acknowledgements into it, and turns a failed standings request into
 * trialHDRankGetFailAction. Scores enter through trialHDRankSet or, when they still wait for the
 * server, trialHDRankSetRequestAll. Rewards end in PayTrialHDRank. Start and update do nothing
 * when the board module has no data root.
 */
using Messages;

namespace Game.State;

/// <summary>The boards of the trial events, by the best score in each one's trial.</summary>
partial class EducationData
{
    public event Action<TrialHDRankData>? trialHDRankGetSuccAction;

    /// <summary>Carries null for an event that has no board.</summary>
    public event Action<TrialHDRankData?>? trialHDRankGetFailAction;

    public TrialHDRankDataRoot trialHDRankDataRoot => TrialHDRankDataHandler.Instance.dataRoot;

    /// <summary>
    /// The callbacks look up the boards and HttpUtils.Instance at each call, not when the object is
    /// built. Without an HttpUtils instance nothing is sent.
    /// </summary>
    private EventBoardSync<int, TrialHDRankConfig, TrialHDRankData> TrialBoards => field ??= new()
    {
        Boards = () => trialHDRankDataRoot.dataList,
        KeyOf = static board => board.id,
        IsOpen = IsBoardOpen,
        Save = saveTrialHDRank,
        Tell = board => trialHDRankGetSuccAction?.Invoke(board),
        Pay = PayTrialHDRank,
        SendScores = static scores => HttpUtils.Instance?.trialHDRankSetRequest.request(scores),
        AskForStandings = static ids => HttpUtils.Instance?.trialHDRankGetRequest.request(ids),
        AskForRewards = static _ => HttpUtils.Instance?.trialHDRankGetRewardRequest.request(),
        SendPaid = boards => CallOnceUploaded(() => HttpUtils.Instance?.trialHDRankGetRewardAckRequest.request(
            boards.ToDictionary(static board => board.id, static board => board.prev.no),
            boards.ToDictionary(static board => board.id, static board => board.prev.period))),
    };

    /// <summary>
    /// A board shares the id of its event. The result is null without an event and also when the
    /// board module has no data root.
    /// </summary>
    public TrialHDRankData? BoardOf(TrialHDData? trial) =>
        trial == null ? null : TrialHDRankDataHandler.Instance.dataRoot?.getData(trial.id);

    public void saveTrialHDRank() => addCacheData("trialHDRank");

    public void trialHDRankGet(TrialHDRankData board) => HttpUtils.Instance?.trialHDRankGetRequest.request([board.id]);

    /// <param name="force">Whether to send even a score that is not above the player's best.</param>
    public void trialHDRankSet(TrialHDRankData board, double count, List<RankEquipmentQuery>? es, string text, bool force = false) =>
        TrialBoards.Set(board, count, es, text, force);

    /// <summary>
    /// Sends the scores that the server has not accepted yet, including a best score that never reached the board.
    /// </summary>
    public void trialHDRankSetRequestAll()
    {
        foreach (var trial in trialHDDataRoot?.dataList ?? [])
        {
            // A best of 500 over an entry of 300 with status None turns the entry into 500 with
            // status Upload, ready for SetAll below. An entry with another status is left as it
            // is, and a missing best score fails the comparison.
            if (BoardOf(trial)?.curr is { status: RankSelfDataStatus.None } entry && trial.trialData?.hdTrialScore is var best
                && best > entry.count)
                (entry.count, entry.status) = (best.Value, RankSelfDataStatus.Upload);
        }

        TrialBoards.SetAll();
    }

    public void trialHDRankGetSuccByRequest(IDictionary<int, TrialHDRankGetModel> models) =>
        TrialBoards.TakeStandings(Each(models, EventStandings.Of));

    /// <summary>
    /// Reads prev, not curr: the place named in the mail and the no and period that SendPaid
    /// reports belong to the same entry. The mail comes before Acknowledge, so that the server is
    /// not told of a payment before it is made.
    /// </summary>
    private void PayTrialHDRank(TrialHDRankData board)
    {
        MailBoardReward(board, LocalizedUtils.Format(
            "由于你在{0}排行榜中获得了第{1}名，特此发放限定称号！", NameOfBoard(board.config), board.prev.no));
        TrialBoards.Acknowledge(board);
    }

    private void startTrialHDRank()
    {
        if (TrialHDRankDataHandler.Instance.dataRoot == null)
            return; // the module is not listed

        var http = HttpUtils.Instance;
        OnAnswer(http?.trialHDRankGetRequest, request => trialHDRankGetSuccByRequest(request.answer.Datas));
        OnAnswer(http?.trialHDRankSetRequest, request => TrialBoards.TakeUploads(Each(request.answer.Datas, EventStandings.Of)));
        OnAnswer(http?.trialHDRankGetRewardRequest, request => TrialBoards.TakeRewards(Each(request.answer.Datas, EventSettlement.Of)));
        OnAnswer(http?.trialHDRankGetRewardAckRequest, request => TrialBoards.TakeAcknowledged(request.answer.Datas));
        // The new attempt goes through all events again, not just those in the failed request.
        OnFailure(http?.trialHDRankSetRequest, _ => OfferToUploadAgain(trialHDRankSetRequestAll));
        OnFailure(http?.trialHDRankGetRequest, request =>
        {
            // A listener may send the request again, which refills its list.
            foreach (var id in request.body.Types_.ToArray())
                trialHDRankGetFailAction?.Invoke(trialHDRankDataRoot.getData(id));
        });

        AskAtStart(AllGet.GetTrialHDRank, all => trialHDRankGetSuccByRequest(all.TrialHDRankDatas));
        // Puts the unsettled boards into the shared start query, whose answer is taken in by the
        // handler registered above, just like a separate request for standings.
        allGetQuery.TrialHDRankTypes.Add(TrialBoards.Unsettled);
        TrialBoards.Start(this, Scope, trialHDRankSetRequestAll);
    }

    /// <summary>
    /// Without this check the Boards callback could read dataList from a null root.
    /// </summary>
    private void updateTrialHDRank()
    {
        if (TrialHDRankDataHandler.Instance.dataRoot != null)
            TrialBoards.Update();
    }
}
