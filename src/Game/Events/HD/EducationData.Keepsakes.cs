namespace Game.State;

/// <summary>An event comes back with the same portrait or title. He who has it already gets gems in its place.</summary>
partial class EducationData
{
    public const int GemsForKeepsake = 30;

    public event Action? KeepsakeTraded;

    /// <summary>A portrait or a lasting title that he has: a second one would be nothing.</summary>
    public bool IsOwnedKeepsake(SimpleRewardConfig reward) =>
        reward is { rewardType: SimpleRewardType.Avatar } or { rewardType: SimpleRewardType.Title, count: PlayerTitleData.ForEver }
        && isPlayerOwnReward(reward);

    private void TradeOwnedKeepsakes(SimpleRewardListConfig list)
    {
        if (list.rewardList.RemoveAll(IsOwnedKeepsake) is not (> 0 and var traded))
            return;

        list.add(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gem, traded * GemsForKeepsake));
        KeepsakeTraded?.Invoke();
    }
}
