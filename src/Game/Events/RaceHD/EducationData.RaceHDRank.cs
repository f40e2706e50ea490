using Messages;

namespace Game.State;

/// <summary>The standings of the races, as of the server's last answers, and the rewards for places.</summary>
partial class EducationData
{
    public event Action<RaceHDRankModel>? changeRankAction;

    /// <summary>The final standings of the player's last race are known, and its reward can be claimed.</summary>
    public event Action<RaceHDData>? needPopupRaceHDRewardAction;

    /// <summary>The standings by the group's id. Not saved.</summary>
    public Dictionary<long, RaceHDRankModel> rankDatas { get; private set; } = [];

    public RaceHDRankModel? getRaceHDRank(long rankId) => rankDatas.GetValueOrDefault(rankId);

    public void setRaceHDRank(RaceHDRankModel model)
    {
        rankDatas[model.Info.RankId] = model;
        changeRankAction?.Invoke(model);
    }

    public void updateRaceHDRank(RaceHDRankModel model)
    {
        setRaceHDRank(model);
        foreach (var race in Races)
        {
            if (race.curr.rankId == model.Info.RankId)
                updateRaceHDNo(race, model.List.No);
            if (race.prev.rankId == model.Info.RankId && race.prev.status == RaceHDRankStatus.Close)
                needPopupRaceHDRewardAction?.Invoke(race);
        }
    }

    public void raceHDRankGetSuccByRequest(RaceHDRankModel model) => updateRaceHDRank(model);

    /// <summary>Gives the reward for the player's place in the race that has ended.</summary>
    /// <returns>The rewards given; null if there is nothing to claim, or while the place is not known.</returns>
    public SimpleRewardListConfig? raceHDRankClaim(RaceHDData race)
    {
        if (race.status == RaceHDStatus.Lock || race.prev.rankId == 0 || getRaceHDRank(race.prev.rankId) is not { List.No: var no })
            return null;

        if (!race.claimPrev())
        {
            Log.Error("racehd claimPrev already claimed");
            return null;
        }

        saveRaceHD();
        if (race.config.getRankConfig(no)?.Reward.getRandomOneByWeight() is not { } range)
        {
            Log.Error($"racehd rankCon is null, no: {no}");
            return null;
        }

        var gems = Math.Floor(range.Min + (range.Max - range.Min) * FloatConvert.toCCRandom01(1));
        SimpleRewardListConfig prize =
        [
            new(SimpleRewardType.Resource, Resource.Gem, gems), .. race.curWeekReward?.getRewardConfig(no)?.reward ?? [],
        ];
        var given = instantiateReward(prize);
        claimReward(given, RewardChannel.RaceHD);
        claimRaceHDRewardAction?.Invoke(race);
        return given;
    }

    private void startRaceHDRank()
    {
        rankDatas = [];
        var http = HttpUtils.Instance;
        OnAnswer(http?.raceHDRankGetRequest, request => raceHDRankGetSuccByRequest(request.answer.Data));
        OnAnswer(http?.raceHDRankSetRequest, request => updateRaceHDRank(request.answer.Data));
        OnAnswer(http?.raceHDRankCreateRequest, request => TakeRaceHDGroup(request.body.Data.Id, request.answer.Data));
    }

    private void TakeRaceHDGroup(int id, RaceHDRankModel model)
    {
        updateRaceHDRank(model);
        if (raceHDDataRoot?.getData(id) is not { } race || race.curr.period != model.Info.Period)
            return; // the answer is for a run that has ended meanwhile

        race.unlockRank(model.Info.RankId);
        saveRaceHD();
    }
}
