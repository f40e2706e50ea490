/*
 * Checks that the rewards left in an ended event are sent as one letter, whatever happens around
 * the end. LeaveSixRungsAndATask makes a player with known leftovers five minutes before End. The
 * tests then let him return late, lose the server's answer, kill the game or turn the clock back,
 * and compare Letters with Content. The last test makes sure that daily tasks done after the end
 * cause no letter.
 */
namespace Server.Tests;

/// <summary>The letter with what he has left in an event comes once, however he leaves and comes back.</summary>
public sealed class EventLetterRunTests : GameTest
{
    private const string Content = "gold 65, gem 25, iron 800, Q2WChip 2, Q2EChip 2, dice 2";

    /// <summary>
    /// Midnight at the start of a Monday in UTC, the first moment at which the event is closed.
    /// </summary>
    private static readonly DateTimeOffset End = new(EventCalendar.Monday(7).Date, TimeSpan.Zero);

    private static HDData Ferry => Hub.hdData9!;

    /// <summary>With gold as the number of boxes, since these hold more from stage 100 on.</summary>
    private static IEnumerable<string> Letters => Hub.rewardMailData.instanceDatas.Where(static mail => mail.name == "渡口開張").Select(static mail =>
        string.Join(", ", mail.rewards.Select(static one => $"{one.Key} {(one.Key == "gold" ? one.Value / GoldInABox : one.Value)}")));

    /// <summary>
    /// What one box holds for the present player. A letter with 65 times this much gold is written
    /// as gold 65, so Content holds at any stage.
    /// </summary>
    private static double GoldInABox => Hub.instantiateReward([new(SimpleRewardType.LuckyBox, 10, 1)])[0].count;

    [Theory]
    [InlineData(3)]
    [InlineData(38)] // the next run has begun
    public void He_finds_it_when_he_comes_back_days_later(int days)
    {
        LeaveSixRungsAndATask();
        ComeBack(TimeSpan.FromDays(days));
        PlayUntil(() => Letters.Any());
        // A second return would bring a second letter if the first had not been remembered.
        ComeBack(TimeSpan.FromDays(1));
        Play(1);
        Assert.Equal([Content], Letters);
    }

    [Fact]
    public void It_comes_at_midnight_after_a_lost_answer_and_neither_a_kill_nor_a_clock_set_back_brings_another()
    {
        LeaveSixRungsAndATask();
        // The answer is missing from five seconds before the end until after it. The event closes
        // by the clock, but the letter has to wait for the server.
        using (LineFor(HttpUtils.Instance!.openGetRequest, Fault.Gone))
        {
            Skip(End.AddSeconds(-5) - Now);
            Play(10, framesPerSecond: 10);
            Assert.False(Ferry.isOpen);
            Assert.Empty(Letters);
        }

        // Set back once the line is whole again, so that the event's state can be asked for.
        HttpUtils.Instance!.openGetRequest.initialize();
        PlayUntil(() => Letters.Any());
        KillAndComeBack(); // before the frame's end has saved it
        PlayUntil(() => Letters.Any());
        Play(1);
        KillAndComeBack();
        Assert.Equal([Content], Letters);

        // The event opens again by the clock. The tasks paid by letter must not be ready a second
        // time, and closing once more must not send anything.
        Skip(TimeSpan.FromDays(-2));
        PlayUntil(() => Ferry.isOpen);
        Assert.DoesNotContain(Ferry.Goals, static goal => goal.IsReady);
        Assert.Equal(300, Ferry.hdPoint); // the points of the tasks are in the letter
        Skip(TimeSpan.FromDays(2));
        PlayUntil(() => !Ferry.isOpen);
        Play(1);
        Assert.Equal([Content], Letters);
    }

    [Fact]
    public void His_daily_tasks_after_the_end_bring_no_further_letter()
    {
        SetWeek(3);
        LaunchAs(SamplePlayer.Late);
        PlayUntil(static () => Hub.summerHDData!.isOpen);
        ComeBack(TimeSpan.FromDays(7));
        PlayUntil(static () => !Hub.summerHDData!.isOpen);
        // The event may already have sent a letter, so the counts before and after are compared
        // and no fixed number is expected.
        var before = Count();
        foreach (var task in Hub.dailyTaskObj.dataRoot.dataList.Take(3))
        {
            task.complete();
            Hub.claimTask(Hub.dailyTaskObj, task);
        }

        Play(1);
        ComeBack(TimeSpan.FromMinutes(1));
        Play(3);
        Assert.Equal(before, Count());

        static int Count() => Hub.rewardMailData.instanceDatas.Count(static mail => mail.name == "竹匣納涼");
    }

    private void LeaveSixRungsAndATask()
    {
        SetDate(End.AddMinutes(-5));
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Ferry.isOpen);
        // Fills up to exactly 300 points whatever he had, since Content depends on the sum.
        Hub.addHDCount(300 - Ferry.hdPoint, Ferry);
        Hub.statJBBOSS(new TaskParameters(5));
        Play(1);
    }
}
