namespace Game.State;

/// <summary>What others ask of the <see cref="ChestOrders"/>.</summary>
partial class EducationData
{
    private ChestOrders chestOrders => field ??= new(this);

    public bool svrOrderPurchasing => chestOrders.svrOrderPurchasing;
    public SvrOrderInstance? svrOrderInst => chestOrders.svrOrderInst;
    public void saveClrOrder() => chestOrders.Save();
    private void openChest(int chestId, int costId, int chestCount, int storeItemId) =>
        chestOrders.openChest(chestId, costId, chestCount, storeItemId);
    private void startSvrOrder() => chestOrders.Start();
}
