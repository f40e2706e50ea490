namespace Game.Core;

/// <summary>A range that converts to a new random number each time it is used as a number. For int and float.</summary>
public sealed class RangeObject<T> where T : struct
{
    public RangeObject(T ele) : this(ele, ele) { }

    public RangeObject(T min, T max)
    {
        this.min = min;
        this.max = max;
        initOperator();
    }

    public static bool Inited { get; private set; }

    public static Func<RangeObject<T>, T>? operatorFunc { get; private set; }

    public T min { get; set; }

    public T max { get; set; }

    public static implicit operator T(RangeObject<T> range) => operatorFunc!(range);

    /// <summary>A number from the smaller one up to, but not including, the larger one.</summary>
    public static int IntRangeOperator(RangeObject<int> range) => range.min + IntConvert.toCCRandomIndex(range.max - range.min);

    public static float FloatRangeOperator(RangeObject<float> range) =>
        range.min + FloatConvert.toCCRandom01(range.max - range.min);

    private static void initOperator()
    {
        if (Inited)
            return;

        Inited = true;
        RangeObject<int>.operatorFunc = RangeObject<int>.IntRangeOperator;
        RangeObject<float>.operatorFunc = RangeObject<float>.FloatRangeOperator;
    }
}
