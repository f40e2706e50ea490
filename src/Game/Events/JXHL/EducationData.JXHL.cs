namespace Game.State;

/// <summary>The parcel event: gives the free parcel and sells the others.</summary>
partial class EducationData
{
    /// <summary>The player received a parcel. Carries its content.</summary>
    public event Action<SimpleRewardListConfig>? paidJXHLEvent;

    public JXHLDataRoot? jxhlDataRoot => JXHLDataHandler.Instance.dataRoot;

    public void jxhlClaimFreeReward(JXHLItemData item)
    {
        if (jxhlDataRoot is not { isOpen: true } data || !item.claim())
            return;

        var given = GiveOfEvent(data, item.config.reward);
        paidJXHLEvent?.Invoke(given);
    }

    private void startJXHL() => SellByPrefix(ShopProductType.JXHL, (_, product) => jxhlClaimIAPReward(product, markClaim: true));

    /// <summary>Gives a parcel's content as a reward from elsewhere; the parcel itself can still be bought.</summary>
    /// <param name="item">The parcel's id; 0 for all that are not yet bought.</param>
    private void GiveJXHLPack(int item)
    {
        if (jxhlDataRoot is not { } data)
            return;

        var id = item == 0 ? data.config.BuyAllShopProductId : data.getData(item)?.config.ShopProductId ?? 0;
        if (shopProductConfigRoot.getConfig(id) is { } product)
            jxhlClaimIAPReward(product, markClaim: false);
    }

    /// <returns>Whether it is a product of this event.</returns>
    private bool jxhlClaimIAPReward(ShopProductConfig product, bool markClaim)
    {
        if (jxhlDataRoot is not { } data
            || product.ProductId != data.config.BuyAllShopProductId && !data.dataList.Exists(item => item.config.ShopProductId == product.ProductId))
            return false;

        var content = data.claim(product.ProductId, markClaim);
        content.add(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.VIPPoint, product.VipPoint));
        var given = GiveOfEvent(data, content);
        paidJXHLEvent?.Invoke(given);
        StatManager.gt_raw(JXHLDataRoot.StatActName, "click", product.Title);
        return true;
    }
}
