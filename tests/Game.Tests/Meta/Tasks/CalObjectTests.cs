/*
 * Feeds amounts to a CalObject under each counting rule and compares its answers, joined as
 * digits, and its final counts with a table.
 */
namespace Game.Tests.Meta;

public sealed class CalObjectTests
{
    [Theory]
    [InlineData("add", 0, 0, new[] { 0.0 }, "2", 0, 0)]
    [InlineData("unknown", 5, 0, new[] { 2.0, 3, 1 }, "122", 6, 0)]
    [InlineData("oneDay", 5, 0, new[] { 4.0, 1 }, "12", 5, 0)]
    [InlineData("max", 9, 0, new[] { 7.0, 3, 9 }, "112", 9, 0)]
    [InlineData("more", 3, 50, new[] { 49.0, 50, 120 }, "133", 2, 120)]
    [InlineData("equal", 2, 50, new[] { 49.999, 50, 51, 50 }, "1312", 2, 50)]
    [InlineData("moreDay", 3, 100, new[] { 60.0, 50, 1 }, "133", 2, 111)]
    [InlineData("moreThenRefresh", 2, 30, new[] { 40.0, 10, 20 }, "312", 2, 30)]
    [InlineData("moreDayAdd", 0, 30, new[] { 20.0, 10 }, "13", 0, 30)]
    public void Each_rule_counts_its_own_way(
        string rule, double target, double threshold, double[] amounts, string answers, double count, double count2)
    {
        var counter = new CalObject();
        counter.reload(0, target, 0, threshold, Cal.GetType(rule));
        var isDayRule = counter.cal is Cal.MoreDay or Cal.MoreThenRefresh or Cal.MoreDayAdd;

        // Day rules take the amount as second argument. For "equal" with threshold 50, the amounts
        // 49.999, 50, 51, 50 give 1, 3, 1, 2: a miss, a match, a miss, and the match that reaches
        // target 2.
        var given = string.Concat(amounts.Select(amount => (int)(isDayRule ? counter.statCount(1, amount) : counter.statCount(amount, 0))));

        Assert.Equal((answers, count, count2), (given, counter.count, counter.count2));
    }
}
