/*
 * Checks number formatting, rounding, angles, throwing and random ranges. The deterministic
 * helpers are compared with fixed values. The random ones are drawn 500 times, which makes missing
 * one of two or three possible values practically impossible. Seeded or fixed Random objects cover
 * repeatability and the upper end.
 */
namespace Game.Tests.Core;

public class NumberTests
{
    [Fact]
    public void Numbers_are_shown_in_words_in_colour_or_as_percent()
    {
        Assert.Equal(["零", "三", "十"], [IntConvert.toLocalNum(0), IntConvert.toLocalNum(3), IntConvert.toLocalNum(10)]);
        Assert.Equal("[color=#FF6600]12[/color]", IntConvert.colorString(12));
        Assert.Equal("[color=#FFF]0.3[/color]", FloatConvert.colorString(0.1f + 0.2f, "#FFF"));
        Assert.Equal("[color=#FF6600]1.3[/color]", FloatConvert.colorString(1.26f, format: "{0:0.0}"));
        // The default format has no decimals, so 12.5 is shown as 13. A format passed in keeps the
        // half.
        Assert.Equal(["13%", "50%", "12.5%"], [FloatConvert.rateString(0.125f), FloatConvert.rateString(0.5f), FloatConvert.rateString(0.125f, "{0:0.0}%")]);
    }

    /// <summary>
    /// Halves go to the even digit: 2.25 is 22.5 tenths and becomes 22, while 2.35 is 23.5 tenths
    /// and becomes 24. A round of 10 makes the step a hundredth, so 1.005 becomes 100 hundredths.
    /// </summary>
    [Theory]
    [InlineData(2.25f, 1, 2.2f)]
    [InlineData(2.35f, 1, 2.4f)]
    [InlineData(1.005f, 10, 1f)]
    public void Numbers_are_rounded_to_a_tenth_or_a_fraction_of_it(float number, int round, float expected) =>
        Assert.Equal(expected, FloatConvert.toRound(number, round));

    /// <summary>
    /// Whole turns are added or taken until the angle is within 180 degrees of the target: 1000
    /// loses three turns and gives -80. A distance of exactly 180 is left alone.
    /// </summary>
    [Theory]
    [InlineData(350, 0, -10)]
    [InlineData(-190, 0, 170)]
    [InlineData(180, 0, 180)]
    [InlineData(-10, 360, 350)]
    [InlineData(1000, 0, -80)]
    public void Angles_move_by_whole_turns(float angle, float target, float expected) =>
        Assert.Equal(expected, FloatConvert.standardByAngle(angle, target));

    /// <summary>
    /// With speed 10 and gravity 9.8, a point 10 away on the same height needs sin(2a) = 0.98, so a
    /// is 39.3 or, for the high arc, 50.7 degrees. Throwing left mirrors this to 140.7. Straight up
    /// and down have angles of their own, as x is 0 there.
    /// </summary>
    [Theory]
    [InlineData(10, 0, false, 39.3)]
    [InlineData(10, 0, true, 50.7)]
    [InlineData(-10, 0, false, 140.7)]
    [InlineData(0, 3, false, 90)]
    [InlineData(0, -3, false, 270)]
    public void The_angle_of_a_throw(float x, float y, bool high, double expected) =>
        Assert.Equal(expected, Algorithm.getAngleToPointByPara(default, new Vector2(x, y), 10, 9.8f, high), 0.05);

    [Fact]
    public void Less_than_nothing_counts_as_zero_and_half_bright_as_dark()
    {
        Assert.True(FloatConvert.isZero(-3) && !FloatConvert.isAbsZero(-3) && FloatConvert.isAbsZero(-0f) && !FloatConvert.isZero(0.001f));
        // Raising blue alone to 0.6 ends the darkness although the mean is still below 0.5, so the
        // mean does not decide.
        Assert.True(ColorConvert.isDarkColor(new Color(0.4f, 0.4f, 0.4f)) && !ColorConvert.isDarkColor(new Color(0.4f, 0.4f, 0.6f)));
    }

    [Fact]
    public void Random_numbers_stay_in_their_range()
    {
        // Reversed bounds return the first one instead of throwing.
        Assert.Equal([3, 5], [IC.GetRandom(3, 3), IC.GetRandom(5, 2)]);
        // The index is the remainder: 10 by 4 leaves 2, and a negative number keeps its sign. A
        // length of 0 gives 0 and does not divide.
        Assert.Equal([2, -2, 0], [IntConvert.toRandomIndex(4, 10), IntConvert.toRandomIndex(4, -10), IntConvert.toRandomIndex(0, 10)]);
        Assert.Equal([0, 1, 2, 3, 4], IntConvert.toNonRepeatedIndexes(5, 5).Order());
        Assert.Equal([1, 2, 3], Enumerable.Range(0, 500).Select(_ => IC.GetRandom(1, 3)).Distinct().Order());
        // RangeObject<int> leaves out its upper end, unlike IC.GetRandom above, which includes it.
        Assert.Equal([3, 4], Enumerable.Range(0, 500).Select(_ => (int)new RangeObject<int>(3, 5)).Distinct().Order());
        Assert.All(Enumerable.Range(0, 500), _ => Assert.InRange(FC.GetRandom(-2, 2), -2, 2));
        Assert.All(Enumerable.Range(0, 500), _ => Assert.InRange<float>(new RangeObject<float>(-1, 0), -1, 0));
        Assert.All(Enumerable.Range(0, 500), _ => Assert.InRange(FloatConvert.toCCRandomMINUS11(2), -2, 2));

        var (one, other) = (new Random(7), new Random(7));
        Assert.Equal(FloatConvert.toCCRandom01ByRandom(3, one), FloatConvert.toCCRandom01ByRandom(3, other));
        Assert.Equal(1f, RandomSync.CCRANDOM_0_1ByRandom(new Highest()));
    }

    /// <summary>
    /// Returns the largest value that Random.Next() can give, to show that the result reaches 1
    /// exactly.
    /// </summary>
    private sealed class Highest : Random
    {
        public override int Next() => int.MaxValue - 1;
    }
}
