namespace Game.Store;

partial class StoreDataRoot
{
    public List<StoreItemData> wshdPackDataList => Items(1601, 1602, 1603, 1604);

    public List<StoreItemData> cxhdPackDataList => Items(2100, 2101, 2102, 2103, 2104, 2105);

    public List<StoreItemData> znhdPackDataList => Items(2301, 2302, 2303, 2304);

    public StoreItemData? educationPackData => getData(1110);

    public StoreItemData? openCerePack => getData(11040);

    public StoreItemData? patron1Pack => getData(1300);

    public StoreItemData? patron2Pack => getData(1301);

    public StoreModuleData? normalPackModule => modules.GetValueOrDefault(30);

    public StoreModuleData? weekPackModule => modules.GetValueOrDefault(31);

    public StoreModuleData? monthPackModule => modules.GetValueOrDefault(32);

    public void addGemGiftBuyCount()
    {
        if (currDayGemGiftBuyStat)
            return;

        currDayGemGiftBuyStat = true;
        gemGiftBuyCount++;
        gemGiftStageRewardList.ForEach(stage => stage.unlock(gemGiftBuyCount));
    }
}
