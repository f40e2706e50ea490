namespace Game.State;

partial class EducationData
{
    /// <summary>
    /// The races up the main road, ranked by best stage. With each answer of the server about the events' times, a race that is over
    /// is closed and a new run begins.
    /// </summary>
    private sealed partial class RoadRaces(EducationData hub)
    {
        /// <summary>Seconds until a call that got no answer is repeated.</summary>
        private const float RetrySeconds = 30;

        /// <summary>Null where the module is not loaded.</summary>
        public RaceHDDataRoot? Data => RaceHDDataHandler.Instance.dataRoot;

        /// <summary>The player's score in a race: his best stage, counted from 1.</summary>
        private int RaceHDScore => (hub.chapterData?.maxStage ?? 0) + 1;

        private IEnumerable<RaceHDData> Races => Data?.dataList ?? [];

        private void Save() => hub.addCacheData(EduModule.RaceHD);

        /// <summary>Unlocks a race for a player who has come far enough. He joins at once if it is running.</summary>
        private void unlockRaceHD(RaceHDData race)
        {
            if (race.unlock())
            {
                resetRaceHD(race);
                hub.needPopupRaceHDAction?.Invoke(race);
            }

            Save();
        }

        /// <summary>Asks the server for a group of racers.</summary>
        private void createRaceHDRank(RaceHDData race, int score, int maxStage)
        {
            if (race.status == RaceHDStatus.Lock || !race.isOpen)
                return;

            race.unlockCurr(score);
            Save();
            HttpUtils.Instance?.raceHDRankCreateRequest.request(race.id, race.PeriodAtServer, score, maxStage, race.curr.robot);
        }

        public void raceHDRankGetCurr(RaceHDData race) => raceHDRankGet(race, race.curr.rankId, race.curr.period);

        private void raceHDRankGetPrev(RaceHDData race) => raceHDRankGet(race, race.prev.rankId, race.prev.period);

        private void raceHDRankGet(RaceHDData race, long rankId, int period)
        {
            if (race.status != RaceHDStatus.Lock)
                HttpUtils.Instance?.raceHDRankGetRequest.request(race.id, period, rankId);
        }

        /// <summary>
        /// Reports the player's score to the server. Nothing is sent without a group; that is requested with the next answer about
        /// the events' times.
        /// </summary>
        private void raceHDRankSet(RaceHDData race, int score)
        {
            if (race.status == RaceHDStatus.Lock || race.openData is not { isOpen: true, model: { } window } || race.curr.rankId == 0)
                return;

            race.curr.score = score;
            Save();
            HttpUtils.Instance?.raceHDRankSetRequest.request(race.id, window.Period, race.curr.rankId, score);
        }

        private void raceHDSetNext()
        {
            Data?.setNext();
            Save();
        }

        private void restartRaceHD(RaceHDData race)
        {
            closeRaceHD(race);
            resetRaceHD(race);
            resetRaceHDStageReward(race);
        }

        /// <summary>Closes the player's race if its run is over, and fetches the final standings of the previous run.</summary>
        public void closeRaceHD(RaceHDData race)
        {
            if (race.status == RaceHDStatus.Lock)
                return;

            race.close(() => MailPrize(race));
            hub.closeRaceHDAction?.Invoke(race);
            Save();
            if (race.prev.rankId != 0)
                raceHDRankGetPrev(race);
        }

        /// <summary>Joins a new run. While the player has no group of racers, each call requests one.</summary>
        private void resetRaceHD(RaceHDData race)
        {
            if (race.status == RaceHDStatus.Lock || !race.isOpen)
                return;

            if (race.reset())
            {
                hub.resetRaceHDAction?.Invoke(race);
                hub.TellEventRenewed(race);
            }

            Save();
            if (race.curr.rankId == 0)
                createRaceHDRank(race, RaceHDScore, RaceHDScore);
        }

        /// <summary>
        /// In a new period, counts the races won from 0 again. Unclaimed rewards for the old ones come by mail. The last race is paid first, since it
        /// may be a win.
        /// </summary>
        private void resetRaceHDStageReward(RaceHDData race)
        {
            if (race.status == RaceHDStatus.Lock || !race.isOpen || race.IsPrevUnpaid)
                return;

            race.stageReward.reset(() =>
            {
                foreach (var reward in race.stageReward.rewardList.Where(static reward => reward.claim()))
                {
                    var mail = hub.addMailByReward(hub.instantiateReward(reward.reward));
                    mail.name = LocalizedUtils.StringForKey("比拼榜累积第1名奖励");
                    mail.desc = LocalizedUtils.Format("您在之前的比拼榜累积获得{0}次第1名，特此向您发放未领取的奖励，请查收～", reward.config.count);
                }
            });
            Save();
        }

        /// <summary>Records that the player has looked at the race, which clears its badges.</summary>
        public void viewRaceHD(RaceHDData race)
        {
            race.view();
            Save();
        }

        private void updateRaceHDNo(RaceHDData race, int no)
        {
            if (race.updateNo(no))
                hub.changeRaceHDNoAction?.Invoke(race);
            Save();
        }

        /// <returns>The rewards given; null if there is nothing to claim.</returns>
        public SimpleRewardListConfig? claimRaceHDStageReward(RaceHDStageRewardData rewardData)
        {
            if (!rewardData.claim())
                return null;

            var given = hub.instantiateReward(rewardData.reward);
            hub.claimReward(given, RewardChannel.RaceHD, temp: true);
            Save();
            return given;
        }

        /// <summary>For developers: adds a race won.</summary>
        public void testAddFirstNo()
        {
            Data?.getData(1)?.stageReward.getFirstNo();
            Save();
        }

        public void Start()
        {
            foreach (var race in Races)
            {
                hub.Scope.Listen(race.unlockData, it => it.unlockSystemAction += unlockRaceHDAction);
                if (race.unlockData is not { isUnlock: false })
                    unlockRaceHD(race);
                if (race.isOpen && race.curr.status == RaceHDRankStatus.Normal)
                    AskForGroup(race);
            }

            hub.Scope.Listen(hub.chapterData, it => it.maxStageChangeEvent += raceHDMaxStageChangeEvent);
            hub.Scope.Listen(hub.mainNode, it => it.startMainBattleEndEvent += onStartBattleGameOverByRaceHD);
        }

        /// <summary>Fetches the standings of the player's group. If he has none, he joins one.</summary>
        private void AskForGroup(RaceHDData race)
        {
            if (race.curr.rankId != 0)
                raceHDRankGetCurr(race);
            else
                createRaceHDRank(race, RaceHDScore, RaceHDScore);
        }

        public void raceHDOpenGetSucc()
        {
            foreach (var race in Races)
                restartRaceHD(race);
            raceHDSetNext();
        }

        private void unlockRaceHDAction(UnlockSystemData unlockData)
        {
            foreach (var race in Races.Where(race => race.unlockData == unlockData))
                unlockRaceHD(race);
            raceHDSetNext();
        }

        private void raceHDMaxStageChangeEvent()
        {
            foreach (var race in Races.Where(static race => race.isOpen))
                raceHDRankSet(race, RaceHDScore);
        }

        private void onStartBattleGameOverByRaceHD()
        {
            foreach (var race in Races.Where(race => race is { status: RaceHDStatus.Unlock, isOpen: true } && !hub.SparesEventList))
                hub.needPopupRaceHDAction?.Invoke(race);
        }
    }
}
