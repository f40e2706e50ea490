namespace Game.Meta;

/// <summary>One level of honour: what a stage brings from <see cref="start"/> on, and how much a day may bring.</summary>
public sealed class HonorConfig : NSConfigObject
{
    public int start { get; private set; }

    public double maxByStage { get; private set; }

    public double honorPerStage { get; private set; }

    public double maxByBreakthrough { get; private set; }

    /// <summary>For each stage that is skipped.</summary>
    public double honorPerBreakthrough { get; private set; }

    public double maxByOffline { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        start = parameters.intValue("start");
        maxByStage = parameters.doubleValue("maxByStage");
        honorPerStage = parameters.doubleValue("honorPerStage");
        maxByBreakthrough = parameters.doubleValue("maxByBreakthrough");
        honorPerBreakthrough = parameters.doubleValue("honorPerBreakthrough");
        maxByOffline = parameters.doubleValue("maxByOffline");
    }
}
