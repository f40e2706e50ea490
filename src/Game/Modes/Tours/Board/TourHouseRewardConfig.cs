namespace Game.Modes;

/// <summary>
/// The multiplier of a reward from the house <see cref="start"/> on: a number, a range, or a weighted random choice.
/// </summary>
public sealed class TourHouseRewardConfig : NSConfigObject
{
    public bool isFloat { get; private set; }
    public int start { get; private set; }
    public List<float> rate { get; private set; } = [];
    public List<TourHouseRewardRateConfig> rates { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        isFloat = parameters.boolValue("isFloat");
        start = parameters.intValue("start");
        rate = parameters.floatListValue("rate");
        rates = parameters.objectListValue<TourHouseRewardRateConfig>("rates");
    }

    public float getRate() => getRateByList(rates.Count > 0 ? rates.getRandomOneByWeight()!.rate : rate);

    public float getRateByList(List<float> list)
    {
        if (list.Count < 2)
            return list.FirstOrDefault(1);

        var (low, high) = (Math.Min(list[0], list[1]), Math.Max(list[0], list[1]));
        if (isFloat)
            return low + FloatConvert.toCCRandom01(high - low);

        var (least, most) = ((int)MathF.Round(low), (int)MathF.Round(high));
        return least + IntConvert.toCCRandomIndex(most - least + 1);
    }
}

public sealed class TourHouseRewardRateConfig : NSWeightObject
{
    public List<float> rate { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rate = parameters.floatListValue("rate");
    }
}
