/*
 * Checks the links of a race in the written tables and then, through FaultOf, the chain by which a
 * run is put together: the cycle names prize lists, robotSeq names robots, and robots name paces
 * in the stage table. Each step looks up ids in a dictionary of the same loaded config.
 */
using Game.Events;

namespace Bake.Checks;

/// <summary>A race has a reward for each of its twenty places, and everything that changes from run to run exists.</summary>
internal sealed class RaceHDRules : ContentRules
{
    private const int Racers = 20;

    protected override void Check()
    {
        const string Event = "raceHD.config.*";
        Need($"{Event}.name", $"{Event}.openId", $"{Event}.cycle", $"{Event}.robotSeq", $"{Event}.stageReward");
        Link($"{Event}.openId", "open.config");
        Link($"{Event}.cycle.weekReward.open", "open.config");
        Link($"{Event}.stageReward.openId", "open.config");
        Link($"{Event}.unlockId", "unlockSystem.config");

        Judge("raceHD.config", RaceHDDataHandler.Instance.configRoot?.configs, FaultOf);
    }

    private static string? FaultOf(RaceHDConfig race)
    {
        var places = Enumerable.Range(1, Racers);
        // The pattern fails on null too, so a place without a band is refused like one whose band
        // has no reward.
        if (!places.All(no => race.getRankConfig(no) is { Reward.Count: > 0 }))
            return "each of its twenty places needs a band with gems";
        // The pattern both rules out a missing cycle or an empty list and binds the list as turns
        // for the lookup.
        if (race.Cycle is not { weekReward.list: { Count: > 0 } turns } || !turns.All(race.WeekReward.ContainsKey))
            return "its cycle must name prize lists that it has";
        // Fixed and random picks are tested together, since both are ids of robots.
        if (race.RobotSeq is not { } robots || !robots.sequence.Concat(robots.random).All(race.Robot.ContainsKey))
            return "robotSeq names robots that it lacks";
        // The keys of a robot's list are the paces. All robots are tested, even those that
        // robotSeq does not name.
        return race.Robot.Values.SelectMany(static robot => robot.List.Keys).All(race.Stage.ContainsKey)
            ? null
            : "a robot has a pace that \"stage\" lacks";
    }
}
