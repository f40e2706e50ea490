namespace Game.State;

/// <summary>
/// The clan's boss, and the reward of a finished week: fetched, offered until the player takes it, then acknowledged.
/// </summary>
partial class EducationData
{
    /// <summary>A reward waits to be claimed.</summary>
    public event Action<ClanData>? clanTrialGetRewardSuccAction;

    /// <summary>What each fight pays a player of his stage, whatever its end.</summary>
    public SimpleRewardListConfig ClanTrialJoinReward =>
        clanData.trial.config.getClanTrialJoinRewardConfigByStage(chapterData?.maxStage ?? 0)?.reward.deepCopy() ?? [];

    public void addClanTrialCount(int cnt = 1)
    {
        if (!clanData.hasClan)
            return;

        clanData.trial.addCount(cnt);
        saveClan();
    }

    /// <summary>Also frees the boss for the others. It is saved, and each record of the clan tries again until it is heard.</summary>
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
            // The server has heard it before, and only its answer was lost.
            if (request.responseParam.status == ClanErrorCode.ClanTrialGetRewardAckFail)
                EndClanSettlement();
        });
    }

    /// <summary>A second copy does no harm: the first has ended the lock without which the server takes none.</summary>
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

    /// <summary>Makes the call that the reward waits for. Each record of the clan tries again.</summary>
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
