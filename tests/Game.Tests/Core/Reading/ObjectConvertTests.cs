/*
 * Fixes how a loose value becomes a number, flag, text or list, how large amounts are shortened
 * for display, and how values are merged, copied and reached by name. Conversions give the default
 * for null only; what cannot be read throws, and the type of the exception is part of the rule.
 * The small classes at the end are targets for the copy and reflection tests.
 */
namespace Game.Tests.Core;

public class ObjectConvertTests
{
    /// <summary>
    /// Halves go to the even neighbour: 2.5 to 2, 3.5 to 4. The range is checked after rounding, so
    /// 2147483647.4 still fits.
    /// </summary>
    [Theory]
    [InlineData(2.5, 2)]
    [InlineData(3.5, 4)]
    [InlineData(-2.5, -2)]
    [InlineData(-2.7f, -3)]
    [InlineData(" -7 ", -7)]
    [InlineData(true, 1)]
    [InlineData(2147483647.4, int.MaxValue)]
    [InlineData(null, 9)]
    public void Whole_numbers_round_to_the_nearest(object? value, int expected) =>
        Assert.Equal(expected, ObjectConvert.toInt(value, 9));

    /// <summary>
    /// Text must be a whole number as written, so "7.0" fails although a double of 7.0 would not.
    /// 2147483647.5 rounds up past the largest int and overflows.
    /// </summary>
    [Theory]
    [InlineData("7.0", typeof(FormatException))]
    [InlineData("", typeof(FormatException))]
    [InlineData(3000000000L, typeof(OverflowException))]
    [InlineData("3000000000", typeof(OverflowException))]
    [InlineData(2147483647.5, typeof(OverflowException))]
    [InlineData(double.NaN, typeof(OverflowException))]
    [InlineData(new[] { 1 }, typeof(InvalidCastException))]
    public void What_is_no_whole_number_throws(object value, Type error) =>
        Assert.Throws(error, () => ObjectConvert.toInt(value));

    /// <summary>
    /// Spaces around the text and commas between thousands are accepted: 1,234.5e1 is 1234.5 times
    /// 10.
    /// </summary>
    [Theory]
    [InlineData(" 1,234.5e1 ", 12345)]
    [InlineData("-.5", -0.5)]
    [InlineData(true, 1)]
    [InlineData(null, 9)]
    public void Fractions_are_read_from_texts_and_flags(object? value, double expected) => Assert.Equal(expected, ObjectConvert.toDouble(value, 9));

    /// <summary>
    /// A text too large for the type throws instead of turning into infinity.
    /// </summary>
    [Theory]
    [InlineData("NaN", typeof(FormatException))]
    [InlineData("1e999", typeof(OverflowException))]
    [InlineData("1.5x", typeof(FormatException))]
    public void What_is_no_fraction_throws(string value, Type error) =>
        Assert.Throws(error, () => ObjectConvert.toFloat(value));

    /// <summary>
    /// Case and outer spaces do not matter, and a number is true unless it is zero, which NaN is
    /// not.
    /// </summary>
    [Theory]
    [InlineData("false ", false)]
    [InlineData("TRUE", true)]
    [InlineData(0.0, false)]
    [InlineData(double.NaN, true)]
    [InlineData(2L, true)]
    [InlineData(null, true)]
    public void Words_and_numbers_are_read_as_flags(object? value, bool expected) => Assert.Equal(expected, ObjectConvert.toBool(value, true));

    [Theory]
    [InlineData("1")]
    [InlineData("yes")]
    public void Numbers_in_text_are_no_flags(string value) =>
        Assert.Throws<FormatException>(() => ObjectConvert.toBool(value));

    /// <summary>
    /// A double is written with up to 15 digits and a float with 7, so 0.30000000000000004 shows as
    /// 0.3 and 12345678 as 1.234568E+07. Exponents begin at 1E+15 for doubles and below 0.0001.
    /// </summary>
    [Theory]
    [InlineData(0.1 + 0.2, "0.3")]
    [InlineData(0.1f, "0.1")]
    [InlineData(-0.0, "0")]
    [InlineData(100.0, "100")]
    [InlineData(0.0001, "0.0001")]
    [InlineData(0.00001, "1E-05")]
    [InlineData(1e15, "1E+15")]
    [InlineData(12345678f, "1.234568E+07")]
    [InlineData(-5L, "-5")]
    [InlineData(true, "True")]
    [InlineData(null, "none")]
    public void Numbers_are_written_without_noise_in_their_last_digits(object? value, string expected) => Assert.Equal(expected, ObjectConvert.toString(value, "none"));

    [Fact]
    public void A_value_of_another_kind_is_no_list_and_gives_no_default()
    {
        List<object?> fallback = [1];
        // The 5 is present but no list, so it gives null and not the fallback; toObjectList wraps
        // it instead.
        Assert.Null(ObjectConvert.toList(5, fallback));
        Assert.Same(fallback, ObjectConvert.toList(null, fallback));
        Assert.Equal([5], ObjectConvert.toObjectList(5, fallback));
    }

