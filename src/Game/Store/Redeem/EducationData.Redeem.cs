using Messages;

namespace Game.State;

/// <summary>Gift codes: the server tells the rewards, and the record here ensures that they are given once.</summary>
partial class EducationData
{
    public event Action<RedeemInstance>? redeemSuccEvent;

    public RedeemDataRoot redeemDataRoot => RedeemDataHandler.Instance.dataRoot;

    /// <returns>The code's record, old or new; null for a type of code that this version does not know.</returns>
    public RedeemInstance? addRedeemByReward(RedeemGetModel model)
    {
        if (getRedeemInsByCode(model.Code) is { } known)
            return known;

        var record = redeemDataRoot.getData(model.Type)?.addInstanceData();
        record?.reloadDataByModel(model);
        saveRedeem();
        return record;
    }

    public RedeemInstance? getRedeemInsByCode(string code) =>
        redeemDataRoot.dataList.SelectMany(static kind => kind.instanceDatas).FirstOrDefault(record => record.code == code);

    /// <returns>The given rewards; null if they were already claimed.</returns>
    public SimpleRewardListConfig? claimRedeem(RedeemInstance record) =>
        record.status == RedeemStatus.Unlock ? claimRedeemReward(record, instantiateReward(record.rewardList)) : null;

    /// <inheritdoc cref="claimRedeem"/>
    public SimpleRewardListConfig? claimRedeemReward(RedeemInstance record, SimpleRewardListConfig reward)
    {
        if (!record.claim())
            return null;

        redeemSuccEvent?.Invoke(record);
        claimReward(reward, RewardChannel.Redeem);
        saveRedeem();
        return reward;
    }

    public void saveRedeem() => addCacheData("redeem");
}
