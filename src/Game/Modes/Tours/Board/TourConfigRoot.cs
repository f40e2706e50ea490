namespace Game.Modes;

/// <summary>The cells of the board, what they pay, and the rules of the dice.</summary>
public sealed class TourConfigRoot : SimpleConfigRoot<TourConfig>
{
    /// <summary>The reward that silver cells take a multiple of. It also caps what a raid can take from the player.</summary>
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

    /// <summary>The reward whose tiers are the multiplier that the house screens show.</summary>
    public TourRewardConfig? getInitRewardConfig() =>
        reward.Values.FirstOrDefault(static kind => kind.type == TourRewardType.init);

    /// <summary>The highest multiplier that so many dice allow.</summary>
    public int getDiceMaxRate(int dice) => diceRate.rate.TakeWhile(step => step.start <= dice).LastOrDefault()?.max ?? FirstRate;

    /// <summary>The multiplier after this one; past the allowed one it begins again.</summary>
    public int getNextRate(int rate, int maxRate) =>
        diceRate.rate.SkipWhile(step => step.max != rate).ElementAtOrDefault(1) is { } next && next.max <= maxRate
            ? next.max
            : FirstRate;
}

/// <summary>One cell. The board runs by ascending id.</summary>
public sealed class TourConfig : NSConfigObject
{
    public int rewardId { get; private set; }

    /// <summary>The page that a cell of the kind <see cref="TourRewardType.mean"/> shows.</summary>
    public string? mean { get; private set; }

    public TourRewardConfig? rewardCon { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        rewardId = parameters.intValue("rewardId");
        mean = parameters.stringValue("mean", null);
    }

    public void reload(TourConfigRoot root) => rewardCon = root.reward.GetValueOrDefault(rewardId);
}
