namespace Game.Events;

/// <summary>How far the player was when the running periods of events began.</summary>
public sealed class StatisticDataHandler : SimpleProtoBufDataHandler<StatisticConfig, StatisticData, StatisticDataHandler>
{
    public override string module => "statistic";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
