/*
 * Follows one property through its kinds of shares, each kept under a name, checking the result
 * after each step up to a clear.
 */
namespace Game.Tests.Battle;

public sealed class UnitPropertyObjectTests
{
    [Fact]
    public void Everybody_has_a_share_in_a_property()
    {
        var strength = new UnitPropertyObject();
        strength.setBaseValue(100);
        strength.setBaseRate("ring", 0.5);
        Assert.Equal(150, strength.result);
        strength.setRate("rage", 3);
        // A second rate under the same name replaces the first: 150 * 2, not 150 * 3 * 2.
        strength.setRate("rage", 2);
        Assert.Equal(300, strength.result);
        strength.setMax("hat", 10);
        // The max share joins after the base rate but before the rate: (100 * 1.5 + 10) * 2 = 320.
        Assert.Equal(320, strength.result);
        strength.setBaseRate("rain", 1, byExtraRate: true);
        strength.setBase("belt", 10);
        strength.setBase("belt", 10, byAdd: true);
        Assert.Equal((120 * 1.5 * 2 + 10) * 2, strength.result);
        Assert.Equal((20, 0.5, 1, 10, 0), (strength.getBase("belt"), strength.getBaseRate("ring"), strength.getExtraRate("rain"),
            strength.getMax("hat"), strength.getMax("ring")));

        strength.clear();
        Assert.Equal(0, strength.result);
        // Brings back the base of 100 after the clear. The ring, hat, rain and belt are gone, but
        // the rate of 2 remains, hence 200.
        strength.setBaseMax();
        Assert.Equal(200, strength.result); // rage lasts
    }
}
