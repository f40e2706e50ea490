namespace Game.Modes;

/// <summary>The cells of the board, their rewards, and the rules of the dice.</summary>
public sealed partial class TourConfigRoot : SimpleConfigRoot<TourConfig>
{
    /// <summary>The reward of which silver cells pay a multiple. It also limits the player's loss by a raid.</summary>
    public const int BaseRewardId = 1;

    [Read] public int energy { get; private set; }
    [Read] public Dictionary<int, TourRewardConfig> reward { get; private set; } = [];
    [Read] public TourDiceAutoConfig diceAuto { get; private set; } = new();
    [Read] public TourDiceRateConfig diceRate { get; private set; } = new();
    [Read] public TourFriendChestConfig friendChest { get; private set; } = new();
    [Read] public TourDiceSequenceConfig diceSequence { get; private set; } = new();

    private int FirstRate => diceRate.rate.FirstOrDefault()?.max ?? 1;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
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
public sealed partial class TourConfig : NSConfigObject
{
    [Read] public int rewardId { get; private set; }

    /// <summary>The page for a cell of the type <see cref="TourRewardType.mean"/>.</summary>
    [Read] public string? mean { get; private set; }

    public TourRewardConfig? rewardCon { get; private set; }

    public void reload(TourConfigRoot root) => rewardCon = root.reward.GetValueOrDefault(rewardId);
}
