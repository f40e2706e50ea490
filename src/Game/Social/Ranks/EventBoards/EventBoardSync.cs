using Messages;

namespace Game.Social;

/// <summary>
/// Synchronises the boards of one family with the server: uploads scores, requests standings, and follows each ended run until its reward
/// is given. The hub passes in its calls.
/// </summary>
internal sealed class EventBoardSync<TKey, TConfig, TBoard>
    where TKey : notnull
    where TConfig : EventBoardConfig
    where TBoard : EventBoardData<TConfig>
{
    private const float RefreshSeconds = 10;

    private float delay;

    /// <summary>The boards that have a key.</summary>
    public required Func<IEnumerable<TBoard>> Boards { get; init; }

    public required Func<TBoard, TKey> KeyOf { get; init; }

    /// <summary>Whether the player can take part.</summary>
    public required Func<TBoard, bool> IsOpen { get; init; }

    public required Action Save { get; init; }

    /// <summary>Called when a board has new standings.</summary>
    public required Action<TBoard> Tell { get; init; }

    /// <summary>Gives the reward in <c>prev</c>, and calls <see cref="Acknowledge"/>.</summary>
    public required Action<TBoard> Pay { get; init; }

    public required Action<Dictionary<TKey, RankSetQuery>> SendScores { get; init; }

    public required Action<List<TKey>> AskForStandings { get; init; }

    public required Action<List<TKey>> AskForRewards { get; init; }

    public required Action<List<TBoard>> SendPaid { get; init; }

    /// <summary>Whether no standings have arrived since the start.</summary>
    public bool NeedsStandings { get; private set; } = true;

    /// <summary>The boards that the combined query of the start asks for.</summary>
    public List<TKey> Unsettled => Keys(static board => board.prev.status != RankSelfDataStatus.AckComplete);

    /// <summary>Called when the hub starts: from now on, each board follows the runs of its event.</summary>
    /// <param name="sendScores">Sends the scores that the server has not confirmed: <see cref="SetAll"/>, or more than that.</param>
    public void Start(EducationData hub, Scope scope, Action sendScores)
    {
        scope.Listen(hub.mainNode, it => it.startMainBattleEndEvent += PayWaiting);
        scope.Listen(hub, it => it.allOpenGetSuccAction += () =>
        {
            FollowRuns(hub.openDataRoot); // first, since an old score must not be sent to a new run
            sendScores();
        });
        AcknowledgeAll();
    }

    /// <param name="force">Also sends a score that is not above his best. The server keeps the better one.</param>
    public void Set(TBoard board, double count, List<RankEquipmentQuery>? es, string text, bool force)
    {
        RefreshUnlock();
        var entry = board.curr;
        if (!board.isUnlock || (count <= entry.count && !force))
            return;

        (entry.count, entry.text, entry.status) = (count, text, RankSelfDataStatus.Upload);
        entry.addEquipment(es);
        Save();
        SendScores(new() { [KeyOf(board)] = entry.ToQuery() });
    }

    /// <summary>Sends all scores that the server has not confirmed.</summary>
    public void SetAll()
    {
        var waiting = Boards().Where(static board => board.curr.status != RankSelfDataStatus.None)
            .ToDictionary(KeyOf, static board => board.curr.ToQuery());
        if (waiting.Count > 0)
            SendScores(waiting);
    }

    /// <summary>Call it once a frame.</summary>
    public void Update()
    {
        delay += Time.UnscaledDelta;
        if (delay < RefreshSeconds)
            return;

        delay = 0;
        RefreshUnlock();
        AcknowledgeAll();

        // The event of an overdue board has closed, so the player can no longer take part in it. If the machine slept until the next run,
        // that has already reset the board, and only the reward is missing.
        var due = Keys(board => board.IsOverdue || board.prev.status == RankSelfDataStatus.NeedGetReward
            || (NeedsStandings && board.isUnlock && board.prev.status <= RankSelfDataStatus.NeedClaimReward));
        if (due.Count > 0)
            AskForStandings(due);
    }

    public void TakeStandings(IEnumerable<KeyValuePair<TKey, EventStandings?>> answer)
    {
        Take(answer, isSet: false);
        NeedsStandings = false;
        if (Boards().Any(static board => board.EndsUnsent))
            SetAll(); // the reward follows from it, so that is requested after the next standings
        foreach (var board in At(RankSelfDataStatus.NeedGetReward).Where(static board => !board.EndsUnsent))
            board.prev.status = RankSelfDataStatus.PrepareClaimReward;

        var waiting = Keys(static board => board.prev.status == RankSelfDataStatus.PrepareClaimReward);
        if (waiting.Count > 0)
            AskForRewards(waiting);
    }

    public void TakeUploads(IEnumerable<KeyValuePair<TKey, EventStandings?>> answer) => Take(answer, isSet: true);

    public void TakeRewards(IEnumerable<KeyValuePair<TKey, EventSettlement>> answer)
    {
        foreach (var (board, settlement) in Known(answer))
        {
            if (board.reloadByGetRewardModel(settlement))
                Pay(board);
        }

        PutBack(Boards().Select(KeyOf));
    }

    /// <summary>Call it in the frame in which the reward is given, so that both are saved together.</summary>
    public void Acknowledge(TBoard board)
    {
        board.prev.status = RankSelfDataStatus.NeedAckReward;
        Save();
        SendPaid([board]);
    }

    public void TakeAcknowledged<TAny>(IEnumerable<KeyValuePair<TKey, TAny>> answer)
    {
        foreach (var (board, _) in Known(answer))
            board.clearGetRewardModel();
        Save();
    }

    /// <summary>Called when the server has no reward for these.</summary>
    public void PutBack(IEnumerable<TKey> asked)
    {
        foreach (var board in At(RankSelfDataStatus.PrepareClaimReward).Where(board => asked.Contains(KeyOf(board))))
            board.PutBack();
        Save();
    }

    private void FollowRuns(OpenDataRoot windows)
    {
        foreach (var board in Boards())
            board.FollowRun(windows.getData(board.config.open) is { model: { } run } window ? window.AtServer(run.Period) : 0);
        Save();
    }

    /// <summary>Gives rewards that had arrived when the game ended.</summary>
    private void PayWaiting()
    {
        foreach (var board in At(RankSelfDataStatus.NeedClaimReward))
            Pay(board);
    }

    /// <summary>Repeats all acknowledgements that the server has not confirmed.</summary>
    private void AcknowledgeAll()
    {
        if (At(RankSelfDataStatus.NeedAckReward) is [_, ..] paid)
            SendPaid(paid);
    }

    private void Take(IEnumerable<KeyValuePair<TKey, EventStandings?>> answer, bool isSet)
    {
        foreach (var (board, standings) in Known(answer))
        {
            if (isSet && standings == null)
                board.curr.status = RankSelfDataStatus.None;
            board.reloadByModel(standings, isSet);
            Tell(board);
        }

        Save();
    }

    private void RefreshUnlock()
    {
        foreach (var board in Boards())
            board.isUnlock = IsOpen(board);
    }

    private List<TBoard> At(RankSelfDataStatus status) => [.. Boards().Where(board => board.prev.status == status)];

    private List<TKey> Keys(Func<TBoard, bool> which) => [.. Boards().Where(which).Select(KeyOf)];

    /// <summary>The entries of an answer, without those for unknown boards.</summary>
    private List<(TBoard, T)> Known<T>(IEnumerable<KeyValuePair<TKey, T>> answer) =>
        [.. from board in Boards() join entry in answer on KeyOf(board) equals entry.Key select (board, entry.Value)];
}
