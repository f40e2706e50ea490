namespace Game.Core;

/// <summary>An element of a weighted random choice: twice the weight, twice the chance.</summary>
public interface IWeightObject
{
    int weight { get; }
}
