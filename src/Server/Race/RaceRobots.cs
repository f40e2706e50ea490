using System.Globalization;
using Game.Events;

namespace Server;

/// <summary>
/// The robots that fill the free places of a race. A robot's score is computed from group, robot and time alone, and never falls.
/// </summary>
internal static class RaceRobots
{
    private const int Portraits = 13;
    private const double Week = 7 * 24 * 3600;

    /// <param name="config">Tells the number of robots of each pace, and the stages from which they start.</param>
    public static IEnumerable<Racer> Of(RaceHDConfig config, RaceGroup group, int count, int now)
    {
        if (!config.Robot.TryGetValue(group.Robot, out var table) && !config.Robot.TryGetValue(1, out table))
            return [];

        var (length, passed) = ((double)(group.Ends - group.Begins), Math.Clamp(now, group.Begins, group.Ends) - group.Begins);
        var crowd = new Random(Seed(group, 0));
        var names = config.RobotNames.ToArray();
        var paces = table.List.OrderBy(pace => pace.Key).SelectMany(pace => Enumerable.Repeat(pace.Key, pace.Value.Count)).ToArray();
        crowd.Shuffle(names);
        crowd.Shuffle(paces);
        return paces.Take(count).Index().Select(robot => Robot(robot.Index, robot.Item));

        Racer Robot(int index, int pace)
        {
            var chance = new Random(Seed(group, index + 1));
            var first = group.Stage + chance.Next(table.Score.Min, table.Score.Max + 1);
            var gain = WeeklyGain(config, pace, group.Stage, chance) * length / Week;
            var eagerness = 0.6 + chance.NextDouble(); // below 1 he does most of it early
            var score = Math.Max(1, first + (int)(gain * Math.Pow(passed / length, eagerness)));
            return new Racer(score, new RankGetUserModel
            {
                UserId = string.Create(CultureInfo.InvariantCulture, $"robot-{group.Id}-{index}"),
                UserName = names.ElementAtOrDefault(index) ?? "",
                UserAvatarId = chance.Next(Portraits),
                Data = new RankGetUserDataModel(),
                Infos = { ["maxStage"] = score.ToString(CultureInfo.InvariantCulture) },
            });
        }
    }

    /// <summary>Stages that a robot wins in seven days. In a group that began late it has less time for them.</summary>
    private static int WeeklyGain(RaceHDConfig config, int pace, int stage, Random chance) =>
        config.Stage.GetValueOrDefault(pace)?.List.LastOrDefault(band => band.StartWave <= stage) is { } band
            ? chance.Next(band.Min, band.Max + 1)
            : 0;

    private static int Seed(RaceGroup group, int index) => unchecked((int)(group.Id * 7919 + index * 104729));
}
