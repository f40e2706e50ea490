namespace Game.Meta;

/// <summary>A level of honour: the honour for each stage from <see cref="start"/> on, and the daily limits.</summary>
public sealed partial class HonorConfig : NSConfigObject
{
    [Read] public int start { get; private set; }

    [Read] public double maxByStage { get; private set; }

    [Read] public double honorPerStage { get; private set; }

    [Read] public double maxByBreakthrough { get; private set; }

    /// <summary>The honour for each stage that a breakthrough skips.</summary>
    [Read] public double honorPerBreakthrough { get; private set; }

    [Read] public double maxByOffline { get; private set; }
}
