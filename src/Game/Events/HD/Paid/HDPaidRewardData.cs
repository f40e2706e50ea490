namespace Game.Events;

public static class HDPaidRewardType
{
    public const string normal = "normal", selectOne = "selectOne", addRate = "addRate";
}

/// <summary>A reward for the VIP points of all that the player has ever bought.</summary>
public sealed partial class HDPaidRewardConfig : HDClaimConfig
{
    /// <summary>One of <see cref="HDPaidRewardType"/>.</summary>
    [Read] public string? rewardType { get; private set; }

    /// <summary>The chance of each step to the next <see cref="rate"/>.</summary>
    [Read] public List<float> probability { get; private set; } = [];

    /// <summary>The multiplier before any step, and after each.</summary>
    [Read] public List<float> rate { get; private set; } = [];

    [Read] public bool hasDesc { get; private set; } = true;
}

/// <summary>The player's progress towards a paid reward, and how far tea breaks have multiplied it.</summary>
public sealed partial class HDPaidRewardData : HDClaimData<HDPaidRewardConfig>
{
    public event Action? changeRateEvent;

    [Saved("i")] public int probabilityIndex { get; private set; }

    public float rate => config.rate.Count == 0 ? 1 : config.rate[Math.Min(probabilityIndex, config.rate.Count - 1)];

    public bool probabilityOver => probabilityIndex >= config.probability.Count;

    public float probability => probabilityOver ? 0 : config.probability[probabilityIndex];

    public bool hasDesc => config.hasDesc && (!IsChoice || Choices.Count > 0);

    public bool IsChoice => config.rewardType == HDPaidRewardType.selectOne;

    /// <summary>
    /// A costume that the player already has is replaced by gems. Where he is to choose one, that happens only if he has all of them.
    /// </summary>
    public override SimpleRewardListConfig reward
    {
        get
        {
            var goods = config.reward * Math.Round(rate);
            if (status == HDClaimStatus.Claim || IsChoice && goods.Any(static one => OwnedCostume(one) == null))
                return goods;

            return [.. (IsChoice ? goods.Take(1) : goods).Select(static one => OwnedCostume(one) is { } owned
                ? new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gem, owned.cost)
                : one)];
        }
    }

    /// <summary>A letter lets him choose nothing: it brings the first costume that he does not have.</summary>
    public override SimpleRewardListConfig Reward => IsChoice && Choices is [var first, ..] ? [first] : reward;

    /// <summary>The costumes in the reward that the player does not have.</summary>
    public List<SimpleRewardConfig> Choices =>
        [.. reward.Where(static one => one.rewardType == SimpleRewardType.Vanity && OwnedCostume(one) == null)];

    public override string redPointKey => $"{parent.redPointKey}PaidReward{id}";

    public override string taskDesc => IsEarned
        ? LocalizedUtils.Format("累计充值得到{0}vip点可获得以下回馈", config.count)
        : LocalizedUtils.Format("累计充值得到{0}vip点可获得以下回馈({1}/{0})", config.count, IntConvert.colorString(count, "#FF5100"));

    public override string desc => LocalizedUtils.StringForKey("从以下未拥有的时装中自选1件");

    /// <returns>Whether the reward has just become claimable.</returns>
    public bool setPaidAmount(int amount)
    {
        SetCount(amount);
        return checkAddStatus();
    }

    /// <summary>Tries once to reach the next multiplier.</summary>
    public bool addProbabilityResult()
    {
        if (status == HDClaimStatus.Claim || probabilityOver || RandomSync.randomSharedInstance.NextDouble() >= probability)
            return false;

        probabilityIndex++;
        changeRateEvent?.Invoke();
        return true;
    }

    public override void reset()
    {
        probabilityIndex = 0;
        base.reset();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setFloat("r", rate);
        return base.toCacheData();
    }

    private static VanityData? OwnedCostume(SimpleRewardConfig one) => one.rewardType == SimpleRewardType.Vanity
        && VanityDataHandler.Instance.dataRoot?.getData(one.rewardId) is { alreadyOwned: true } costume ? costume : null;
}
