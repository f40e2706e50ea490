namespace Game.Modes;

/// <summary>
/// The multiplier of a reward from the house <see cref="start"/> on: a number, a range, or a weighted random choice.
/// </summary>
public sealed partial class TourHouseRewardConfig : NSConfigObject
{
    [Read] public bool isFloat { get; private set; }
    [Read] public int start { get; private set; }
    [Read] public List<float> rate { get; private set; } = [];
    [Read] public List<TourHouseRewardRateConfig> rates { get; private set; } = [];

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

public sealed partial class TourHouseRewardRateConfig : NSWeightObject
{
    [Read] public List<float> rate { get; private set; } = [];
}
