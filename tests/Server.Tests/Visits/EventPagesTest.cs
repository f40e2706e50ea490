namespace Server.Tests;

/// <summary>A week's events. The player comes back when they do, six weeks later.</summary>
public abstract class EventPagesTest : TryOutTest
{
    private const int Points = 40;

    private static readonly TimeSpan UntilNextRun = TimeSpan.FromDays(7 * EventCalendar.Weeks);

    protected void TryOutWeek(int week) => Visit(() =>
    {
        Arrive(new DateTimeOffset(EventCalendar.Monday(week), TimeSpan.Zero), UntilNextRun);
        TryOut(
            $"Week{week}",
            static window => window.GetType().Namespace == "Game.Events" || window is SimpleAlertWindow,
            static () => Events,
            UntilNextRun,
            gifts: GivePoints);
    });

    private static void GivePoints()
    {
        foreach (var data in Hub.LiveEvents.Listed.Select(static entry => entry.Data).Where(static data => data.isOpen).OfType<IPointEvent>())
            Hub.claimReward(Hub.instantiateReward([new SimpleRewardConfig(SimpleRewardType.Resource, data.resourceType, Points)]), SampleShare.Channel);
        Hub.CloseReceipts(); // or he would be told of them in the midst of his steps
    }
}

// Each is a class of its own, so that they run side by side.
[BeginsFirst]
public sealed class Week1PagesTests : EventPagesTest
{
    [Fact]
    public void Every_button_does_what_it_says() => TryOutWeek(1);
}

[BeginsFirst]
public sealed class Week2PagesTests : EventPagesTest
{
    [Fact]
    public void Every_button_does_what_it_says() => TryOutWeek(2);
}

[BeginsFirst]
public sealed class Week3PagesTests : EventPagesTest
{
    [Fact]
    public void Every_button_does_what_it_says() => TryOutWeek(3);
}

[BeginsFirst]
public sealed class Week4PagesTests : EventPagesTest
{
    [Fact]
    public void Every_button_does_what_it_says() => TryOutWeek(4);
}

[BeginsFirst]
public sealed class Week5PagesTests : EventPagesTest
{
    [Fact]
    public void Every_button_does_what_it_says() => TryOutWeek(5);
}

[BeginsFirst]
public sealed class Week6PagesTests : EventPagesTest
{
    [Fact]
    public void Every_button_does_what_it_says() => TryOutWeek(6);
}
