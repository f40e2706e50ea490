using Messages;

namespace Game.Modes;

public enum TourStatus { Normal = 1, Stay = 2 }

/// <summary>
/// A cell and the last visit to it. With a raid or a ruin, the visit stays open until that is settled, also after a restart.
/// </summary>
public sealed partial class TourData : UnitSimpleData<TourConfig>
{
    [Saved] public TourStatus status { get; private set; }

    /// <summary>The multiple of the base reward that was drawn for this visit.</summary>
    [Saved] public float rate { get; private set; }

    /// <summary>Number of picks in the open raid.</summary>
    [Saved] public int step { get; private set; }

    /// <summary>The id of the open raid's result.</summary>
    [Saved] public int robId { get; private set; }

    [Saved("drId")] public int diceRewardId { get; private set; }
    public TourFriendData friend { get; } = new();

    /// <summary>The cell's own reward, which may be a pool.</summary>
    public TourRewardData rewardData { get; private set; } = null!;

    /// <summary>The reward that was drawn for this visit.</summary>
    public TourRewardData? diceRewardData { get; private set; }

    public TourRewardType type => rewardData.config.type;
    public TourRewardType diceRewardType => diceRewardData?.config.type ?? TourRewardType.init;
    public bool realFriendUser => friend.userId != "";

    public void reload(TourDataRoot root)
    {
        rewardData = root.reward.GetValueOrDefault(config.rewardId)!;
        if (status == TourStatus.Stay)
            diceRewardData = root.reward.GetValueOrDefault(diceRewardId);
    }

    public float enter(TourDataRoot root)
    {
        diceRewardData = rewardData.getRewardConByPool(root);
        diceRewardId = diceRewardData.id;
        rate = diceRewardData.houseReward?.getRate() ?? 1;
        status = TourStatus.Stay;
        return rate;
    }

    public void exit() => status = TourStatus.Normal;

    public void beginRob(FriendModel? friendModel)
    {
        if (diceRewardData?.config.rob is not { } rob)
            return;

        robId = rob.probability.getRandomOneByWeight()!.id;
        step = rob.step[0] + IntConvert.toCCRandomIndex(rob.step[1] - rob.step[0] + 1);
        friend.setFriend(friendModel);
    }

    public void endRob()
    {
        if (diceRewardData?.config.rob == null)
            return;

        diceRewardId = step = robId = 0;
        friend.clear();
    }

    public void beginRuin(FriendModel? friendModel) => friend.setFriend(friendModel);

    public void changeRuinTarget(FriendModel? friendModel) => friend.setFriend(friendModel);

    public void endRuin()
    {
        diceRewardId = 0;
        friend.clear();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["friend"] = friend.toCacheData();
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        (status, rate) = (TourStatus.Normal, 1);
        friend.reloadByConfig(config);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        friend.reloadData(parameters.dictionaryValue("friend"), config);
    }
}
