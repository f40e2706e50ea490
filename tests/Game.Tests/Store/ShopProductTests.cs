/*
 * Checks which product row an order refers to and how prices are written, using a table of two
 * rows that share one identifier.
 */
namespace Game.Tests.Store;

public sealed class ShopProductTests : GameTest
{
    public ShopProductTests()
    {
        // The hub is loaded first, because the small table that follows replaces the product rows
        // that came with it.
        SamplePlayer.New.LoadHub();
        EmptyTables.Load(ShopProductDataHandler.Instance, """
            {"config": {"11": {"productIdentifier": "pack", "price": 4.99}, "12": {"productIdentifier": "pack", "price": 30}}}
            """);
    }

    private static ShopProductConfigRoot Products => ShopProductDataHandler.Instance.configRoot;

    /// <summary>
    /// Row 12 shares the identifier, so the order may name it. An unknown row or extra text of
    /// another shape falls back to 11, the first row with that identifier.
    /// </summary>
    [Theory]
    [InlineData("""{"shopProductId": 12}""", 12)]
    [InlineData("""{"shopProductId": 99}""", 11)]
    [InlineData("[12]", 11)]
    [InlineData("", 11)]
    public void An_order_may_name_one_of_the_rows_that_share_an_identifier(string extra, int row)
    {
        var order = new IAPInstance();
        order.reloadByModel(new Messages.IAPInstModel { ProductId = Products.getConfig(11)!.ProductIdentifier, ExtraParam = extra });
        Assert.Equal(row, order.Product!.id);
    }

    [Fact]
    public void Every_price_is_play_money()
    {
        var (cheap, round) = (Products.getConfig(11)!, Products.getConfig(12)!);
        // Doubling 4.99 gives 9 and not 9.98, whereas a price passed in directly keeps its
        // fraction, as in 9.50.
        Assert.Equal(
            ["戲銀 4.99", "戲銀 9", "戲銀 9.50", "戲銀 45"],
            [cheap.getProductPrice(), cheap.getProductPriceByRate(2), cheap.formatAnotherPrice(9.5m), round.formatAnotherPrice(45)]);
    }
}
