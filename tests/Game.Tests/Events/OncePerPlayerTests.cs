/*
 * Follows two events, the pigeon's parcels and the walked way, across a run's end to show that
 * what was paid stays paid and what was not taken is still there. The tests claim by tap or
 * through Hub, call NextRun, and then expect no dot and null from a further claim. The last tests
 * cover how days are counted and what an account's age is worth.
 */
using TZHDUI;
using YWHDUI;

namespace Game.Tests.Events;

/// <summary>The events that pay each player once, however often they come.</summary>
public sealed class OncePerPlayerTests : GameTest
{
    private void CloseResult(Engine.UI.Window below)
    {
        CloseRewards();
        // The next tap needs the event's window on top again, so this waits for the result to be
        // gone.
        PlayUntil(() => Top == below);
    }

    private void NextRun()
    {
        Skip(TimeSpan.FromDays(42));
        TurnCalendar();
        PlayUntil(static () => Top is HDListWindow);
    }

    [Fact]
    public void Each_parcel_of_the_pigeon_is_taken_once()
    {
        EnterInWeek(4);
        var data = Hub.tzhdData!;
        var window = OpenFromList<TZHDWindow>(data);
        var list = window.Page<TZHDRewardNode>()!.list;
        var gems = Hub.totalGem;
        for (var place = 0; place < data.rewardList.Count; place++)
        {
            Assert.True(HasDot(data));
            Tap(((TZHDRewardCellNode)list.GetItem(place)!).btn);
            Assert.True(data.rewardList[place].isClaimed, $"parcel {place}");
            CloseResult(window);
        }

        Assert.Equal(gems + 30, Hub.totalGem);
        NextRun();
        Assert.True(data.isOpen);
        Assert.False(HasDot(data));
        Assert.Null(Hub.claimTZHDReward(data, data.rewardList[0]));
    }

    [Fact]
    public void The_way_he_has_walked_is_paid_once_and_so_are_its_tasks()
    {
        EnterInWeek(6);
        var data = Hub.ywhdData1!;
        var window = OpenFromList<YWHDWindow>(data);
        var gems = Hub.totalGem;
        Tap(window.Page<YWHDRewardNode>()!.confirmBtn);
        Assert.Equal(gems + data.courseGemCount, Hub.totalGem);

        Hub.statTG(new TaskParameters(150));
        // Read again after the way was paid, so that only the tasks' gems are measured.
        gems = Hub.totalGem;
        while (data.taskList.Find(static task => task.status == TaskStatus.Complete) is { } done)
            done.ClaimThrough(Hub);
        Assert.InRange(Hub.totalGem - gems, 30, 90);
        Assert.Equal(TaskStatus.AllClaim, data.tasks[2].status);

        NextRun();
        Assert.True(data.isOpen);
        Assert.False(HasDot(data));
        Assert.Null(Hub.claimYWHDCourseReward(data));
        Play(2);
        Assert.Equal(1, data.onlineDay); // the days of the run before do not count
        Assert.Equal(TaskStatus.AllClaim, data.tasks[2].status);
    }

    [Theory]
    [InlineData(4)]
    [InlineData(6)]
    public void What_he_has_not_taken_waits_for_the_next_run(int week)
    {
        EnterInWeek(week);
        IHDData data = week == 4 ? Hub.tzhdData! : Hub.ywhdData1!;
        Skip(TimeSpan.FromDays(42));
        TurnCalendar();
        Assert.True(HasDot(data));
        // No letter may carry the event's name: rewards sent by mail and still claimable would be
        // paid twice.
        Assert.DoesNotContain(Hub.rewardMailData.instanceDatas, mail => mail.name == LocalizedUtils.StringForKey(data.name));
    }

    [Fact]
    public void The_open_sandal_counts_the_day_that_begins_but_none_that_he_missed()
    {
        EnterInWeek(5);
        Skip(TimeSpan.FromDays(7));
        TurnCalendar();
        var data = Hub.ywhdData1!;
        var window = OpenFromList<YWHDWindow>(data);
        TapTab(window, HDModule.YWHD2);
        var page = window.Content!;
        Assert.Contains("這一趟來了1天", Reading.Of(page));
        Skip(TimeSpan.FromDays(2));
        // Two days pass but he is there only on the second, so the count goes from 1 to 2, not 3.
        // The page stays open and has to follow by itself.
        Play(2);
        Assert.Contains("這一趟來了2天", Reading.Of(page));
        TapTab(window, HDModule.YWHD);
        var age = data.registerDay;
        Skip(TimeSpan.FromDays(1));
        Assert.Contains($"[color={YWHDShareObjNode.Color}]{age + 1}[/color]", window.Page<YWHDRewardNode>()!.history.dayLabel.Text);
    }

    /// <summary>
    /// The sums fit a count that starts with day 30 and is at least one day: 150 days count as 121,
    /// which gives 30 at 10, 60 at 5 and 31 at 2, so 300 + 300 + 62 = 662. The rows are out of
    /// order on purpose of the case: their order must not matter.
    /// </summary>
    [Theory]
    [InlineData(20, 10)]
    [InlineData(30, 10)]
    [InlineData(31, 20)]
    [InlineData(150, 662)]
    public void The_pay_grows_with_the_age_of_his_account_in_bands_of_days(int days, double gems) => Assert.Equal(
        gems,
        YWHDData.GemsFor(days, new LevelCountListObject(JsonParse.DeserializeObject<List<object?>>(
            """[{"lv": 30, "cnt": 5}, {"lv": 0, "cnt": 10}, {"lv": 90, "cnt": 2}]"""))));
}
