namespace Game.State;

partial class EducationData
{
    /// <summary>
    /// The clan's boss, and the reward of a finished week: requested, offered until the player claims it, then acknowledged.
    /// </summary>
    private sealed partial class Clans
    {
        private static long FightNumber => HttpUtils.Instance?.clanStartTrialRequest.body.Fight ?? 0;

        public void addClanTrialCount(int cnt = 1)
        {
            if (!Data.hasClan)
                return;

            Data.trial.addCount(cnt);
            Save();
        }

        /// <summary>Keeps the running fight's result so far for the case that the program ends.</summary>
        public void KeepClanTurn(double score, double hpRate)
        {
            if (!Data.hasClan)
                return;

            Data.trial.Running = new(score, hpRate, Data.trial.Running?.Period ?? Data.period, FightNumber);
            Save();
        }

        /// <summary>
        /// Reports a fight, which also unlocks the boss for the others. It is saved, and repeated with each record of the clan until the server
        /// answers.
        /// </summary>
        public void ReportClanTurn(ClanTurn turn)
        {
            (Data.trial.Running, Data.trial.Unreported) = (null, turn with { Fight = FightNumber });
            Save();
            SendClanTurn();
        }

        /// <summary>Call it in the frame in which the reward is given, so that both are saved together.</summary>
        public void clanTrialGetRewardAck(ClanData clan)
        {
            (clan.curr.status, clan.prevRewardPeriod) = (ClanTrialSelfDataStatus.NeedAckReward, clan.curr.period);
            Save();
            AdvanceClanSettlement();
        }

        private void startClanTrial()
        {
            Data.trialDataRoot = Trial25DataHandler.Instance.dataRoot;
            if (Data.trial.Running is { } cutOff)
            {
                (Data.trial.Running, Data.trial.Unreported) = (null, cutOff);
                if (cutOff.Score == 0)
                    Data.trial.addCount(-1); // he never struck, so the server doesn't count it either
                Save();
            }

            hub.Scope.Listen(hub.mainNode, it => it.startMainBattleEndEvent += onStartBattleGameOverByClanTrial);

            var http = HttpUtils.Instance;
            hub.OnAnswer(http?.clanStartTrialRequest, request => TakeClan(request.answer.Data));
            hub.OnAnswer(http?.clanStopTrialRequest, request =>
            {
                ForgetClanTurn();
                TakeClan(request.answer.Data);
            });
            hub.OnFailure(http?.clanStopTrialRequest, request =>
            {
                if (request.responseParam is { isUnknown: false, NeedsLogin: false })
                    ForgetClanTurn();
            });
            hub.OnAnswer(http?.clanTrialGetRewardRequest, request =>
            {
                if (Data.curr.status == ClanTrialSelfDataStatus.PrepareClaimReward
                    && Data.reloadByGetRewardModel(request.answer.Data))
                    hub.clanTrialGetRewardSuccAction?.Invoke(Data);
                Save();
            });
            hub.OnFailure(http?.clanTrialGetRewardRequest, _ =>
            {
                if (Data.curr.status == ClanTrialSelfDataStatus.PrepareClaimReward)
                    Data.curr.status = ClanTrialSelfDataStatus.NeedGetReward;
            });
            hub.OnAnswer(http?.clanTrialGetRewardAckRequest, _ => EndClanSettlement());
            hub.OnFailure(http?.clanTrialGetRewardAckRequest, request =>
            {
                // The server has already received it, and only its answer was lost.
                if (request.responseParam.status == ClanErrorCode.ClanTrialGetRewardAckFail)
                    EndClanSettlement();
            });
        }

        /// <summary>Repeating it is harmless: the server accepts one report for each fight.</summary>
        private void SendClanTurn()
        {
            if (Data.trial.Unreported is { } turn && HttpUtils.Instance?.clanStopTrialRequest is { status: not HttpStatus.Send } call)
                call.request(turn.Score, turn.HpRate, turn.Period, turn.Fight);
        }

        private void ForgetClanTurn()
        {
            Data.trial.Unreported = null;
            Save();
        }

        /// <summary>Sends the next call for the reward. Each record of the clan calls it again.</summary>
        private void AdvanceClanSettlement()
        {
            var (week, http) = (Data.curr, HttpUtils.Instance);
            if ((Data.trial.Running ?? Data.trial.Unreported) != null)
                return; // the fight may belong to the week that is paid

            if (week.status is ClanTrialSelfDataStatus.NeedGetReward or ClanTrialSelfDataStatus.PrepareClaimReward)
            {
                week.status = ClanTrialSelfDataStatus.PrepareClaimReward;
                SendUnlessOut(http?.clanTrialGetRewardRequest);
            }
            else if (week.status == ClanTrialSelfDataStatus.NeedAckReward)
            {
                hub.CallOnceUploaded(() =>
                {
                    var isTold = week.status != ClanTrialSelfDataStatus.NeedAckReward;
                    if (!isTold && http?.clanTrialGetRewardAckRequest is { status: not HttpStatus.Send } call)
                        call.request(week.period);
                });
            }
        }

        private void EndClanSettlement()
        {
            if (Data.curr.status != ClanTrialSelfDataStatus.NeedAckReward)
                return;

            Data.clearGetRewardModel();
            Save();
            AdvanceClanSettlement();
        }

        private void onStartBattleGameOverByClanTrial()
        {
            if (Data.hasClan && Data.curr.status == ClanTrialSelfDataStatus.NeedClaimReward)
                hub.clanTrialGetRewardSuccAction?.Invoke(Data);
        }
    }
}
