/*
 * Checks how shares set under a name combine with a base value into one result, for numbers and
 * for booleans. The rule given to the constructor decides how they combine, and each test sets,
 * changes or removes shares and reads the result again.
 */
namespace Game.Tests.Battle;

public sealed class SharedValueTests
{
    [Theory]
    [InlineData(UnitCalculate.Add, 10, 0.2, 0.5, 10.7)]
    [InlineData(UnitCalculate.Mul, 10, 1.2, 1.5, 18)]
    [InlineData(UnitCalculate.Max, 0, -3, -1, 0)]
    [InlineData(UnitCalculate.Max, 1, 5, 2, 5)]
    [InlineData(UnitCalculate.MinusMul, 0, 0.2, 0.5, 0.6)]
    [InlineData(UnitCalculate.Or, 10, 1, 2, 10)]
    public void Shares_make_up_one_number(UnitCalculate rule, double baseValue, double book, double ring, double result)
    {
        var value = new MultiplyObjectByDouble(baseValue, rule);
        value.set("book", book);
        value.set("ring", ring);
        Assert.Equal(result, value.result, 12);

        value.remove("ring");
        value.remove("book");
        // Compared without a tolerance, so rounding left behind by a removed share would fail
        // here.
        Assert.Equal(baseValue, value.result);
    }

    [Fact]
    public void A_share_can_grow_bit_by_bit()
    {
        var value = new MultiplyObjectByDouble(2, UnitCalculate.Mul);
        value.set("book", 3);
        // byAdd raises the share itself to 3 + 1 = 4, giving 2 * 4 = 8 and not 2 * 3 * 1.
        value.set("book", 1, byAdd: true);
        Assert.Equal(8, value.result);
        value.setBaseValue(5);
        Assert.Equal(20, value.result);
    }

    [Fact]
    public void A_lamp_is_lit_as_long_as_anybody_wants_it()
    {
        var lamp = new MultiplyObjectByBool(false, UnitCalculate.Or);
        var seen = new List<bool>();
        lamp.valueChangeEvent += () => seen.Add(lamp.result);
        lamp.set("mail", true);
        lamp.set("shop", true);
        lamp.set("mail", false);
        Assert.True(lamp.result);
        lamp.set("shop", false);
        // The event comes with a change of the result, not with each set: two of the four calls
        // change nothing.
        Assert.Equal([true, false], seen);
    }

    [Fact]
    public void A_gate_is_open_until_one_who_has_agreed_takes_it_back()
    {
        var gate = new MultiplyObjectByBool(true, UnitCalculate.And);
        gate.set("guard", false); // never asked
        Assert.True(gate.result);
        gate.set("guard", true);
        gate.set("guard", false);
        Assert.False(gate.result);
    }
}
