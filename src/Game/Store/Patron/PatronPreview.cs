namespace Game.Store;

/// <summary>The patron cards outside the store.</summary>
public sealed class PatronPreview : PlayerPreview
{
    public PatronPreview() : base(SamplePlayer.Mid)
    {
        Open("the offer beside an equipment reset", () => new EquipmentResetWindow(
            Hub.equipmentDataRoot.dataList.SelectMany(static kind => kind.instanceDatas).MaxBy(static piece => piece.level)!));
        Open("a day's payment", () =>
        {
            DevSteps.Give("patron1300", 1);
            return new RewardWindow(Hub.PatronCards[0].getDailyReward()) { patronDataList = [Hub.PatronCards[0]] };
        });
    }
}
