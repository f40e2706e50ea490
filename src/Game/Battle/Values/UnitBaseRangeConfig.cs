namespace Game.Battle;

/// <summary>
/// The range of a value that is drawn when the player gets an item. Most values are fixed: both ends are the same.
/// </summary>
public sealed partial class UnitBaseRangeConfig : NSWeightObject
{
    private const int FixedWeight = 10;

    [Read] public double min { get; private set; }

    [Read] public double max { get; private set; }

    public double diff => max - min;

    public void initializeByData(double min, double max)
    {
        weight = FixedWeight;
        this.min = min;
        this.max = max;
    }

    /// <param name="rate">The place in the range, from 0 for the lower end to 1.</param>
    public double value(float rate) => diff * rate + min;
}
