namespace Game.Events;

public enum CircleHDRewardType
{
    Reward = 0, Arrow = 1,
}

public enum CircleHDRewardStatus
{
    None = 0,

    /// <summary>Turned up by the circle's arrow. It is given when the board is finished.</summary>
    Viewed = 1,

    Claimed = 2,

    /// <summary>Given with the rest of a finished board.</summary>
    ViewClaimed = 3,
}

/// <summary>One board: its circles, and which of their coins are turned over.</summary>
public sealed class CircleHDTemplateData : UnitSimpleData<CircleHDTemplateConfig>
{
    public Dictionary<int, CircleHDRewardData> rewards { get; private set; } = null!;

    /// <summary>Ascending by id.</summary>
    public List<CircleHDRewardData> rewardList { get; private set; } = null!;

    /// <summary>The rewards of each circle, place by place. The first place is the arrow.</summary>
    public Dictionary<int, List<CircleHDRewardData>> rewardMap { get; private set; } = null!;

    /// <summary>The innermost circle.</summary>
    public int maxCircle { get; private set; }

    /// <summary>The outermost circle, on which play begins.</summary>
    public int minCircle { get; private set; }

    public override void initialize()
    {
        base.initialize();
        (rewards, rewardMap) = ([], []);
    }

    protected override void Load(Dictionary<string, object?>? saved) =>
        loadUserDataByDict(saved, "reward", rewards, config.rewards);

    protected override void updateValue()
    {
        base.updateValue();
        rewardList = rewards.ById();
        reloadRewardMap();
    }

    private void reloadRewardMap()
    {
        rewardMap.Clear();
        foreach (var reward in rewards.Values)
        {
            if (!rewardMap.TryGetValue(reward.config.circle, out var places))
                rewardMap[reward.config.circle] = places = [CircleHDRewardData.MakeArrow()];
            places.Add(reward);
        }

        (minCircle, maxCircle) = (rewardMap.Keys.DefaultIfEmpty(99).Min(), rewardMap.Keys.DefaultIfEmpty(0).Max());
    }
}

/// <summary>A place on a circle.</summary>
public sealed partial class CircleHDRewardData : PrizePlace<CircleHDRewardConfig>
{
    public event Action<CircleHDRewardData>? claimAction;

    [Saved("s")] public CircleHDRewardStatus status { get; private set; }

    public CircleHDRewardType type { get; private init; }

    /// <summary>Tells the places of a circle apart: "07" for reward 7, "10" for the arrow.</summary>
    public string key => $"{(int)type}{ObjectConvert.toString(id, "")}";

    public bool IsArrow => type == CircleHDRewardType.Arrow;

    /// <summary>Whether the player has received the reward, by a draw or with a finished board.</summary>
    public bool IsGiven => status is CircleHDRewardStatus.Claimed or CircleHDRewardStatus.ViewClaimed;

    protected override SimpleRewardListConfig Prize => config.reward;

    public static CircleHDRewardData MakeArrow() => new() { type = CircleHDRewardType.Arrow };

    public void viewReward()
    {
        if (status != CircleHDRewardStatus.Claimed)
            status = CircleHDRewardStatus.Viewed;
    }

    public void claimReward() => Give(CircleHDRewardStatus.Claimed);

    public void viewClaimReward() => Give(CircleHDRewardStatus.ViewClaimed);

    private void Give(CircleHDRewardStatus how)
    {
        if (IsGiven)
            return;

        status = how;
        claimAction?.Invoke(this);
    }
}
