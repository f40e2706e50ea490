namespace Game.Core;

/// <summary>Something that a weighted draw can pick: twice the weight, twice the chance.</summary>
public interface IWeightObject
{
    int weight { get; }
}
