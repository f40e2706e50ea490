/*
 * Checks that additions raise finalCount to 15.9 while IntCount cuts the bare 10.9 to 10, and that
 * cloning or reloading drops them.
 */
namespace Game.Tests.Data.Configs;

public class ObjectKeyCountTests
{
    [Fact]
    public void What_others_put_on_top_counts_until_the_amount_is_set_anew()
    {
        var gold = new ObjectKeyCount("gold", 10.9);
        gold.addition!["vip"] = 5;

        Assert.Equal(15.9, gold.finalCount, 6);
        Assert.Equal(10, gold.IntCount);
        Assert.Equal(10.9, gold.Clone().finalCount);

        gold.RealodData("gem", 1);
        Assert.Equal(1, gold.finalCount);
    }
}
