namespace Game.Tests.Net;

public sealed class NTPManagerTests : GameTest
{
    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    public void The_first_login_of_a_day_turns_with_the_games_midnight(int month)
    {
        var berlin = TimeZoneInfo.FindSystemTimeZoneById("Europe/Berlin");
        Time.LetFramesDriveTheClock(new DateTimeOffset(2027, month, 10, 12, 0, 0, TimeSpan.Zero), berlin);
        var (noon, midnight) = (NTPManager.Instance.time, NTPManager.Instance.ZeroTimeStamp);
        Assert.False(NTPManager.CheckFirstLoginByLastTime(noon, midnight - 1));
        Assert.True(NTPManager.CheckFirstLoginByLastTime(midnight - 1, midnight));
    }
}