    /// <summary>
    /// Below 1000 the value is rounded, from there on it is cut to three digits: 99999 gives 99.9K,
    /// where rounding would give 100K. After Y come pairs of letters, counted like digits from AA
    /// at 1e27. 1e308 is 100 times 1e306, which lies 93 steps after AA; 93 is 3 times 26 plus 15,
    /// hence DP.
    /// </summary>
    [Theory]
    [InlineData(null, "0")]
    [InlineData(998.5, "998")]
    [InlineData(998.6, "999")]
    [InlineData(999.4, "999")]
    [InlineData(-1234567, "-1234567")]
    [InlineData(1000, "1.00K")]
    [InlineData(1500, "1.50K")]
    [InlineData(12345, "12.3K")]
    [InlineData(99999, "99.9K")]
    [InlineData(123456, "123K")]
    [InlineData(1234567, "1.23M")]
    [InlineData(1e24, "1.00Y")]
    [InlineData(1e27, "1.00AA")]
    [InlineData(1e30, "1.00AB")]
    [InlineData(1e102, "1.00AZ")]
    [InlineData(2.5e105, "2.50BA")]
    [InlineData(1e308, "100DP")]
    public void Large_numbers_show_three_digits(object? value, string expected) =>
        Assert.Equal(expected, ObjectConvert.toMPString(value));

    [Fact]
    public void Every_power_of_ten_gets_its_own_suffix()
    {
        // Covers 1e3 to 1e306. The check for "1.00" catches a division that lands just below 1 and
        // would show as 0.99 or as 999 of the step before.
        var shown = Enumerable.Range(1, 102).Select(static thousands => ObjectConvert.toMPString(double.Parse($"1e{3 * thousands}"))).ToList();

        Assert.All(shown, static text => Assert.StartsWith("1.00", text));
        Assert.Distinct(shown);
    }

    [Fact]
    public void Large_numbers_have_a_longer_form_and_one_with_a_sign()
    {
        // The longer form writes numbers in full up to 99998 and shortens from 99999 on.
        Assert.Equal(["99998", "99.9K"], [ObjectConvert.toMPLString(99998), ObjectConvert.toMPLString(99999)]);
        Assert.Equal(
            ["+3", "-3", "-0", "+150K", "-123K"],
            new[] { 2.1, -2.5, 0, 150000, -123456.7 }.Select(ObjectConvert.toMPNString));
        Assert.Equal("+3", ObjectConvert.toMPNString(2.1f));
    }

    [Fact]
    public void Merging_lays_one_value_over_another()
    {
        object? a = new Dictionary<string, object?> { ["x"] = 1, ["y"] = new List<object?> { 1, 2 } };
        object? b = new Dictionary<string, object?> { ["y"] = new List<object?> { null, 5, 6 }, ["z"] = 2 };
        ObjectConvert.replaceValue(ref a, ref b);
        // Lists merge by place: null leaves the 1 alone, 5 replaces the 2, and 6 is added at the
        // end.
        Assert.Equal("""{"x":1,"y":[1,5,6],"z":2}""", JsonParse.SerializeObject(a));
    }

    [Fact]
    public void A_deep_copy_keeps_what_was_shared_and_shares_nothing_with_the_original()
    {
        var leaf = new Leaf { Name = "a" };
        // The same leaf is used as a field, a list element and a dictionary key, so a copier that
        // forgets what it has already copied would make three of it.
        var tree = new Tree { First = leaf, All = { leaf }, ByLeaf = { [leaf] = [1, 2] } };
        // The loop would make a simple recursive copy run forever.
        tree.Self = tree;

        var copy = ObjectConvert.deepCopy(tree)!;

        Assert.NotSame(leaf, copy.First);
        Assert.Equal("a", copy.First!.Name);
        Assert.Same(copy.First, copy.All[0]);
        Assert.Same(copy, copy.Self);
        // Leaf is hashed by identity, so this lookup works only if the copied dictionary is filled
        // anew with the copied key.
        Assert.Equal([1, 2], copy.ByLeaf[copy.First]);
        Assert.NotSame(tree.ByLeaf[leaf], copy.ByLeaf[copy.First]);
        Assert.Throws<NotSupportedException>(() => ObjectConvert.deepCopy(new Action(() => { })));
    }

    [Fact]
    public void Members_are_found_by_name()
    {
        var target = new Named();
        ObjectConvert.invokeMethod(target, "Hit", [3]);
        ObjectConvert.invokeMethod(target, "Hit", ["4"]);
        // No overload takes a double, so this call does nothing, and neither does the one to a
        // missing method.
        ObjectConvert.invokeMethod(target, "Hit", [2.5]);
        ObjectConvert.invokeMethod(target, "Missing", null);
        Assert.Equal("int 3 text 4 ", target.Heard);
        // Reflection normally wraps such an error in a TargetInvocationException; here the caller
        // must get the error itself.
        Assert.Throws<TimeoutException>(() => ObjectConvert.invokeMethod(target, "Fail", null));
        Assert.Equal("made", ObjectConvert.invokeStaticMethod<string>(typeof(Named), "Make"));
        // Static members of a base class are not found through a derived type by default, so the
        // lookup has to go up to Named.
        Assert.Equal(7, ObjectConvert.getStaticProperty<int>(typeof(NamedChild), "Seven"));
        Assert.Null(ObjectConvert.getStaticProperty<string>(typeof(NamedChild), "Seven"));
    }

    private sealed class Leaf
    {
        public string Name = "";
    }

    private sealed class Tree
    {
        public readonly List<Leaf> All = [];
        public readonly Dictionary<Leaf, int[]> ByLeaf = [];
        public Leaf? First;
        public Tree? Self;
    }

    private class Named
    {
        public string Heard = "";

        public static int Seven => 7;

        /// <summary>
        /// Hit, Fail and Make are not public, so the tests also show that hidden members are
        /// reached.
        /// </summary>
        protected void Hit(int damage) => Heard += $"int {damage} ";

        protected void Hit(string damage) => Heard += $"text {damage} ";

        protected void Fail() => throw new TimeoutException();

        private static string Make() => "made";
    }

    private sealed class NamedChild : Named;
}
