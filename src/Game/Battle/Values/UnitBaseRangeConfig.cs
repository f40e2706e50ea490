namespace Game.Battle;

/// <summary>What a value may be when the player obtains it. Most are fixed: their two ends are the same.</summary>
public sealed class UnitBaseRangeConfig : NSWeightObject
{
    private const int FixedWeight = 10;

    public double min { get; private set; }

    public double max { get; private set; }

    public double diff => max - min;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        min = parameters.doubleValue("min");
        max = parameters.doubleValue("max");
    }

    public void initializeByData(double min, double max)
    {
        weight = FixedWeight;
        this.min = min;
        this.max = max;
    }

    /// <param name="rate">From 0, the lower end, to 1.</param>
    public double value(float rate) => diff * rate + min;
}
