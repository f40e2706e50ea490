/*
 * Checks the game's clock in two respects: when a day turns in the player's time zone, and when a
 * server counts as reachable. The first test sets the clock to a moment in a zone and expects the
 * login check, the daily timer and the server's schedule to agree on the same midnight. The second
 * swaps in a device whose network can be switched off and watches the connection state and the
 * synchronizations.
 */
namespace Game.Tests.Net;

public sealed class NTPManagerTests : GameTest
{
    /// <summary>
    /// Each row holds a zone, a moment and the next local midnight in UTC. Berlin is one hour ahead
    /// in winter, so its midnight is 23:00Z, and two in summer, which makes it 22:00Z.
    /// </summary>
    [Theory]
    [InlineData("Europe/Berlin", "2027-01-10T12:00Z", "2027-01-10T23:00Z")]
    [InlineData("Europe/Berlin", "2027-07-10T12:00Z", "2027-07-10T22:00Z")]
    [InlineData("Europe/Berlin", "2027-03-27T23:30Z", "2027-03-28T22:00Z")] // a day of 23 hours
    [InlineData("Europe/Berlin", "2027-10-30T22:30Z", "2027-10-31T23:00Z")] // a day of 25 hours
    [InlineData("America/Santiago", "2024-09-07T12:00Z", "2024-09-08T04:00Z")] // the clock leaps over midnight
    [InlineData("Asia/Kolkata", "2027-07-10T12:00Z", "2027-07-10T18:30Z")]
    [InlineData("Asia/Singapore", "2027-07-10T12:00Z", "2027-07-10T16:00Z")] // its offset was another in 1970
    public void Logins_daily_timers_and_the_servers_periods_all_turn_at_local_midnight(string zoneId, string date, string turn)
    {
        var zone = Zones.Find(zoneId);
        Time.LetFramesDriveTheClock(DateTimeOffset.Parse(date), zone);
        var (now, midnight) = (NTPManager.Instance.time, (int)DateTimeOffset.Parse(turn).ToUnixTimeSeconds());
        var daily = new UpdateTimeObject();
        daily.start();

        // The daily timer aims two seconds past midnight, not at midnight itself.
        Assert.Equal((midnight, midnight + 2), (NTPManager.Instance.ZeroTimeStamp, daily.targetTime));
        Assert.Equal(midnight, new OpenSchedule(OpenConfigType.day, []).Turn(Now, zone, default).Ends);
        // The last second before midnight still belongs to today, so it is no first login. One
        // second later the day has changed.
        Assert.False(NTPManager.CheckFirstLoginByLastTime(now, midnight - 1));
        Assert.True(NTPManager.CheckFirstLoginByLastTime(midnight - 1, midnight));
    }

    [Fact]
    public void Without_a_network_only_the_server_of_this_machine_can_be_reached()
    {
        var (machine, asked) = (new Laptop(), 0);
        Device.Services = machine;
        EnterAs(SamplePlayer.Mid);
        NTPManager.Instance.canRetry = true;
        NTPManager.Instance.synchronizeStartEvent += () => asked++;
        machine.IsOnline = false;
        Assert.True(NTPManager.ConnectionEnabled);

        // Registered before the server is changed, so the setting is undone even if a check below
        // fails.
        AtEnd(static () => HttpConfig.UseServer(""));
        HttpConfig.UseServer("https://play.example", isRemote: true);
        Play(2);
        Assert.Equal((false, ChestErrorCode.ServerError), (NTPManager.ConnectionEnabled, Hub.checkCanOpenChest()));
        Assert.Equal(0, asked);

        machine.IsOnline = true;
        Play(2);
        Assert.Equal((true, ChestErrorCode.None), (NTPManager.ConnectionEnabled, Hub.checkCanOpenChest()));
        // Coming back online asks for the time exactly once, although retrying was allowed all
        // along.
        Assert.Equal(1, asked);
    }

    /// <summary>
    /// A device whose network the test can cut through IsOnline. Its other members do nothing of
    /// note.
    /// </summary>
    private sealed class Laptop : IDeviceServices
    {
        public string Clipboard { get; set; } = "";

        public bool KeepsScreenOn { set { } }

        public bool IsOnline { get; set; } = true;

        public void OpenAddress(string address) { }
    }
}
