namespace Game.State;

partial class EducationData
{
    public int getStoreKeyTotal() => Resource.KeyResource.Sum(key => (int)resourceCount(key));

    public void addGemGiftBuyCount()
    {
        storeDataRoot.addGemGiftBuyCount();
        saveStore();
    }

    public IAPInstance? getIAPInstance(int id) => iapDataRoot.getInstance(id);

    public string getShopProductName(ShopProductConfig product) => LocalizedUtils.StringForKey(product.Title);

    public string getShopProductName(string identifier) => shopProductConfigRoot.getConfigByIdentifier(identifier) is { } product
        ? getShopProductName(product)
        : LocalizedUtils.Format("未知商品({0})", identifier);

    /// <summary>Counts a purchase towards the product's own limit.</summary>
    public void claimShopProductReward(ShopProductConfig product)
    {
        shopProductDataRoot.getData(product.id)!.currentCount++;
        saveShopProduct();
    }

    public void saveShopProduct() => addCacheData("shopProduct");
}
