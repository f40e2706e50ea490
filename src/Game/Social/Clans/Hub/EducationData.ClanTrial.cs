namespace Game.State;

/// <summary>
/// The clan's boss, and the reward of a finished week: requested, offered until the player claims it, then acknowledged.
/// </summary>
partial class EducationData
{
    /// <summary>Raised when a reward can be claimed.</summary>
    public event Action<ClanData>? clanTrialGetRewardSuccAction;

    /// <summary>The reward of each fight at the player's stage, whatever the result.</summary>
    public SimpleRewardListConfig ClanTrialJoinReward =>
        clanData.trial.config.getClanTrialJoinRewardConfigByStage(chapterData?.maxStage ?? 0)?.reward.deepCopy() ?? [];

    public void addClanTrialCount(int cnt = 1)
    {
        if (!clanData.hasClan)
            return;

        clanData.trial.addCount(cnt);
        saveClan();
    }

    /// <summary>
    /// Reports a fight, which also unlocks the boss for the others. It is saved, and repeated with each record of the clan until the server
    /// answers.
    /// </summary>
    public void ReportClanTurn(ClanTurn turn)
    {
        clanData.trial.Unreported = turn;
        saveClan();
        SendClanTurn();
    }

    /// <summary>Call it in the frame in which the reward is given, so that both are saved together.</summary>
    public void clanTrialGetRewardAck(ClanData clan)
    {
        (clan.curr.status, clan.prevRewardPeriod) = (ClanTrialSelfDataStatus.NeedAckReward, clan.curr.period);
        saveClan();
        SaveToDisk();
        AdvanceClanSettlement();
    }

    private void startClanTrial()
    {
        clanData.trialDataRoot = Trial25DataHandler.Instance.dataRoot;
        Scope.Listen(mainNode, it => it.startMainBattleEndEvent += onStartBattleGameOverByClanTrial);

        var http = HttpUtils.Instance;
        OnAnswer(http?.clanStartTrialRequest, request => TakeClan(request.answer.Data));
        OnAnswer(http?.clanStopTrialRequest, request =>
        {
            ForgetClanTurn();
            TakeClan(request.answer.Data);
        });
        OnFailure(http?.clanStopTrialRequest, request =>
        {
            if (request.responseParam is { isUnknown: false, NeedsLogin: false })
                ForgetClanTurn();
        });
        OnAnswer(http?.clanTrialGetRewardRequest, request =>
        {
            if (clanData.curr.status == ClanTrialSelfDataStatus.PrepareClaimReward
                && clanData.reloadByGetRewardModel(request.answer.Data))
                clanTrialGetRewardSuccAction?.Invoke(clanData);
            saveClan();
        });
        OnFailure(http?.clanTrialGetRewardRequest, _ =>
        {
            if (clanData.curr.status == ClanTrialSelfDataStatus.PrepareClaimReward)
                clanData.curr.status = ClanTrialSelfDataStatus.NeedGetReward;
        });
        OnAnswer(http?.clanTrialGetRewardAckRequest, _ => EndClanSettlement());
        OnFailure(http?.clanTrialGetRewardAckRequest, request =>
        {
            // The server has already received it, and only its answer was lost.
            if (request.responseParam.status == ClanErrorCode.ClanTrialGetRewardAckFail)
                EndClanSettlement();
        });
    }

    /// <summary>Repeating it is harmless: the first report has ended the lock, without which the server accepts none.</summary>
    private void SendClanTurn()
    {
        if (clanData.trial.Unreported is { } turn && HttpUtils.Instance?.clanStopTrialRequest is { status: not HttpStatus.Send } call)
            call.request(turn.Score, turn.HpRate, turn.Period);
    }

    private void ForgetClanTurn()
    {
        clanData.trial.Unreported = null;
        saveClan();
    }

    /// <summary>Sends the next call for the reward. Each record of the clan calls it again.</summary>
    private void AdvanceClanSettlement()
    {
        var (week, http) = (clanData.curr, HttpUtils.Instance);
        if (week.status is ClanTrialSelfDataStatus.NeedGetReward or ClanTrialSelfDataStatus.PrepareClaimReward)
        {
            week.status = ClanTrialSelfDataStatus.PrepareClaimReward;
            SendUnlessOut(http?.clanTrialGetRewardRequest);
        }
        else if (week.status == ClanTrialSelfDataStatus.NeedAckReward
            && http?.clanTrialGetRewardAckRequest.status != HttpStatus.Send)
        {
            http?.clanTrialGetRewardAckRequest.request(week.period);
        }
    }

    private void EndClanSettlement()
    {
        if (clanData.curr.status != ClanTrialSelfDataStatus.NeedAckReward)
            return;

        clanData.clearGetRewardModel();
        saveClan();
        AdvanceClanSettlement();
    }

    private void onStartBattleGameOverByClanTrial()
    {
        if (clanData.hasClan && clanData.curr.status == ClanTrialSelfDataStatus.NeedClaimReward)
            clanTrialGetRewardSuccAction?.Invoke(clanData);
    }
}
