namespace Game.Meta;

/// <summary>A level of honour: the honour for each stage from <see cref="start"/> on, and the daily limits.</summary>
public sealed class HonorConfig : NSConfigObject
{
    public int start { get; private set; }

    public double maxByStage { get; private set; }

    public double honorPerStage { get; private set; }

    public double maxByBreakthrough { get; private set; }

    /// <summary>The honour for each stage that a breakthrough skips.</summary>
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
