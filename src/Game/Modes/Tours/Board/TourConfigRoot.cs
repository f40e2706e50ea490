namespace Game.Modes;

/// <summary>The cells of the board, their rewards, and the rules of the dice.</summary>
public sealed class TourConfigRoot : SimpleConfigRoot<TourConfig>
{
    /// <summary>The reward of which silver cells pay a multiple. It also limits the player's loss by a raid.</summary>
    public const int BaseRewardId = 1;

    public int energy { get; private set; }
    public Dictionary<int, TourRewardConfig> reward { get; private set; } = [];
    public TourDiceAutoConfig diceAuto { get; private set; } = new();
    public TourDiceRateConfig diceRate { get; private set; } = new();
    public TourFriendChestConfig friendChest { get; private set; } = new();
    public TourDiceSequenceConfig diceSequence { get; private set; } = new();

    private int FirstRate => diceRate.rate.FirstOrDefault()?.max ?? 1;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        energy = parameters.intValue("energy");
        reward = parameters.objectDictValueByDict<TourRewardConfig>("reward");
        diceAuto = parameters.objectValue<TourDiceAutoConfig>("diceAuto");
        diceRate = parameters.objectValue<TourDiceRateConfig>("diceRate");
        friendChest = parameters.objectValue<TourFriendChestConfig>("friendChest");
        diceSequence = parameters.objectValue<TourDiceSequenceConfig>("diceSequence");
        foreach (var kind in reward.Values)
            kind.reload(this);
        foreach (var cell in configList)
            cell.reload(this);
    }

    /// <summary>The reward whose tiers give the multiplier on the house screens.</summary>
    public TourRewardConfig? getInitRewardConfig() =>
        reward.Values.FirstOrDefault(static kind => kind.type == TourRewardType.init);

    /// <summary>The highest multiplier for that number of dice.</summary>
    public int getDiceMaxRate(int dice) => diceRate.rate.TakeWhile(step => step.start <= dice).LastOrDefault()?.max ?? FirstRate;

    /// <summary>The next multiplier; past <paramref name="maxRate"/> it starts again.</summary>
    public int getNextRate(int rate, int maxRate) =>
        diceRate.rate.SkipWhile(step => step.max != rate).ElementAtOrDefault(1) is { } next && next.max <= maxRate
            ? next.max
            : FirstRate;
}

/// <summary>A cell. The board is sorted by id.</summary>
public sealed class TourConfig : NSConfigObject
{
    public int rewardId { get; private set; }

    /// <summary>The page for a cell of the type <see cref="TourRewardType.mean"/>.</summary>
    public string? mean { get; private set; }

    public TourRewardConfig? rewardCon { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        rewardId = parameters.intValue("rewardId");
        mean = parameters.stringValue("mean", null);
    }

    public void reload(TourConfigRoot root) => rewardCon = root.reward.GetValueOrDefault(rewardId);
}
