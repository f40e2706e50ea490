using Messages;

namespace Game.Events;

/// <summary>The race before and after the player overtakes six others, its prizes, and its end.</summary>
public sealed class RaceHDPreview : EventPreview
{
    private const long Group = 7;

    public RaceHDPreview() : base(week: 2)
    {
        Open("no group yet", () => new RaceHDWindow(Race));
        Open("the eleventh of twenty", () =>
        {
            Race.unlockRank(Group);
            Hub.updateRaceHDRank(Standings(Race, Group, no: 11));
            return new RaceHDWindow(Race);
        });
        Open("he climbs", () =>
        {
            Hub.updateRaceHDRank(Standings(Race, Group, no: 5));
            return new RaceHDWindow(Race);
        });
        Open("the prizes", () => new RaceHDRankRewardInfoWindow(Race));
        Open("it is over", () =>
        {
            Hub.updateRaceHDRank(Standings(Race, Group, no: 2));
            Race.openData!.changeIsOpen(false);
            Hub.closeRaceHD(Race);
            return new RaceHDRankGetRewardWindow(Race);
        });
        Open("how it ended", () => new RaceHDResultWindow(Race));
    }

    private static RaceHDData Race => Hub.raceHDDataRoot!.getData(1)!;

    /// <summary>Twenty racers, two stages apart.</summary>
    internal static RaceHDRankModel Standings(RaceHDData race, long rankId, int no) => new()
    {
        Info = new() { RankId = rankId, Period = race.curr.period },
        List = new()
        {
            No = no,
            Score = 340 - 2 * no,
            List =
            {
                Enumerable.Range(1, 20).Select(place => new RaceHDRankPlayerInfoObject
                {
                    No = place,
                    Score = 340 - 2 * place,
                    Player = new()
                    {
                        UserId = place == no ? Hub.accountData!.userId : $"robot{place}",
                        UserName = race.config.RobotNames[place],
                        UserAvatarId = place % 13,
                    },
                }),
            },
        },
    };
}
