namespace Game.Events;

/// <summary>A prize in a list that marks what has been drawn.</summary>
public interface IHDDrawRewardData
{
    event Action? statusChangeEvent;

    SimpleRewardListConfig reward { get; }

    bool isDrawn { get; }
}

/// <summary>A prize of a roulette.</summary>
public sealed partial class HDRouletteItemConfig : NSConfigObject
{
    [Read] public int weight { get; private set; } = 1;

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}

public enum HDRouletteItemStatus
{
    Locked = 0, Unlocked = 1,
}

/// <summary>Whether a prize of a roulette has been drawn. The slots save that.</summary>
public sealed class HDRouletteItemData : UnitSimpleData<HDRouletteItemConfig>, IHDDrawRewardData, IWeightObject
{
    public event Action? statusChangeEvent;

    public HDRouletteItemStatus status { get; set => Watched.Set(ref field, value, statusChangeEvent); }

    public bool isDrawn => status != HDRouletteItemStatus.Locked;

    public SimpleRewardListConfig reward => config.reward;

    public int weight => config.weight;
}
