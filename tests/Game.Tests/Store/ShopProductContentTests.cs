namespace Game.Tests.Store;

public sealed class ShopProductContentTests : GameTest
{
    [Fact]
    public void Whatever_can_be_paid_for_is_delivered()
    {
        var hub = SamplePlayer.Late.LoadHub();

        Assert.Equal([], hub.shopProductConfigRoot.configList.Where(product => !hub.IsDelivered(product)).Select(product => $"{product.id} {product.Type}"));
    }

    /// <summary>Two events pay for the points that a player's orders have brought, and read them from the products.</summary>
    [Fact]
    public void Each_product_tells_its_vip_points()
    {
        var products = SamplePlayer.Late.LoadHub().shopProductConfigRoot.configList;

        Assert.Equal([], products.Where(static product => product.VipPoint != MathF.Round(product.Price * 10)).Select(product => product.id));
    }
}
