using Messages;

namespace Game.Store;

public enum RedeemStatus
{
    /// <summary>Its rewards are not claimed yet.</summary>
    Unlock = 0,

    Claim = 1,
    Invalid = 2,
}

/// <summary>A code that the server has accepted. The record is kept for ever, so that the code pays once.</summary>
public sealed partial class RedeemInstance : SimpleInstance<RedeemConfig>
{
    [Saved] public string code { get; private set; } = "";

    [Saved] public RedeemStatus status { get; private set; }

    /// <summary>By reward key, as sent by the server.</summary>
    public Dictionary<string, object?> rewards { get; private set; } = [];

    public SimpleRewardListConfig rewardList => new(rewards);

    /// <summary>Whether the player has to choose something first.</summary>
    public bool containsBucketReward => rewardList.containsAsyncReward();

    public void reloadDataByModel(RedeemGetModel model)
    {
        code = model.Code;
        rewards = model.Rewards.ToDictionary(static pair => pair.Key, static object? (pair) => pair.Value);
    }

    /// <returns>Whether it had not been claimed.</returns>
    public bool claim()
    {
        if (status != RedeemStatus.Unlock)
            return false;

        status = RedeemStatus.Claim;
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDict("rs", rewards);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        rewards = parameters.dictionaryValue("rs") ?? [];
    }
}
