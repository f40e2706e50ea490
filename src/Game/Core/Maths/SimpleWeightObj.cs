namespace Game.Core;

/// <summary>Any value with a weight, for weighted random choices.</summary>
public sealed class SimpleWeightObj<T>(T value, int weight = 1) : IWeightObject
{
    public SimpleWeightObj() : this(default!) { }

    public T value { get; set; } = value;

    public int weight { get; set; } = weight;
}
