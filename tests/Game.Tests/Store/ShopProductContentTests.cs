namespace Game.Tests.Store;

public sealed class ShopProductContentTests : GameTest
{
    [Fact]
    public void Whatever_can_be_paid_for_is_delivered()
    {
        var hub = SamplePlayer.Late.LoadHub();

        Assert.Equal([], hub.shopProductConfigRoot.configList.Where(product => !hub.IsDelivered(product)).Select(product => $"{product.id} {product.Type}"));
    }
}
