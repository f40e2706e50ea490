namespace Game.Meta;

/// <summary>The rates of a chest's pools from a certain highest stage on.</summary>
public sealed partial class ChestStageConvertConfig : NSConfigObject
{
    public int startStage => id;

    /// <summary>In the order of the pools. Pools beyond its end keep their rates.</summary>
    [Read("rate")] public List<double> rateList { get; private set; } = [];

    public double BestChance => rateList[^1] / rateList.Sum();
}
