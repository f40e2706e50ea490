using Messages;

namespace Game.State;

partial class EducationData
{
    /// <summary>The standings of the races, as of the server's last answers, and the rewards for places.</summary>
    private sealed partial class RoadRaces
    {
        /// <summary>The standings by the group's id. Not saved.</summary>
        private Dictionary<long, RaceHDRankModel> rankDatas { get; set; } = [];

        public RaceHDRankModel? getRaceHDRank(long rankId) => rankDatas.GetValueOrDefault(rankId);

        private void setRaceHDRank(RaceHDRankModel model)
        {
            rankDatas[model.Info.RankId] = model;
            hub.changeRankAction?.Invoke(model);
        }

        public void updateRaceHDRank(RaceHDRankModel model)
        {
            setRaceHDRank(model);
            foreach (var race in Races)
            {
                if (race.curr.rankId == model.Info.RankId)
                    updateRaceHDNo(race, model.List.No);
                if (race.prev.rankId == model.Info.RankId && race.prev.status == RaceHDRankStatus.Close)
                    hub.needPopupRaceHDRewardAction?.Invoke(race);
            }
        }

        /// <summary>If the server has a lower score, the last one that was sent got lost.</summary>
        private void raceHDRankGetSuccByRequest(RaceHDRankModel model)
        {
            if (Races.FirstOrDefault(race => race.IsPrevUnpaid && race.prev.rankId == model.Info.RankId) is { } ended
                && ended.prev.score > model.List.Score)
            {
                // The server takes it for a while after the end. The answer has the final place in any case.
                HttpUtils.Instance?.raceHDRankSetRequest.request(ended.id, ended.prev.period, ended.prev.rankId, ended.prev.score);
                return;
            }

            updateRaceHDRank(model);
            foreach (var race in Races.Where(race => race.curr.rankId == model.Info.RankId && race.curr.score > model.List.Score))
                raceHDRankSet(race, race.curr.score);
        }

        /// <summary>Gives the reward for the player's place in the race that has ended.</summary>
        /// <returns>The rewards given; null if there is nothing to claim, or while the place is not known.</returns>
        public SimpleRewardListConfig? raceHDRankClaim(RaceHDData race)
        {
            if (race.status == RaceHDStatus.Lock || race.prev.rankId == 0 || getRaceHDRank(race.prev.rankId) is not { List.No: var no })
                return null;

            if (PrizeOf(race, no) is not { } given)
                return null;

            hub.claimReward(given, RewardChannel.RaceHD);
            resetRaceHDStageReward(race);
            hub.claimRaceHDRewardAction?.Invoke(race);
            return given;
        }

        /// <summary>Pays the race before the last one if the server never told how it ended: the last known place counts.</summary>
        private void MailPrize(RaceHDData race)
        {
            if (PrizeOf(race, race.prev.no) is not { } given)
                return;

            var mail = hub.addMailByReward(given);
            mail.name = LocalizedUtils.Format("{0}奖励", LocalizedUtils.StringForKey(race.name));
            mail.desc = LocalizedUtils.Format("由于你在排行榜中获得了第{0}名，特此发放奖励！", race.prev.no);
        }

        /// <summary>Draws the reward for a place in the previous race, and counts a win. It can be had once.</summary>
        private SimpleRewardListConfig? PrizeOf(RaceHDData race, int no)
        {
            if (!race.claimPrev())
            {
                Log.Error("racehd claimPrev already claimed");
                return null;
            }

            var shown = race.prev.weekReward;
            if (no == 1 && shown != 0)
                race.stageReward.getFirstNo();
            Save();
            if (race.config.getRankConfig(no)?.Reward.getRandomOneByWeight() is not { } range)
            {
                Log.Error($"racehd rankCon is null, no: {no}");
                return null;
            }

            var gems = Math.Floor(range.Min + (range.Max - range.Min) * FloatConvert.toCCRandom01(1));
            var more = race.config.WeekReward.GetValueOrDefault(shown) ?? race.curWeekReward;
            return hub.instantiateReward([new(SimpleRewardType.Resource, Resource.Gem, gems), .. more?.getRewardConfig(no)?.reward ?? []]);
        }

        public void startRaceHDRank()
        {
            rankDatas = [];
            var http = HttpUtils.Instance;
            hub.OnAnswer(http?.raceHDRankGetRequest, request => raceHDRankGetSuccByRequest(request.answer.Data));
            hub.OnAnswer(http?.raceHDRankSetRequest, request => updateRaceHDRank(request.answer.Data));
            hub.OnAnswer(http?.raceHDRankCreateRequest, request => TakeRaceHDGroup(request.body.Data.Id, request.answer.Data));
            hub.OnFailure(http?.raceHDRankGetRequest, request =>
            {
                if (request.responseParam.isUnknown)
                    AskAgainSoon();
                else if (!request.responseParam.NeedsLogin)
                    LeaveGroup(request.body.Data.RankId);
            });
            hub.OnFailure(http?.raceHDRankSetRequest, _ => AskAgainSoon());
            hub.OnFailure(http?.raceHDRankCreateRequest, _ => AskAgainSoon());
        }

        /// <summary>Another server doesn't know the player's group, so he joins one there.</summary>
        private void LeaveGroup(long rankId)
        {
            foreach (var race in Races.Where(race => race.isOpen && race.curr.rankId == rankId))
            {
                race.unlockRank(0);
                AskForGroup(race);
            }
        }

        private void AskAgainSoon() => hub.Scope.Fresh(this).After(RetrySeconds, () =>
        {
            foreach (var race in Races)
            {
                if (race.isOpen)
                    AskForGroup(race);
                if (race.IsPrevUnpaid)
                    raceHDRankGetPrev(race);
            }
        });

        private void TakeRaceHDGroup(int id, RaceHDRankModel model)
        {
            if (Data?.getData(id) is { } race && race.PeriodAtServer == model.Info.Period) // else that run has ended meanwhile
                race.unlockRank(model.Info.RankId);
            updateRaceHDRank(model);
            Save();
        }
    }
}
