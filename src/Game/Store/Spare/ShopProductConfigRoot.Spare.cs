namespace Game.Store;

partial class ShopProductConfigRoot
{
    public List<ShopProductConfig> getAllConfigs() => configList.FindAll(static row => row.Visible && row.ProductIdentifier != "");
}
