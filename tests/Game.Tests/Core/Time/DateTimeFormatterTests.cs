/*
 * Checks the text of durations and countdowns, the pool of formatters, and the table that keeps
 * equal strings once. A formatter remembers its last text and rebuilds it only when the shown
 * number, unit, pattern, type or language changes. Unit names, pool and string table are shared by
 * all tests, so tests refresh or clear them before relying on their state.
 */
using static Game.Core.DateTimeFormatMaxUnit;
using static Game.Core.DateTimeFormatType;

namespace Game.Tests.Core;

public class DateTimeFormatterTests
{
    /// <summary>The unit names are static, and may still be those of a test that loaded the game's texts.</summary>
    public DateTimeFormatterTests() => DateTimeFormatter.ChangeLanguage();

    /// <summary>
    /// Count limits the units shown, and units of zero are left out without using it up: 86401
    /// seconds give a day and a second. Auto takes the largest unit that fits. 604861 seconds are a
    /// week, a minute and a second, yet the second is dropped despite a count of 4. Colon also
    /// leaves out zeros and does not pad, so 3605 is 1:5, while Clock pads to two digits and lets
    /// the first unit grow past them, as in 100:00:00.
    /// </summary>
    [Theory]
    [InlineData(Day, Normal, 4, 0, "0秒")]
    [InlineData(Day, Normal, 4, 3725, "1小时2分钟5秒")]
    [InlineData(Day, Normal, 1, 3725, "1小时")]
    [InlineData(Day, Normal, 2, 90061, "1天1小时")] // the rest is dropped
    [InlineData(Day, Normal, 2, 86401, "1天1秒")] // units of zero do not count
    [InlineData(Auto, Normal, 4, 86399, "23小时59分钟59秒")]
    [InlineData(Auto, Normal, 4, 86400, "1天")]
    [InlineData(Auto, Normal, 4, 604861, "1周1分钟")]
    [InlineData(Week, Space, 2, 691200, "1 周1 天")]
    [InlineData(Week, Space, 2, 1209600, "2 周")]
    [InlineData(Hour, Colon, 3, 3605, "1:5")]
    [InlineData(Hour, Colon, 3, 0, "0秒")]
    [InlineData(Hour, DateTimeFormatType.Clock, 3, 3909, "01:05:09")]
    [InlineData(Hour, DateTimeFormatType.Clock, 3, 360000, "100:00:00")]
    [InlineData(Minute, DateTimeFormatType.Clock, 2, 65, "01:05")]
    public void A_time_is_written_in_its_units(
        DateTimeFormatMaxUnit unit, DateTimeFormatType type, int count, int seconds, string expected)
    {
        var formatter = new DateTimeFormatter(unit, type, count);

        Assert.Equal(expected, formatter.GetFormatString(seconds));
    }

    [Theory]
    [InlineData(Day, 2)]
    [InlineData(Week, 3)]
    public void A_form_that_does_not_exist_is_an_error(DateTimeFormatMaxUnit unit, int count)
    {
        // An unsupported combination does not throw. It writes zero seconds whatever the duration
        // and logs an error, which the next line expects.
        Assert.Equal("0秒", new DateTimeFormatter(unit, Space, count).GetFormatString(700000));
        ExpectError("DateTimeFormatter not supported");
    }

    [Fact]
    public void A_countdown_follows_every_change_and_rests_in_between()
    {
        var formatter = new DateTimeFormatter(Auto, Normal, 1);

        Assert.Equal("1天", formatter.GetFormatString(86400));
        Assert.Equal("1小时", formatter.GetFormatString(3600)); // the same number, another unit
        // The hour shown stays 1 for all these seconds, so the remembered text must be returned
        // without allocating anything.
        Assert.Equal(0, Living.BytesAskedBy(() =>
        {
            for (var second = 3601; second < 7200; second++)
                formatter.GetFormatString(second);
        }));

        formatter.FormatString = "还剩{0}";
        // Setting the pattern has to discard the remembered text, even though the shown number is
        // still 1.
        Assert.Equal("还剩1小时", formatter.GetFormatString(7199));
        formatter.SetFormatType(Minute, DateTimeFormatType.Clock, 2);
        // Minutes are the largest unit now, so 7199 seconds are 119 minutes and 59 seconds, not
        // carried into hours.
        Assert.Equal("还剩119:59", formatter.GetFormatString(7199));
    }

    [Fact]
    public void A_new_language_reaches_the_countdowns_on_screen()
    {
        var texts = LocalizableDataHandler.Instance;
        var formatter = new DateTimeFormatter(Minute, Normal, 1);
        Assert.Equal("2分钟", formatter.GetFormatString(120));

        var before = texts.TimeUnitM;
        texts.TimeUnitM = "分鐘";
        // Changing the text table alone is not enough: this call takes over the new unit names and
        // makes existing formatters drop their text, even for the same 120 seconds.
        DateTimeFormatter.ChangeLanguage();
        Assert.Equal("2分鐘", formatter.GetFormatString(120));

        texts.TimeUnitM = before;
        DateTimeFormatter.ChangeLanguage();
    }

    [Fact]
    public void A_formatter_that_was_given_back_starts_afresh_and_serves_one_screen()
    {
        // Emptying the pool first ensures that the formatter taken back below is the one given
        // back here.
        DateTimeFormatter.Clear();
        var first = DateTimeFormatter.CreateFormatter(Hour, DateTimeFormatType.Clock);
        first.FormatString = "[{0}]";
        first.GetFormatString(5);
        first.Dispose();
        // Giving it back twice must store it once, or the two requests for Minute below would
        // receive the same object and overwrite each other's settings.
        first.Dispose();

        var second = DateTimeFormatter.CreateFormatter(Minute);
        Assert.Same(first, second);
        // Neither the brackets nor the Clock type of the previous use may remain.
        Assert.Equal("5秒", second.GetFormatString(5));
        Assert.NotSame(second, DateTimeFormatter.CreateFormatter(Minute));
    }

    [Fact]
    public void Equal_texts_are_kept_once_until_they_are_cleared()
    {
        // Built at run time to get three separate objects with equal content; equal literals would
        // be one object already.
        var (one, two, three) = (new string('五', 9), new string('五', 9), new string('五', 9));

        Assert.Same(one, UniqueString.Intern(one));
        Assert.Same(one, UniqueString.Intern(two));
        UniqueString.Clear();
        Assert.Null(UniqueString.IsInterned(one));
        // After clearing, the first string offered becomes the kept one, so it is now two and no
        // longer one.
        Assert.Same(two, UniqueString.Intern(two));
        Assert.Same(two, UniqueString.Intern(three));
    }
}
