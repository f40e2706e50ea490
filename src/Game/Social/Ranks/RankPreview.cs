using Messages;

namespace Game.Social;

/// <summary>
/// The board without and with standings, a card with and without detailed data, the table of rewards and a settlement.
/// </summary>
public sealed class RankPreview : PlayerPreview
{
    private const int Theme = 2, OwnPlace = 4;
    private const double OwnScore = 13_200;

    private static readonly (string Name, double Score)[] Players =
    [
        ("柳三更", 23_480), ("一刀沒砍中", 16_020), ("賣油郎", 14_555), ("", OwnScore),
        ("阿蠻", 12_001), ("[b]路過的[/b]", 10_400), ("小滿", 3_900),
    ];

    public RankPreview() : base(SamplePlayer.Late)
    {
        Open("before any answer", () => new RankWindow());
        Step("all tiers", () => Hub.rankGetSuccByRequest(Standings()));
        Step("his own tier", () => Top<RankWindow>().viewNode.tab.SelectedIndex = 1);
        Open("a card", () => new RankPlayerWindow(Listed(1), JsonParse.SerializeObject(Hub.getRankPlayerStatMessage())));
        Step("where his strength comes from", () => Top<RankPlayerWindow>().viewNode.hasInfo.SelectedIndex = 1);
        Open("a card without numbers", () => new RankPlayerWindow(Listed(2), ""));
        Open("the rewards", () => new RankRewardInfoWindow(Hub.rankData));
        Open("a settlement", () =>
        {
            var rules = Hub.rankData.Rules;
            Hub.rankData.prev.status = RankSelfDataStatus.PrepareClaimReward;
            Hub.rankData.reloadByGetRewardModel(new RankGetRewardModel
            {
                Period = 1,
                No = OwnPlace,
                Count = OwnScore,
                Rewards = { rules.ForTiers(Theme)[4].Rewards },
                Rewards1 = { rules.ForPlaces(Theme)[3].Rewards },
            });
            return new RankGetRewardWindow(Hub.rankData);
        });
    }

    private static List<ChapterPvpTierConfig> Tiers => Hub.pttDataRoot.getData(Theme)!.config.pvpTiers;

    private static RankGetUserModel Listed(int no) => new()
    {
        UserId = no == OwnPlace ? Hub.accountData!.userId : $"other{no}",
        UserName = Players[no - 1].Name,
        UserAvatarId = no,
        TitleId = 10 + no,
        TitleTargetTime = no <= 2 ? -1 : 0,
        Infos = { ["maxStage"] = "340" },
        Data = new RankGetUserDataModel
        {
            No = no,
            Count = Players[no - 1].Score,
            Tier = Tiers.FindLastIndex(tier => tier.min <= Players[no - 1].Score),
            Equipments =
            {
                Hub.getRankEquipmentQueries()
                    .Select(static it => new RankEquipmentModel { Id = it.Id, Level = it.Level, Quality = it.Quality }),
            },
        },
    };

    private static Dictionary<int, RankGetModel> Standings()
    {
        Hub.rankData.curr.count = OwnScore;
        Hub.updatePvpScoreByForce(OwnScore, (TrialDataRoot)Hub.pttDataRoot.getData(Theme)!.trialObj!.dataRoot);
        var all = Enumerable.Range(1, Players.Length).Select(Listed).ToList();
        var deadline = NTPManager.Instance.time + PTTConst.PttPeriod / 3;
        var standings = new RankGetModel
        {
            Rank = new()
            {
                Period = 2, Deadline = deadline, Data = all[OwnPlace - 1].Data, Ptt = new() { PttId = Theme, Period = 2 },
            },
            List = { Tiers.Select(tier =>
                new RankGetTierModel { Tier = tier.level, List = { all.Where(it => it.Data.Tier == tier.level) } }) },
            NearList = { all },
        };
        return new() { [RankType.PvpTrial] = standings };
    }
}
