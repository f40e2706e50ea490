namespace Game.Events;

/// <summary>A prize in a list that marks what has been drawn.</summary>
public interface IHDDrawRewardData
{
    event Action? statusChangeEvent;

    SimpleRewardListConfig reward { get; }

    /// <summary>0 while the prize can still be drawn.</summary>
    int status { get; }
}

/// <summary>A prize of a roulette.</summary>
public sealed partial class HDRouletteItemConfig : NSConfigObject
{
    [Read] public int weight { get; private set; } = 1;

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}

public static class HDRouletteItemStatus
{
    public const int Locked = 0, Unlocked = 1;
}

/// <summary>Whether a prize of a roulette has been drawn. The slots save that.</summary>
public sealed class HDRouletteItemData : UnitSimpleData<HDRouletteItemConfig>, IHDDrawRewardData, IWeightObject
{
    public event Action? statusChangeEvent;

    /// <summary>One of <see cref="HDRouletteItemStatus"/>.</summary>
    public int status { get; set => Watched.Set(ref field, value, statusChangeEvent); }

    public SimpleRewardListConfig reward => config.reward;

    public int weight => config.weight;
}
