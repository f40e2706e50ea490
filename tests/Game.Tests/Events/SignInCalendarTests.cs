using SignInUI;

namespace Game.Tests.Events;

/// <summary>The monthly sign-in, by taps.</summary>
public sealed class SignInCalendarTests : GameTest
{
    private static SignInData Calendar => Hub.signInDataRoot!.currData!;

    [Theory]
    [InlineData("Asia/Taipei", "2028-02-27T16:30Z", new[] { 28, 29, 1, 2 })]
    [InlineData("America/Los_Angeles", "2027-03-13T20:00Z", new[] { 13, 14, 15 })] // a day of 23 hours
    [InlineData("Europe/Berlin", "2027-10-30T10:00Z", new[] { 30, 31, 1 })] // one of 25 ends the month
    public void Each_day_pays_once(string zone, string start, int[] days)
    {
        Time.LetFramesDriveTheClock(DateTimeOffset.Parse(start), Zones.Find(zone));
        EnterAs(SamplePlayer.Mid);
        foreach (var day in days)
        {
            Assert.Equal(day, Calendar.dayOfMonth);
            Assert.True(Main.redPointManager.getRedPointObj(RedPointKey.SignIn).isRedPoint);
            var prize = Calendar.rewards[day].config.reward[0];
            var before = Hub.resourceCount(Resource.Gem);
            TapDay(day);
            Assert.True(Calendar.rewards[day].claimed);
            var isGems = prize is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Gem };
            Assert.Equal(isGems ? prize.count : 0, Hub.resourceCount(Resource.Gem) - before);
            CloseAll();
            Assert.Null(Hub.claimSignIn(Calendar.rewards[day]));
            Assert.Null(Calendar.rewards.TryGetValue(day + 1, out var next) ? Hub.claimSignIn(next) : null);
            Assert.False(Main.redPointManager.getRedPointObj(RedPointKey.SignIn).isRedPoint);
            Skip(TimeSpan.FromDays(1));
            Play(1);
        }
    }

    [Fact]
    public void Whoever_leaves_the_game_open_finds_each_days_calendar_when_he_is_back()
    {
        EnterAs(SamplePlayer.Mid);
        (ReadsPrompts, Hub.SparesCalendar) = (true, false);
        for (var day = 0; day < 2; day++)
        {
            Play(5);
            Skip(TimeSpan.FromDays(1));
            Play(5);
            Assert.IsNotType<SignInWindow>(Top);
            Press(Key.Left);
            Open<SignInWindow>();
            CloseAll();
            Press(Key.Left);
            Play(3);
            Assert.Null(Top);
        }
    }

    [Fact]
    public void The_calendar_does_not_interrupt_a_fight_against_the_clock()
    {
        EnterAs(SamplePlayer.Mid);
        (ReadsPrompts, Hub.SparesCalendar) = (true, false);
        Play(5);
        DevSteps.GoToStage(40);
        PlayUntil(() => Fight is { battleStatus: BattleStatus.WaveStay, stageObj.isTimeLimitStage: true });
        DevSteps.Endure();
        Skip(TimeSpan.FromDays(1));
        Play(2);
        Press(Key.Left);
        Play(2);
        Assert.True(Fight.stageObj.isTimeLimitStage);
        Assert.Null(Top);

        DevSteps.GoToStage(41);
        PlayUntil(() => Fight is { battleStatus: BattleStatus.WaveStay, stageObj.isTimeLimitStage: false });
        Press(Key.Left);
        Open<SignInWindow>();
    }

    [Fact]
    public void The_pass_doubles_signed_and_made_up_days_until_the_month_ends()
    {
        SetDate(new DateTimeOffset(2027, 3, 7, 9, 0, 0, TimeSpan.Zero));
        EnterAs(SamplePlayer.Mid);
        var (gems, iron) = (Hub.resourceCount(Resource.Gem), Hub.resourceCount(Resource.Iron));

        Hub.paidSignIn(); // 100 gems, and days 1 to 5 again: 30 gems and 1000 iron
        Open<RewardWindow>();
        CloseAll();
        TapDay(6); // 800 iron, for 10 gems
        Tap(Open<SignInCompleteWindow>().viewNode.completeBtn);
        Assert.Equal((gems + 120, iron + 2600), (Hub.resourceCount(Resource.Gem), Hub.resourceCount(Resource.Iron)));

        Skip(TimeSpan.FromDays(61)); // the same calendar again
        Play(1);
        Assert.Equal((1, 5, false), (Calendar.id, Hub.signInDataRoot!.cycle.month, Hub.signInDataRoot.cycle.paid));
        Assert.DoesNotContain(Calendar.rewardList, day => day.claimed);
    }

    [Fact]
    public void It_tells_how_long_the_month_still_lasts()
    {
        SetDate(new DateTimeOffset(2027, 2, 27, 9, 0, 0, TimeSpan.Zero));
        EnterAs(SamplePlayer.Mid);
        Tap("dailySignInBtn");
        var left = Open<SignInWindow>().viewNode.remainTimeLabel;
        Assert.Contains("2天", left.Text);
        Skip(new TimeSpan(1, 14, 50, 0));
        Play(1.5);
        Assert.Contains("9分鐘", left.Text);
    }

    [Fact]
    public void A_clock_set_back_into_the_last_month_gives_nothing()
    {
        SetDate(new DateTimeOffset(2027, 3, 1, 9, 0, 0, TimeSpan.Zero));
        var hub = SamplePlayer.Mid.LoadHub();
        var root = hub.signInDataRoot!;
        Assert.NotNull(hub.claimSignIn(root.currData!.rewards[1]));

        foreach (var date in new[] { Now.AddDays(-2), Now.AddHours(1) })
        {
            SetDate(date);
            root.updateByNtpTime(NTPManager.Instance.time);
            Assert.All(root.currData!.rewardList, day => Assert.Null(hub.claimSignIn(day)));
        }
    }

    [Fact]
    public void After_a_clock_that_was_a_month_ahead_he_is_called_to_sign_today_and_tomorrow()
    {
        SetDate(new DateTimeOffset(2027, 1, 14, 9, 0, 0, TimeSpan.Zero));
        EnterAs(SamplePlayer.Mid);
        foreach (var days in new[] { 30, -29, 1 })
        {
            SetDate(Now.AddDays(days));
            Play(2);
            Assert.True(Main.redPointManager.getRedPointObj(RedPointKey.SignIn).isRedPoint);
            Assert.NotNull(Hub.claimSignIn(Calendar.currRewardData!));
        }

        Assert.Equal((1, 16), (Hub.signInDataRoot!.cycle.month, Calendar.dayOfMonth));
    }

    private static void TapDay(int day)
    {
        Tap("dailySignInBtn");
        Tap((SignInCellNode)Open<SignInWindow>().viewNode.list.GetItem(day - 1)!);
    }

    private static void CloseAll()
    {
        Play(2); // he reads what he has got
        while (PopupManager.Instance.GetTopWindow() is { } window)
            window.HideImmediately();
        Play(1);
    }
}
