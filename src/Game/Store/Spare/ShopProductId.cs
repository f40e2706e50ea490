namespace Game.Store;

public static class ShopProductId
{
    public const int BuyGold = 7;
    public const int BuyEnergy = 8;
}
